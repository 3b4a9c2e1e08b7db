/** The quests of the day and of the week. They count deeds from their period's start; their points open boxes. */
import { DAILY_PLAN, POINTS_PER_BOX, POINTS_PER_QUEST, type QuestPlan, WEEKLY_PLAN } from '#config/quests';
import { UNLOCKS } from '#config/unlocks';
import type { Quest, QuestPeriod, ScoreBox } from '#game/data/records';
import { secondsToNextDay, secondsToNextWeek } from '../../core/calendar';
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse, refuseSilently } from '../../core/Refusal';
import { addDeed, deedsThisWeek, deedsToday } from '../../player/deeds';
import { grant, sumOf, times } from '../../player/goods';
import type { Player } from '../../player/Player';
import { lightRecords } from '../../player/records';
import { isUnlocked } from '../../player/unlocks';
import { isOffered, NOTHING_TO_CLAIM } from './offered';

/** The ids of the claimed quests, and how many boxes are open. */
type Claims = { quests: number[]; boxes: number };

declare module '../../player/Player' {
  interface FeatureState {
    quests: { day: Claims; week: Claims };
  }
}

const PERIODS = {
  day: { ...DAILY_PLAN, count: deedsToday, secondsLeft: secondsToNextDay },
  week: { ...WEEKLY_PLAN, count: deedsThisWeek, secondsLeft: secondsToNextWeek },
};
type Period = keyof typeof PERIODS;

const noClaims = (): Claims => ({ quests: [], boxes: 0 });

export const keeper: Keeper = {
  start: () => ({ quests: { day: noClaims(), week: noClaims() } }),
  newDay({ quests }) {
    quests.day = noClaims();
  },
  newWeek({ quests }) {
    quests.week = noClaims();
  },
  records: (player) => ({ taskDot: dot(player, 'day'), weeklyDot: dot(player, 'week') }),
};

export const handlers: Feature = {
  task_show: (call) => show(call, 'day'),
  week_show: (call) => show(call, 'week'),
  task_got: (call) => claim(call, 'day'),
  week_got: (call) => claim(call, 'week'),
  task_got_all: (call) => openBoxes(call, 'day'),
  week_got_all: (call) => openBoxes(call, 'week'),

  /** The server cannot check that the player has really shared, and believes it. */
  stat_share({ player }) {
    addDeed(player, 'share');
  },
};

function show({ player, now }: Call, period: Period): QuestPeriod {
  const { quests, secondsLeft } = PERIODS[period];
  const task = quests.map((plan) => questRecord(player, period, plan));
  return { task, scoreReward: boxRecords(player, period), remainTime: secondsLeft(now) };
}

/** One claim takes all finished quests of the period, because claiming a dozen of them one by one would be tedious. */
function claim({ player, form }: Call<'id'>, period: Period) {
  const { quests, pay } = PERIODS[period];
  const plan = form.row('id', quests, 'id');
  // The client may still show this quest as claimable when another quest's claim has just included it.
  if (player.quests[period].quests.includes(plan.id)) refuseSilently('Claimed already.');
  if (!canClaim(player, period, plan)) refuse(NOTHING_TO_CLAIM);
  const done = quests.filter((each) => canClaim(player, period, each));
  player.quests[period].quests.push(...done.map(({ id }) => id));
  if (period === 'day') addDeed(player, 'dailyTask', done.length);
  return { rewards: grant(player, times(pay, done.length)) };
}

function openBoxes({ player, now, world }: Call, period: Period) {
  const claims = player.quests[period];
  const due = PERIODS[period].boxes.slice(claims.boxes, boxesReached(player, period));
  if (due.length === 0) refuse(NOTHING_TO_CLAIM);
  claims.boxes += due.length;
  const rewards = grant(player, sumOf(...due));
  return { rewards, battlePass: lightRecords(player, now, world).battlePass };
}

function questRecord(player: Player, period: Period, { id, des, jump, need, deed, unlock }: QuestPlan): Quest {
  const waitsForLevel = unlock && 'level' in UNLOCKS[unlock] && !isUnlocked(player, unlock);
  return {
    id,
    des,
    jump,
    needCnt: need,
    score: POINTS_PER_QUEST,
    nowCnt: Math.min(need, PERIODS[period].count(player, deed)),
    got: Number(player.quests[period].quests.includes(id)),
    hide: Number(!isOffered(unlock) || Boolean(waitsForLevel)),
  };
}

function boxRecords(player: Player, period: Period): ScoreBox[] {
  return PERIODS[period].boxes.map((_, index) => ({
    id: index + 1,
    needScore: (index + 1) * POINTS_PER_BOX,
    nowScore: score(player, period),
    got: Number(index < player.quests[period].boxes),
  }));
}

function canClaim(player: Player, period: Period, { id, deed, need, unlock }: QuestPlan) {
  if (player.quests[period].quests.includes(id) || PERIODS[period].count(player, deed) < need) return false;
  return isOffered(unlock) && (!unlock || isUnlocked(player, unlock));
}

const score = (player: Player, period: Period) => player.quests[period].quests.length * POINTS_PER_QUEST;

const boxesReached = (player: Player, period: Period) =>
  Math.min(Math.floor(score(player, period) / POINTS_PER_BOX), PERIODS[period].boxes.length);

function dot(player: Player, period: Period) {
  const hasBox = boxesReached(player, period) > player.quests[period].boxes;
  return Number(hasBox || PERIODS[period].quests.some((plan) => canClaim(player, period, plan)));
}
