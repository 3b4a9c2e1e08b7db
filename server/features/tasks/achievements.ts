/** Where a player stands with each achievement. */
import { placeAt } from '#config/par';
import { ACHIEVEMENTS, type AchievementPlan, achievementPay, achievementPoints } from '#config/statue';
import type { Achievement } from '#game/data/records';
import { rewardColumns } from '#game/rules/rewards';
import { deedsEver } from '../../player/deeds';
import { sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { standing } from '../../player/standings';
import { isUnlocked } from '../../player/unlocks';
import { isOffered } from './offered';

const REWARDS_IN_A_ROW = 3;

/** The open goal of each achievement, those that can be claimed first. */
export function achievementRecords(player: Player): Achievement[] {
  return ACHIEVEMENTS.filter(({ unlock }) => !unlock || (isOffered(unlock) && isUnlocked(player, unlock)))
    .flatMap((plan) => openGoal(player, plan) ?? [])
    .sort((a, b) => b.dot - a.dot);
}

export function achievementProgress(player: Player, { key }: AchievementPlan): number {
  switch (key) {
    case 'stage':
    case 'level':
    case 'power':
    case 'stars':
    case 'heroes':
    case 'towerFloor':
    case 'eliteStars':
      return standing(player, key);
    default:
      return deedsEver(player, key);
  }
}

/** The goal that the client shows. Reached goals are claimed together, if their rewards fit into its row. */
function openGoal(player: Player, plan: AchievementPlan): Achievement | undefined {
  const { key, des, jump, goals } = plan;
  const first = (player.statue.claimed[key] ?? 0) + 1;
  if (goals.length < first) return undefined;
  const have = achievementProgress(player, plan);
  const payUpTo = (step: number) => sumOf(...stepsFrom(first, step).map(achievementPay));
  let last = first;
  while (goals[last] <= have && Object.keys(payUpTo(last + 1)).length <= REWARDS_IN_A_ROW) last++;
  const goal = goals[last - 1];
  const count = Math.min(goal, have);
  const place = key === 'stage' ? placeAt(goal) : undefined;
  return {
    // The key names the goal, so that a second tap cannot claim the next goal before the player has seen it.
    key: `${key}_${last}`,
    des,
    jump,
    taskCond: 1,
    dot: Number(count >= goal),
    exp: stepsFrom(first, last).reduce((sum, step) => sum + achievementPoints(step), 0),
    ...rewardColumns(payUpTo(last)),
    conditionNum: place ? [place.map, place.largeLevel] : [goal, 0],
    progress: [count, goal],
  };
}

const stepsFrom = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
