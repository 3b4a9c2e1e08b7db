/** A new account's seven pages of tasks, whose points open one row of prizes. */
import { configFile } from '#config/index';
import { SEVEN_DAYS, SEVEN_DAYS_LAST, type SevenDayTask } from '#config/sevenDays';
import type { SevenDayRecord, SevenDayState, SevenDayTaskState } from '#game/data/records';
import { rewardsOfRows } from '#game/rules/rewards';
import { accountDay, secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { deedsEver } from '../../player/deeds';
import { TimedEvent } from '../../player/events';
import { grant, sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { standing } from '../../player/standings';

const SEVEN: TimedEvent = new TimedEvent({
  name: 'seven',
  calendar: { accountDays: SEVEN_DAYS_LAST },
  unlock: 'sevenDays',
  owed(player, at) {
    const { tasks } = waiting(player, at);
    for (const { id } of tasks) SEVEN.note(player, 'tasks', id, at);
    return sumOf(...tasks.map(({ goods }) => goods), rewardsOfRows(waiting(player, at).prizes));
  },
});
const PRIZES = configFile.sevenDayTaskScoreRewards;
const TASKS = SEVEN_DAYS.flat();

const reached = (player: Player, { counts }: SevenDayTask) =>
  'deed' in counts ? deedsEver(player, counts.deed) : standing(player, counts.standing);
const isDone = (player: Player, task: SevenDayTask, now: number) =>
  task.day <= accountDay(player, now) && reached(player, task) >= task.goal;

function taskScore(player: Player, now: number) {
  const got = SEVEN.taken(player, 'tasks', now);
  return TASKS.reduce((sum, { id, score }) => (got[id] ? sum + score : sum), 0);
}

function dayState(player: Player, day: number, now: number): SevenDayState {
  const got = SEVEN.taken(player, 'tasks', now);
  const tasks = SEVEN_DAYS[day - 1].map(
    (task): SevenDayTaskState => ({
      id: task.id,
      hasGot: got[task.id] ?? 0,
      canGot: Number(!got[task.id] && isDone(player, task, now)),
      // A seeded account has claimed tasks without their deeds.
      progress: [got[task.id] ? task.goal : Math.min(task.goal, reached(player, task)), task.goal],
    }),
  );
  const [full, dot] = [tasks.every(({ hasGot }) => hasGot), tasks.some(({ canGot }) => canGot)].map(Number);
  return { unlock: Number(day <= accountDay(player, now)), full, dot, tasks };
}

/** Sent only when asked for: it is too much to work out at every request. */
function sevenDay(player: Player, now: number): SevenDayRecord {
  return {
    valid: secondsUntil(SEVEN.run(player, now).endsAt, now),
    days: Object.fromEntries(SEVEN_DAYS.map((_, i) => [i + 1, dayState(player, i + 1, now)])),
    taskScore: taskScore(player, now),
    scoreRewardGot: SEVEN.taken(player, 'prizes', now),
  };
}

function unclaimed<Row extends { id: number }>(player: Player, list: string, rows: Row[], at: number) {
  const got = SEVEN.taken(player, list, at);
  return rows.filter(({ id }) => !got[id]);
}

/** The tasks and prizes that can be claimed. */
function waiting(player: Player, at: number) {
  if (!SEVEN.isOpen(player, at)) return { tasks: [], prizes: [] };
  const score = taskScore(player, at);
  return {
    tasks: unclaimed(player, 'tasks', TASKS, at).filter((task) => isDone(player, task, at)),
    prizes: unclaimed(player, 'prizes', PRIZES, at).filter((row) => row.score <= score),
  };
}

function dotInfo(player: Player, now: number) {
  if (SEVEN.run(player, now).phase === 'over') return { sevenShow: 0, sevenDot: 0 };
  const left = [...unclaimed(player, 'tasks', TASKS, now), ...unclaimed(player, 'prizes', PRIZES, now)];
  const { tasks, prizes } = waiting(player, now);
  return { sevenShow: Number(left.length > 0), sevenDot: Number(tasks.length + prizes.length > 0) };
}

export const keeper: Keeper = {
  events: [SEVEN],
  opens: ['sevenDays'],
  seed(player, _d, { day, now }) {
    SEVEN.settle(player, now);
    for (const task of TASKS) if (task.day < day) SEVEN.note(player, 'tasks', task.id, now);
    const score = taskScore(player, now);
    for (const prize of PRIZES) if (prize.score <= score) SEVEN.note(player, 'prizes', prize.id, now);
  },
  records: (player, now) => ({ sevenDayDotInfo: dotInfo(player, now) }),
};

export const handlers: Feature = {
  seven_show: ({ player, now }) => ({
    sevenDayDotInfo: dotInfo(player, now),
    ...(SEVEN.isOpen(player, now) && { sevenDay: sevenDay(player, now) }),
  }),

  seven_got(call) {
    const { player, form, now } = call;
    const claimTask = () => {
      const rows = SEVEN_DAYS[form.int('d', 1, SEVEN_DAYS.length) - 1];
      const done = rows.filter((task) => isDone(player, task, now));
      return sumOf(...SEVEN.claimDue(call, 'tasks', form.row('id', rows, 'id').id, done).map(({ goods }) => goods));
    };
    const claimPrize = () => {
      const score = taskScore(player, now);
      const reached = PRIZES.filter((prize) => prize.score <= score);
      return rewardsOfRows(SEVEN.claimDue(call, 'prizes', form.row('id', PRIZES, 'id').id, reached));
    };
    const rewards = grant(player, form.oneOf('type', [1, 2]) === 1 ? claimTask() : claimPrize());
    return { rewards, sevenDay: sevenDay(player, now), sevenDayDotInfo: dotInfo(player, now) };
  },
};
