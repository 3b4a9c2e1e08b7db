/** Lookups of heroes, their growth and their camps. */
import { Data } from '../Data';
import { expectRow, findRow, type Id } from './rows';

export const getHeroInfoById = (uuid: Id) => expectRow('hero', Data.heroCfg, { uuid });
/** Some hero to show where a server's tables name none. */
export const anyHero = (place: number) => Data.heroCfg[place % Data.heroCfg.length]?.uuid ?? 0;
export const getHeroDataById = (uuid: Id) => findRow(Data.HeroData.heroes, { uuid });
export const getMonsterInfoById = (id: Id) => findRow(Data.monsterCfg, { id });
export const getBulletInfoById = (bulletType: Id) => expectRow('bullet', Data.bulletCfg, { bulletType });
export const getAttrInfoByStr = (addAttributes: Id) => expectRow('attribute', Data.attributeCfg, { addAttributes });
export const getEquipInfoById = (equipId: Id) => expectRow('equipment', Data.equipConfig, { equipId });
export const getEquipUpgradeInfoByLv = (level: Id) => findRow(Data.equipUpgradeConfig, { id: level });
export const getTeamCfgByLv = (level: Id) => findRow(Data.teamGradeConfig, { level });
export const getHeroStarupInfoByLvQuality = (level: Id, quality: Id) =>
  findRow(Data.heroStarUpConfig, { level, quality });
export const getHeroInitCfgByQuality = (quality: Id) =>
  expectRow('initial stars', Data.heroInitialStarsConfig, { id: quality });
export const getCampBondagesByNum = (count: Id) => findRow(Data.campBondagesConfig, { trammelsType: count });
export const getCampAddByType = (camp: Id) => findRow(Data.campAddsConfig, { campsiteType: camp });

/** The row for a gap between levels. The last row is for all larger gaps. */
export function getLvDiffByLv(gap: Id) {
  return findRow(Data.levelSupressesConfig, { gradeValue: gap }) ?? Data.levelSupressesConfig.at(-1);
}

/**
 * The price of the next team level, together with the `underWay` levels before it that have been requested already.
 * Undefined beyond the last level.
 */
export function nextLevelPrice(underWay = 0) {
  const { level: now, full } = Data.TeamData;
  const next = now + underWay + 1;
  if (full || !getTeamCfgByLv(next)) return undefined;
  const rows = Data.teamGradeConfig.filter(({ level }) => level > now && level <= next);
  const sum = (key: 'costGold' | 'upgradeExp') => rows.reduce((total, row) => total + row[key], 0);
  return { costGold: sum('costGold'), upgradeExp: sum('upgradeExp') };
}

/** The first thing that the player has too little of for a level. */
export function shortageOf({ costGold, upgradeExp }: { costGold: number; upgradeExp: number }) {
  if (Data.PlayerData.gold < costGold) return 'gold';
  return Data.TeamData.exp < upgradeExp ? 'exp' : undefined;
}

/** The power of all owned heroes together. */
export const totalPower = () => (Data.HeroData.heroes ?? []).reduce((sum, hero) => sum + hero.power, 0);
