/** The boss of the week and its boxes, as the tables have them. */
import { clamp } from '#engine';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { allRows } from '#game/data/lookups/rows';

/** The hero row of this week's boss; undefined if the tables lack it. */
export function currentBoss() {
  const cycle = Data.corpsHuntingCyclesConfig.findLast(({ id }) => id === Data.CorpBossData.id);
  return cycle && getHeroInfoById(cycle.heroId[0]);
}

export const boxesOf = (bossType = 0) => allRows(Data.corpsHuntingRewardsConfig, { bossType });

export const isPaid = (box: { id: number }, gotInfo = Data.CorpBossData.hurtRewardGot ?? {}) => box.id in gotInfo;

/** How far the damage has come from the box before to this one, from 0 to 1. */
export const shareOf = (box: number, damage: number, before: number) => clamp((damage - before) / (box - before), 0, 1);
