/** Whether the player meets an unlock condition, and the words for what is still needed. */
import { Data } from '#game/data/Data';
import { getBarrierCfgById, getBarrierCfgByMap, getUnlockCfgById } from '#game/data/lookups/campaign';
import { UnlockKind } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import type { TextValues } from '#game/i18n/wording';

/** The mode table gives its values as lists. */
type UnlockValue = number | readonly number[];

const HINT_KEYS: Partial<Record<UnlockKind, string>> = {
  [UnlockKind.StagePassed]: 'UNLOCK_TIP',
  [UnlockKind.StatueLevel]: 'UNLOCK_TIP_2',
  [UnlockKind.TeamLevel]: 'HERO_BUFF_505',
};

/** False for `UnlockKind.Open`: callers test that kind themselves. */
export function isFunctionUnlock(kind: UnlockKind, value: UnlockValue): boolean {
  const [needed] = [value].flat();
  const campaign = Data.barrierData;
  switch (kind) {
    case UnlockKind.StagePassed:
      return (getBarrierCfgByMap(campaign.map, campaign.largeLevel, campaign.smallLevel)?.id ?? 0) > needed;
    case UnlockKind.StatueLevel:
      return Data.StatueData.level >= needed;
    case UnlockKind.TeamLevel:
      return Data.TeamData.level >= needed;
    case UnlockKind.Spent:
      return (Data.VipData.cost ?? 0) >= needed;
    case UnlockKind.TowerFloor:
      return (Data.TowerData.layer ?? 0) > needed;
    case UnlockKind.StageWon:
      return campaign.id > needed || (campaign.id === needed && Boolean(campaign.next));
    default:
      return false;
  }
}

/** Whether a row of `unlockingConfig` is met. A function without a row is locked. */
export function isFuncUnlock(unlockId: number) {
  const row = getUnlockCfgById(unlockId);
  return row !== undefined && isFunctionUnlock(row.unlockingCondition, row.unlockingNum);
}

/** The hint for a row of `unlockingConfig`; empty for kinds that have none. */
export function getUnlockDesc(unlockId: number) {
  const row = getUnlockCfgById(unlockId);
  const key = row && getActiveUnlockKey(row.unlockingCondition);
  if (!row || !key) return '';
  if (row.unlockingCondition !== UnlockKind.StagePassed) return i18n.t(key, { 1: row.unlockingNum });
  const stage = getBarrierCfgById(row.unlockingNum);
  return stage ? i18n.t(key, { 1: stage.map, 2: stage.largeLevel }) : '';
}

export function getActiveUnlockKey(kind: UnlockKind) {
  return HINT_KEYS[kind] ?? '';
}

export function getActiveUnlockValue(kind: UnlockKind, value: UnlockValue): TextValues {
  const [first, second] = [value].flat();
  return kind === UnlockKind.StagePassed && second !== undefined ? { 1: first, 2: second } : { 1: first };
}
