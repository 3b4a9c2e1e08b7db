/** The island's pass, and the tasks that bring its points. */
import { privilegePoints } from '#config/commodities';
import { configFile } from '#config/index';
import type { CountById, Rewards } from '#game/data/records';
import { type FestivalPassRow, type FestivalTaskRow, ISLAND_PASS, FestivalTask as Task } from '#game/data/tables';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import type { Product } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { type Deed, deedsToday } from '../../player/deeds';
import { priceOf, TimedEvent } from '../../player/events';
import { FESTIVALS, withoutBoardGoods } from '../../player/festivals';
import { grant, sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { ENDED, NOT_BOUGHT, OWNED } from '../../player/refusals';

declare module '../../player/Player' {
  interface FeatureState {
    islandPass: { points: number; isBought: boolean };
  }
}

const newPass = () => ({ islandPass: { points: 0, isBought: false } });

const PASS: TimedEvent = new TimedEvent({
  name: 'islandPass',
  calendar: 'island',
  unlock: 'festival',
  daily: ['dailyTasks'],
  onBegin: (player) => Object.assign(player, newPass()),
  leftAtEnd(player, at) {
    const waiting = allReached(player, at);
    for (const { list, id, goods, isPaid } of waiting) {
      PASS.note(player, list, id, at);
      if (isPaid) FESTIVALS.island.notePaid(player, goods);
    }
    return sumOf(...waiting.map(({ goods, isPaid }) => (isPaid ? goods : withoutBoardGoods(goods))));
  },
  owed: (player, at) =>
    sumOf(...allReached(player, at).map(({ goods, isPaid }) => FESTIVALS.island.afterClose(goods, { isPaid }))),
});

const DEEDS: Record<Task, Deed> = {
  [Task.LogIn]: 'login',
  [Task.DailyTasks]: 'dailyTask',
  [Task.BossDamage]: 'bossDamage',
  [Task.Golems]: 'golem',
  [Task.Wishes]: 'festivalDraw',
  [Task.Drumsticks]: 'drumstick',
};

/** `TRACKS` and `BOOKS` stand in the order of a request's `type`. */
const TRACKS = [
  { list: 'free', goods: (row: FestivalPassRow) => ({ [row.freeRewardType]: row.freeRewardNum }), isPaid: false },
  { list: 'luxury', goods: (row: FestivalPassRow) => ({ [row.payRewardType]: row.payRewardNum }), isPaid: true },
];
const BOOKS = [
  { list: 'dailyTasks', sign: 'd', rows: configFile.snowDailyTasks, count: deedsToday },
  { list: 'tasks', sign: 't', rows: configFile.snowTotalTasks, count: PASS.count.bind(PASS) },
];
type Book = (typeof BOOKS)[number];

const isRunning = (player: Player, now: number) =>
  PASS.isOpen(player, now) && PASS.run(player, now).phase === 'running';
const isDone = (player: Player, { count }: Book, row: FestivalTaskRow) =>
  count(player, DEEDS[row.taskCond]) >= row.taskNum[0];
const progressIn = (player: Player, { rows, count }: Book): CountById =>
  Object.fromEntries(rows.map(({ taskCond }) => [taskCond, count(player, DEEDS[taskCond])]));

function waitingTasks(player: Player, book: Book, at: number) {
  const taken = PASS.taken(player, book.list, at);
  return book.rows.filter((row) => !taken[row.id] && isDone(player, book, row));
}

interface Waiting {
  list: string;
  id: number;
  goods: Rewards;
  isPaid: boolean;
}

function waitingRewards(player: Player, at: number): Waiting[] {
  const { points, isBought } = player.islandPass;
  return TRACKS.filter(({ isPaid }) => isBought || !isPaid).flatMap(({ list, goods, isPaid }) => {
    const taken = PASS.taken(player, list, at);
    return configFile.snowBattlePasses
      .filter(({ id, taskIntegral }) => taskIntegral <= points && !taken[id])
      .map((row) => ({ list, id: row.id, goods: goods(row), isPaid }));
  });
}

/** First claims the achievements that wait, since their points may open more levels. */
function allReached(player: Player, at: number): Waiting[] {
  const [, achievements] = BOOKS;
  for (const { id, rewardIntegral } of waitingTasks(player, achievements, at)) {
    PASS.note(player, achievements.list, id, at);
    player.islandPass.points += rewardIntegral;
  }
  return waitingRewards(player, at);
}

const luxuryTrack: Product = {
  key: ISLAND_PASS,
  check({ player, orderedAt, now }) {
    PASS.requireRunning({ player, now: orderedAt });
    // The payment arrived after the round had closed, so there is no track left to unlock.
    if (now >= PASS.run(player, orderedAt).closesAt) refuse(ENDED);
    if (player.islandPass.isBought) refuse(OWNED);
  },
  deliver({ player }) {
    player.islandPass = { points: player.islandPass.points + configFile.constConfig.rabbitIntegral, isBought: true };
    return { vipExp: privilegePoints(priceOf(ISLAND_PASS)) };
  },
};

export const keeper: Keeper = {
  start: newPass,
  events: [PASS],
  products: [luxuryTrack],

  records(player, now) {
    if (!PASS.isOpen(player, now)) return {};
    const [bpGot, bpHighGot] = TRACKS.map(({ list }) => PASS.taken(player, list, now));
    const claims = BOOKS.map(({ list }) => PASS.taken(player, list, now));
    const [rabbitDCondition, rabbitTCondition] = BOOKS.map((book) => progressIn(player, book));
    const hasTask = BOOKS.some((book) => waitingTasks(player, book, now).length > 0);
    const dot = (waits: boolean) => Number(waits && isRunning(player, now));
    return {
      snow: {
        rabbit: Number(player.islandPass.isBought),
        rabbitScore: player.islandPass.points,
        bpGot,
        bpHighGot,
        rabbitDCondition,
        rabbitTCondition,
        rabbitDGot: claims[0],
        rabbitTGot: claims[1],
        bpDot: dot(waitingRewards(player, now).length > 0),
        taskDot: dot(hasTask),
      },
    };
  },

  after({ player, now, push }, before) {
    if (!isRunning(player, now)) return;
    for (const book of BOOKS) {
      const finished = book.rows.filter((row) => isDone(player, book, row) && !isDone(before, book, row));
      for (const { id } of finished) push(player.uid, 'rabbit', { type: book.sign, id });
    }
  },
};

export const handlers: Feature = {
  snow_battle_pass(call) {
    const { player, form } = call;
    PASS.requireOpen(call);
    const row = form.row('id', configFile.snowBattlePasses, 'id');
    const { list, goods, isPaid } = TRACKS[form.oneOf('type', [1, 2]) - 1];
    if (isPaid && !player.islandPass.isBought) refuse(NOT_BOUGHT);
    const reached = configFile.snowBattlePasses.filter((each) => each.taskIntegral <= player.islandPass.points);
    const rewards = sumOf(...PASS.claimDue(call, list, row.id, reached).map(goods));
    if (isPaid) FESTIVALS.island.notePaid(player, rewards);
    return { rewards: grant(player, rewards) };
  },

  snow_rabbit_task(call) {
    const { player, form } = call;
    PASS.requireRunning(call);
    const book = BOOKS[form.oneOf('type', [1, 2]) - 1];
    const done = book.rows.filter((row) => isDone(player, book, row));
    const claimed = PASS.claimDue(call, book.list, form.row('id', book.rows, 'id').id, done);
    player.islandPass.points += claimed.reduce((sum, { rewardIntegral }) => sum + rewardIntegral, 0);
  },
};
