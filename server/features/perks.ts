/** The perks hub: two calendars that move on with each claim, and rewards for levels and for days with a top-up. */
import { configFile } from '#config/index';
import { DAILY_GIFTS, FREE_GIFT, unlockOfPage } from '#config/perks';
import { BASIC_RULES } from '#config/summon';
import type { CalendarState, CountById, PerksRecord, Rewards } from '#game/data/records';
import type { PerksPageName, PrizeRow } from '#game/data/tables';
import { rewardsOfRow, rewardsOfRows } from '#game/rules/rewards';
import { dayOf } from '../core/calendar';
import type { Random } from '../core/dice';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { addDeed, deedsEver } from '../player/deeds';
import { recruit } from '../player/draws';
import { dueRows } from '../player/dueRows';
import { grant } from '../player/goods';
import type { Player } from '../player/Player';
import { CLAIMED, ENDED, NOT_REACHED } from '../player/refusals';
import { isUnlocked, requireUnlocked } from '../player/unlocks';

/** Counts days, each at most once. */
interface Days {
  count: number;
  /** The `dayOf` that was counted last. */
  last: number;
}

declare module '../player/Player' {
  interface FeatureState {
    perks: { draws: Days; signs: Days; freeGifts: Days; topUps: Days; levelGot: CountById; topUpGot: CountById };
  }
}

const { welfareDraws, welfareLevels, welfarePurchases } = configFile;

const noDays = (): Days => ({ count: 0, last: 0 });
const hasToday = (days: Days, now: number) => days.last >= dayOf(now);
const isOpen = (player: Player, page: PerksPageName) => isUnlocked(player, unlockOfPage(page));
const mayDraw = ({ perks, level }: Player) => level >= (welfareDraws.at(perks.draws.count)?.claimNum ?? 0);
/** By the rows' ids, as the client does. */
const reachedRebates = ({ perks }: Player) => welfarePurchases.filter(({ id }) => id <= perks.topUps.count);

function countToday(days: Days, now: number) {
  if (hasToday(days, now)) refuse(CLAIMED);
  Object.assign(days, { count: days.count + 1, last: dayOf(now) });
}

/** A finished calendar stays for the rest of its last day. */
function calendar(days: Days, length: number, now: number, mayClaim: boolean): CalendarState {
  const isDone = hasToday(days, now);
  const isOver = days.count >= length && !isDone;
  return {
    Day: days.count,
    TodayGot: Number(isDone),
    Hide: Number(isOver),
    Dot: Number(mayClaim && !isDone && !isOver),
  };
}

function welfareInfo(player: Player, now: number): PerksRecord {
  const { draws, signs, freeGifts, topUps, levelGot, topUpGot } = player.perks;
  const [hasHub, hasRebate] = [isOpen(player, 'welfareDraw'), isOpen(player, 'welfarePurchase')];
  const levelsLeft = welfareLevels.filter(({ id }) => !levelGot[id]);
  return {
    drawInfo: calendar(draws, welfareDraws.length, now, hasHub && mayDraw(player)),
    signInfo: calendar(signs, DAILY_GIFTS.length, now, hasHub),
    levelInfo: {
      LevelGot: levelGot,
      Dot: Number(hasHub && levelsLeft.some(({ receiveGrade }) => receiveGrade <= player.level)),
      // This page stays as the way to the privilege gifts, whose dot lights the hub's button.
      Hide: 0,
    },
    purchaseInfo: {
      PurchaseDay: topUps.count,
      PurchaseGot: topUpGot,
      FreeDot: Number(hasRebate && !hasToday(freeGifts, now)),
      Dot: Number(hasRebate && reachedRebates(player).some(({ id }) => !topUpGot[id])),
      Hide: 0,
    },
  };
}

const dotOf = (info: PerksRecord) => Number(info.purchaseInfo.FreeDot || Object.values(info).some(({ Dot }) => Dot));

function claimRows(player: Player, got: CountById, id: number, reached: PrizeRow[]): Rewards {
  const due = dueRows(id, reached, got);
  for (const row of due) got[row.id] = 1;
  return grant(player, rewardsOfRows(due));
}

/** Basic draws with a legendary among them. Each has a key of its own, so that each is dealt as a card. */
function carnivalDraws(player: Player, count: number, random: Random): Rewards {
  const [rules, tally] = [
    { ...BASIC_RULES, certainIn: count },
    { draws: 0, dry: 0 },
  ];
  const cards = Array.from({ length: count }, () =>
    Object.entries(grant(player, recruit(player, rules, tally, random))),
  );
  return Object.fromEntries(cards.flat().map(([key, amount], i) => [`${key}+${i}`, amount]));
}

export const keeper: Keeper = {
  start: () => ({
    perks: { draws: noDays(), signs: noDays(), freeGifts: noDays(), topUps: noDays(), levelGot: {}, topUpGot: {} },
  }),
  opens: ['benefits'],
  seed(player, _d, { day, now, name }) {
    const { perks } = player;
    if (name === 'payer') perks.topUps = { count: day, last: dayOf(now) };
    perks.draws.count = day - 1;
    perks.signs.count = Math.min(day - 1, DAILY_GIFTS.length);
    if (day === 1) return;
    // The last step is left for the player to claim.
    for (const row of welfareLevels.filter(({ receiveGrade }) => receiveGrade <= player.level).slice(0, -1)) {
      perks.levelGot[row.id] = 1;
      grant(player, { vipExp: rewardsOfRow(row).vipExp });
    }
  },
  records(player, now) {
    const info = welfareInfo(player, now);
    return { welfareInfo: info, welfareDot: dotOf(info) };
  },
  after({ player, now }, before) {
    const hasPaid = deedsEver(player, 'payment') > deedsEver(before, 'payment');
    if (hasPaid && !hasToday(player.perks.topUps, now)) countToday(player.perks.topUps, now);
  },
};

export const handlers: Feature = {
  welfare_show({ player, now }) {
    const info = welfareInfo(player, now);
    return { ...info, welfareDot: dotOf(info) };
  },

  welfare_draw({ player, now, random }) {
    requireUnlocked(player, unlockOfPage('welfareDraw'));
    const { draws } = player.perks;
    const [row, isReached] = [welfareDraws.at(draws.count), mayDraw(player)];
    countToday(draws, now);
    if (!isReached) refuse(NOT_REACHED);
    const count = row?.showNum ?? refuse(ENDED);
    addDeed(player, 'summon', count, 'basic');
    return { rewards: carnivalDraws(player, count, random) };
  },

  welfare_sign({ player, now }) {
    requireUnlocked(player, unlockOfPage('welfareSign'));
    const gift = DAILY_GIFTS.at(player.perks.signs.count);
    countToday(player.perks.signs, now);
    return { rewards: grant(player, gift ?? refuse(ENDED)) };
  },

  welfare_level({ player, form }) {
    requireUnlocked(player, unlockOfPage('welfareLevel'));
    const { id } = form.row('id', welfareLevels, 'id');
    const reached = welfareLevels.filter(({ receiveGrade }) => receiveGrade <= player.level);
    return { rewards: claimRows(player, player.perks.levelGot, id, reached) };
  },

  welfare_purchase({ player, form }) {
    requireUnlocked(player, unlockOfPage('welfarePurchase'));
    const { id } = form.row('id', welfarePurchases, 'id');
    return { rewards: claimRows(player, player.perks.topUpGot, id, reachedRebates(player)) };
  },

  welfare_free({ player, now }) {
    requireUnlocked(player, unlockOfPage('welfarePurchase'));
    countToday(player.perks.freeGifts, now);
    return { rewards: grant(player, FREE_GIFT) };
  },
};
