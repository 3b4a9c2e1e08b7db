/** Where a player stands with each achievement. */
import { placeAt } from '#config/par';
import { ACHIEVEMENTS, type AchievementPlan, achievementPay, achievementPoints } from '#config/statue';
import type { Achievement } from '#game/data/records';
import { rewardColumns } from '#game/rules/rewards';
import { deedsEver } from '../../player/deeds';
import type { Player } from '../../player/Player';
import { standing } from '../../player/standings';
import { isUnlocked } from '../../player/unlocks';
import { isOffered } from './offered';

/** The open goal of each, those that can be claimed first. */
export function achievementRecords(player: Player): Achievement[] {
  return ACHIEVEMENTS.filter(({ unlock }) => !unlock || (isOffered(unlock) && isUnlocked(player, unlock)))
    .flatMap((plan) => openGoal(player, plan) ?? [])
    .sort((a, b) => b.dot - a.dot);
}

export function reached(player: Player, { key }: AchievementPlan): number {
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

function openGoal(player: Player, plan: AchievementPlan): Achievement | undefined {
  const { key, des, jump, goals } = plan;
  const step = (player.statue.claimed[key] ?? 0) + 1;
  const goal = goals.at(step - 1);
  if (goal === undefined) return undefined;
  const count = Math.min(goal, reached(player, plan));
  const place = key === 'stage' ? placeAt(goal) : undefined;
  return {
    // With its step in the key, a second tap cannot claim the next goal unseen.
    key: `${key}_${step}`,
    ...{ des, jump, taskCond: 1, exp: achievementPoints(step), dot: Number(count >= goal) },
    ...rewardColumns(achievementPay(step)),
    conditionNum: place ? [place.map, place.largeLevel] : [goal, 0],
    progress: [count, goal],
  };
}
