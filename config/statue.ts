/** Achievements, and the statue that is built from their points. */
import type { Rewards } from '#game/data/records';
import { rewardColumns } from '#game/rules/rewards';
import { CHORES, type Chore, type ChoreName, JUMP } from './chores';
import { roundOff, upTo } from './numbers';
import { LAST_DISTANCE, par } from './par';
import type { TableShare } from './tableShare';
import { firstClearWorth } from './worth';

export const STATUE = {
  topLevel: 40,
  /** What each level after the first adds, as a share of an ordinary hero's life and attack. */
  sharePerLevel: 0.005,
  pointsToLeave: (level: number) => 40 + 60 * level,
  rewardAt: (level: number): Rewards => (level % 5 === 0 ? { legendScroll: 1 } : { diamond: 30 }),
};

/** An achievement shows one goal at a time, and the next when that has been claimed. */
export interface AchievementPlan extends Omit<Chore, 'id'> {
  /** A deed that is counted, or a value of the account such as its level. */
  key: ChoreName | 'stage' | 'level' | 'power' | 'stars' | 'heroes' | 'towerFloor' | 'eliteStars';
  goals: number[];
}

const every = (step: number, last: number) => upTo(Math.floor(last / step)).map((n) => n * step);
/** Ten goals: 1, 2.5, 5, 10, 20, 35 … times the first. */
const growingGoals = (first: number) =>
  [1, 2.5, 5, 10, 20, 35, 50, 75, 100, 150].map((times) => Math.ceil(first * times));
const counted = (key: ChoreName, first: number): AchievementPlan => ({
  ...CHORES[key],
  key,
  goals: growingGoals(first),
});

export const ACHIEVEMENTS: AchievementPlan[] = [
  { key: 'stage', des: 'STATUE_TASK_GK', jump: JUMP.stage, goals: every(5, 120) },
  { key: 'level', des: 'STATUE_TASK_DJ', jump: JUMP.heroes, goals: every(10, 160) },
  {
    key: 'power',
    des: 'STATUE_TASK_ZL',
    jump: JUMP.heroes,
    goals: every(20, LAST_DISTANCE).map((d) => roundOff(par(d))),
  },
  { key: 'heroes', des: 'STATUE_TASK_YXSL', jump: JUMP.heroes, goals: every(4, 24).slice(1) },
  { key: 'stars', des: 'STATUE_TASK_XJ', jump: JUMP.heroes, goals: every(25, 300) },
  { key: 'towerFloor', des: 'STATUE_TASK_PT', jump: JUMP.modes, unlock: 'tower', goals: every(20, 220) },
  { key: 'eliteStars', des: 'STATUE_TASK_JY', jump: JUMP.modes, unlock: 'elite', goals: every(15, 180) },
  { ...counted('login', 2), des: 'STATUE_TASK_QD' },
  counted('quickPatrol', 4),
  counted('summon', 40),
  counted('wish', 4),
  counted('hatch', 10),
  counted('abyssClear', 1),
  counted('caveLoot', 2),
  counted('arenaFight', 10),
  counted('pinnacleFight', 4),
  counted('forge', 40),
];

/** The statue's points for the n-th goal of an achievement, from 1. */
export const achievementPoints = (n: number) => 10 + 5 * n;
export function achievementPay(n: number): Rewards {
  if (n % 5 === 0) return { diamond: firstClearWorth(n) - 60, epicScroll: 1 };
  return n % 2 ? { diamond: firstClearWorth(n) } : { [n % 4 ? 'hang_gold_2' : 'hang_exp_2']: 1 };
}

export const tables: TableShare = {
  statueGrade: upTo(STATUE.topLevel).map((id) => ({ id, ...rewardColumns(STATUE.rewardAt(id)) })),
};
