/** The battle pass. Its score is the goods `season`; what is earned and not claimed by a season's end comes by mail. */
import { PASS_CYCLES } from '#config/battlePass';
import { configFile } from '#config/index';
import type { BattlePass, Rewards } from '#game/data/records';
import { MarketProduct, type PassRow, ShopType } from '#game/data/tables';
import { runOf, secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { lastResults } from '../../core/lastResults';
import type { Sale } from '../../core/Product';
import { refuse, refuseSilently } from '../../core/Refusal';
import { charge, countOf, goodsOf, grant, sumOf } from '../../player/goods';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { CLAIMED, NOT_REACHED, OWNED } from '../../player/refusals';
import { isOpen, requireOpen } from './gates';

interface Pass {
  /** The number of the season to which the other fields belong. */
  run: number;
  isBought: boolean;
  /** The levels claimed on each track. */
  free: number[];
  paid: number[];
  /** The paid rewards that were missed last season. An order from that season which is paid late still brings them. */
  forgone: Rewards;
}

declare module '../../player/Player' {
  interface FeatureState {
    pass: Pass;
  }
}

/** The score that the player of a preset has earned on each day. */
const DAILY_SCORE = 150;

const LEFT_OVER = {
  title: { en: 'Battle Pass Rewards', zh: '战令奖励', tw: '戰令獎勵', id: 'Hadiah Battle Pass' },
  content: {
    en: 'The season is over. Here are the Battle Pass rewards that you earned and did not claim.',
    zh: '赛季已结束。这是你已达成但尚未领取的战令奖励。',
    tw: '賽季已結束。這是你已達成但尚未領取的戰令獎勵。',
    id: 'Musim telah berakhir. Ini hadiah Battle Pass yang sudah kamu raih tetapi belum diklaim.',
  },
};

const newPass = (now: number): Pass => ({
  run: runOf('month', now).number,
  isBought: false,
  free: [],
  paid: [],
  forgone: {},
});

const isForEndedSeason = ({ now, orderedAt }: Sale) => orderedAt < runOf('month', now).startsAt;

/** A player's seasons count from the one in which the account was made. */
const seasonOf = ({ pass, createdAt }: Player) => Math.max(1, pass.run - runOf('month', createdAt).number + 1);
const cycleOf = (player: Player) => ((seasonOf(player) - 1) % PASS_CYCLES) + 1;

function levelsOf(player: Player) {
  const cycle = cycleOf(player);
  return configFile.battlePass.filter(({ rewardCycle }) => rewardCycle === cycle);
}

function reachedLevels(player: Player) {
  const score = countOf(player, 'season');
  return levelsOf(player).filter(({ unlocking }) => unlocking <= score);
}

const tracksDue = (pass: Pass, { seasonId }: PassRow) =>
  (pass.isBought ? (['free', 'paid'] as const) : (['free'] as const)).filter(
    (track) => !pass[track].includes(seasonId),
  );

const rewardOf = (level: PassRow, track: 'free' | 'paid'): Rewards =>
  track === 'free'
    ? goodsOf(level.ordinaryRewardType, level.ordinaryRewardNum)
    : goodsOf(level.highRewardType, level.highRewardNum);

/** Notes all that is due at a level as claimed, and returns it. */
function take(pass: Pass, level: PassRow): Rewards[] {
  return tracksDue(pass, level).map((track) => {
    pass[track].push(level.seasonId);
    return rewardOf(level, track);
  });
}

const keptItems = lastResults<BattlePass['items']>();

function passRecord(player: Player, now: number): BattlePass {
  const { pass } = player;
  const [levels, reached, seasonScore] = [levelsOf(player), reachedLevels(player), countOf(player, 'season')];
  const [from, next] = [reached.at(-1)?.unlocking ?? 0, levels.at(reached.length)];
  const hasNews = reached.some((level) => tracksDue(pass, level).length > 0) && isOpen(player, ShopType.Pass);
  return {
    seasonScore,
    seasonGrade: seasonOf(player),
    seasonNum: cycleOf(player),
    nextGrade: reached.length,
    remainScore: next ? seasonScore - from : 0,
    fullScore: next ? next.unlocking - from : 0,
    remainTime: secondsUntil(runOf('month', now).endsAt, now),
    battlePassDot: Number(hasNews),
    items: keptItems(0, [cycleOf(player), pass.free, pass.paid], () =>
      levels.map(({ rewardCycle: _, ...level }) => ({
        ...level,
        ordinaryGot: Number(pass.free.includes(level.seasonId)),
        highGot: Number(pass.paid.includes(level.seasonId)),
      })),
    ),
  };
}

export const keeper: Keeper = {
  start: (now) => ({ pass: newPass(now) }),
  seed(player, _d, { name, day, now }) {
    player.pass = { ...newPass(now), isBought: name === 'payer' };
    grant(player, { season: Math.min(day - 1, runOf('month', now).day) * DAILY_SCORE });
    // The last level is left for the player to claim.
    for (const level of reachedLevels(player).slice(0, -1)) take(player.pass, level);
  },
  newDay(player, now) {
    if (player.pass.run >= runOf('month', now).number) return;
    const reached = isOpen(player, ShopType.Pass) ? reachedLevels(player) : [];
    const due = reached.flatMap((level) => take(player.pass, level));
    const forgone = player.pass.isBought ? {} : sumOf(...reached.map((level) => rewardOf(level, 'paid')));
    if (due.length > 0) sendMail(player, { ...LEFT_OVER, rewards: sumOf(...due) }, now);
    charge(player, { season: countOf(player, 'season') });
    player.pass = { ...newPass(now), forgone };
  },
  records: (player, now) => ({
    battlePass: passRecord(player, now),
    vip: { bp: player.pass.isBought ? seasonOf(player) : 0 },
  }),
  products: [
    {
      key: MarketProduct.Pass,
      check(sale) {
        const { isBought, forgone } = sale.player.pass;
        requireOpen(sale.player, ShopType.Pass);
        if (isForEndedSeason(sale) ? Object.keys(forgone).length === 0 : isBought) refuse(OWNED);
      },
      deliver(sale) {
        const { pass } = sale.player;
        if (!isForEndedSeason(sale)) {
          pass.isBought = true;
          return {};
        }
        const owed = pass.forgone;
        pass.forgone = {};
        return owed;
      },
    },
  ],
};

export const handlers: Feature = {
  battle_pass_show: ({ player, now }) => ({ battlePass: passRecord(player, now) }),

  /** One claim takes all levels that are reached. */
  battle_pass_got({ player, form }) {
    requireOpen(player, ShopType.Pass);
    const level = form.row('id', levelsOf(player), 'seasonId');
    if (level.unlocking > countOf(player, 'season')) refuse(NOT_REACHED);
    // The client may still show this level as claimable when another level's claim has just included it.
    if (tracksDue(player.pass, level).length === 0) refuseSilently(CLAIMED.en);
    const due = reachedLevels(player).flatMap((each) => take(player.pass, each));
    return { rewards: grant(player, sumOf(...due)) };
  },
};
