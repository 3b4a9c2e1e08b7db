/** The New Year's boss board: its record, a turn, and the chest of a beaten boss. */
import { BOARD } from '#config/island';
import type { BeastInfo, NewYearBossFields, NewYearBossRecord, Rewards } from '#game/data/records';
import { rewardsOfRow } from '#game/rules/rewards';
import { secondsUntil } from '../../core/calendar';
import { pick } from '../../core/dice';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { TimedEvent } from '../../player/events';
import { withoutBoardGoods } from '../../player/festivals';
import { charge, countOf, grant } from '../../player/goods';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { NOT_REACHED } from '../../player/refusals';
import { requireUnlocked } from '../../player/unlocks';
import { drumstickPacks, purchasesLeft } from './drumsticks';
import { addScore, secondsOfRound } from './league';
import { chestLetter } from './letters';
import { type Board, boardOf, bossOf, FESTIVAL, layOut, newBoard, refillDrumsticks, runningBoard } from './state';
import { Turn } from './Turn';
import { canUpgrade, upgradesDone } from './upgrades';

/** What a player who pays nothing manages in a day. */
const A_DAY = { bosses: 1.6, propLevels: 0.5 };

const ALL_BEATEN = {
  en: 'You have beaten every Airship.',
  zh: '所有飞艇都已击败',
  tw: '所有飛艇都已擊敗',
  id: 'Semua Kapal Udara sudah dikalahkan',
};

const ROUNDS = new TimedEvent({
  name: 'islandBoard',
  calendar: 'island',
  unlock: 'festival',
  onBegin: (player) => delete player.island.board,
  leftAtEnd: ({ island: { board } }) => withoutBoardGoods((board && takeChest(board)) ?? {}),
  owed: ({ island: { board } }) => FESTIVAL.afterClose((board && takeChest(board)) ?? {}, { isPaid: false }),
});

/** The contents of the last boss's chest, unless it was taken already. */
function takeChest(board: Board): Rewards | undefined {
  const boss = bossOf(board.beaten);
  if (!boss || board.chest.level === board.beaten) return undefined;
  board.chest = { level: board.beaten, rewards: rewardsOfRow(boss) };
  return board.chest.rewards;
}

function fieldsOf(player: Player, board: Board, now: number): NewYearBossFields {
  const beastInfo: BeastInfo = {
    currentStep: board.cell,
    stepInfo: board.cells,
    diceShow: board.roulette,
    beastLevel: board.beaten,
    beastLife: board.life,
    firePower: board.energy,
    firePotion: board.potions,
    drumstick: countOf(player, 'drumstick'),
    drumstickRemainSecond: secondsUntil(board.nextDrumstickAt, now),
    drumstickBuyLimit: purchasesLeft(player, now),
    drawing: countOf(player, 'drawing'),
    updateTime: upgradesDone(board),
    bombLevel: board.levels.bomb,
    fireBombLevel: board.levels.fireBomb,
    timeBombLevel: board.levels.timeBomb,
    ActivityRemainSecond: secondsOfRound(now),
  };
  return { beastInfo, beastSettlement: player.league.outcome ?? { lastLevel: 0 } };
}

function wantsVisit(player: Player) {
  const { board } = player.island;
  if (!board || player.league.outcome) return true;
  const isStocked = countOf(player, 'drumstick') >= BOARD.drumsticks.most;
  return board.life > 0 && (isStocked || canUpgrade(player, board));
}

export const keeper: Keeper = {
  start: () => ({ island: {} }),
  /** A boss may have had more life when the save was written. */
  mend({ island: { board } }) {
    if (board) board.life = Math.min(board.life, bossOf(board.beaten + 1)?.beastLife ?? 0);
  },
  seed(player, _d, { day, now, random }) {
    const run = FESTIVAL.run(player, now);
    if (run.phase !== 'running' || !FESTIVAL.isOpen(player, now)) return;
    ROUNDS.settle(player, now);
    const daysPlayed = Math.max(0, Math.min(run.day, day - 2));
    const [beaten, level] = [Math.round(A_DAY.bosses * daysPlayed), 1 + Math.floor(A_DAY.propLevels * daysPlayed)];
    Object.assign(layOut(player, random), {
      beaten,
      life: bossOf(beaten + 1)?.beastLife ?? 0,
      chest: { level: beaten, rewards: {} },
      levels: { bomb: level, fireBomb: level, timeBomb: level },
    } satisfies Partial<Board>);
  },
  events: [ROUNDS],
  products: drumstickPacks,
  catchUp: refillDrumsticks,
  after: ({ player, now }) => refillDrumsticks(player, now),
  records(player, now) {
    if (!FESTIVAL.isOpen(player, now)) return {};
    const { board } = player.island;
    const beastDot = Number(FESTIVAL.run(player, now).phase === 'running' && wantsVisit(player));
    return { snow: { beastDot }, ...(board && fieldsOf(player, board, now)) };
  },
};

export const handlers: Feature = {
  /** Count-downs ask for this too, so it tells that the event has ended instead of refusing. */
  beast_show({ player, now, random }): NewYearBossRecord {
    requireUnlocked(player, 'festival');
    const { phase, endsAt } = FESTIVAL.run(player, now);
    const isRunning = phase === 'running';
    const board = player.island.board ?? (isRunning ? layOut(player, random) : newBoard(random));
    const ActivityRemainSecond = isRunning ? secondsUntil(endsAt, now) : -1;
    return { ...fieldsOf(player, board, now), beastEvent: board.events, ActivityRemainSecond };
  },

  beast_run(call) {
    const { player, form, random, now } = call;
    const board = runningBoard(call);
    const segment = board.roulette[form.int('id') - 1] ?? refuse('The roulette has no such segment.');
    if (!bossOf(board.beaten + 1)) refuse(ALL_BEATEN);
    charge(player, { drumstick: 1 });
    const leftBehind = takeChest(board);
    if (leftBehind) sendMail(player, { ...chestLetter, rewards: leftBehind }, now);

    const { events, finds, damage } = new Turn(board, random).play(pick(random, segment.num));
    grant(player, finds);
    addDeed(player, 'drumstick');
    addDeed(player, 'bossDamage', damage);
    addScore(call, damage);
    return { beastEvent: events };
  },

  /** The chest's screen cannot be left without an answer, so a repeat tells the same goods again and pays nothing. */
  beast_got_reward(call) {
    const { player, now } = call;
    const board = boardOf(call);
    if (board.beaten === 0) refuse(NOT_REACHED);
    const chest = takeChest(board);
    if (!chest) return { rewards: board.chest.rewards, ...fieldsOf(player, board, now) };
    board.chest.rewards = grant(player, chest);
    return { rewards: board.chest.rewards };
  },
};
