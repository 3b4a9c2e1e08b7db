/** Lookups of the guild, its boss, and the rewards for sharing. */
import { Data } from '../Data';
import type { DamageTier } from '../tables';
import { allRows, findRow, type Id, inRange, sameId } from './rows';

export const isHasCorps = () => Boolean(Data.CorpsData.corpsBasic?.id);
export const getCorpsGrade = (level: Id) => findRow(Data.corpsGradesConfig, { level });
export const getCorpsMemberInfo = (uid: Id) => findRow(Data.CorpsData.corpsMember, { u: uid });
export const getCorpsHelpByUid = (uid: Id) => findRow(Data.CorpsData.corpsAskList, { uid });
export const getCorpsGetMedal = (action: string) => findRow(Data.corpsMedalsConfig, { action })?.medal ?? 0;
export const getShareCfgById = (id: Id) => findRow(Data.shareRewardsConfig, { id });
export const getDesktopRewardsConfig = (id: Id) => findRow(Data.desktopRewardsConfig, { id });

/** The first tier that the damage has not passed, or the last of all. */
export function getCorpsDamegeRwdById(bossType: Id, damage: number) {
  const tiers = allRows(Data.corpsHuntingRewardsConfig, { bossType });
  return tiers.find((tier) => tier.damageValue >= damage) ?? tiers.at(-1);
}

/** The tier below the given one. */
export function getCorpsDamegeRwdPreById(id: Id): DamageTier | undefined {
  const tiers = Data.corpsHuntingRewardsConfig;
  const index = tiers.findIndex((tier) => sameId(tier.id, id));
  if (index < 0) return undefined;
  return tiers[index - 1]?.bossType === tiers[index].bossType ? tiers[index - 1] : { damageValue: 0, boxLevel: 1 };
}

export function getCorpsCreepByLv(level: number) {
  return Data.corpsHuntingCreepsConfig.find((row) => inRange(row.crazeLevel, level));
}
