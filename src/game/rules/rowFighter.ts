/** Enemies who fight with the attributes of their row, whatever the player's level: the guild's boss, and creeps. */
import type { Enemy, FightHero, HeroAttr } from '#game/data/records';
import { ATTRIBUTE_IDS, ATTRIBUTE_KEYS, type HeroRow } from '#game/data/tables';
import { sideOf } from './enemySide';

/** Each of `values` is added to the attribute of the same place in `keys`; "damage" is the row's own kind of it. */
export function getCreepsAttr(row: HeroRow, keys: readonly string[] = [], values: readonly number[] = []): HeroAttr[] {
  const ownDamage = row.physicsDamage > 0 ? 'physicsDamage' : 'magicDamage';
  const raised = keys.map((key) => (key === 'damage' ? ownDamage : key));
  return ATTRIBUTE_KEYS.map((type) => {
    const added = raised.reduce((sum, key, place) => (key === type ? sum + (values[place] ?? 0) : sum), 0);
    return { id: ATTRIBUTE_IDS[type], type, num: row[type] + added };
  });
}

export function rowFighter(row: HeroRow, attrs = getCreepsAttr(row)): FightHero {
  return { uuid: row.uuid, star: 0, power: 0, attrs, equip: [], artifact: 0, artifactSkill: 0 };
}

export function getBossAttr(bossInfo: HeroRow, teamLevel: number): Enemy {
  return {
    enemyHeroes: sideOf([rowFighter(bossInfo)], teamLevel),
    enemyPlayer: { name: '', headImg: bossInfo.uuid, statueAdd: {} },
  };
}
