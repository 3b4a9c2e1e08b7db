/** The boss of the week and its boxes, as the tables have them. */
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { allRows } from '#game/data/lookups/rows';

/** Nothing for a cycle without a row. */
export function currentBoss() {
  const cycle = Data.corpsHuntingCyclesConfig.findLast(({ id }) => id === Data.CorpBossData.id);
  return cycle && getHeroInfoById(cycle.heroId[0]);
}

export const boxesOf = (bossType = 0) => allRows(Data.corpsHuntingRewardsConfig, { bossType });

export const isPaid = (box: { id: number }, gotInfo = Data.CorpBossData.hurtRewardGot ?? {}) => box.id in gotInfo;

/**
 * How much of a box's damage is done, 0 to 1: what a bar shows beside "30M/47M". It stays empty until the box before is
 * reached.
 */
export const shareOf = (box: number, damage: number, before: number) =>
  damage > before ? Math.min(1, damage / box) : 0;
