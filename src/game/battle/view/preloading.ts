/** Loads in advance what a unit or a pet will show in a fight, so that no effect is missing from its first blow. */
import { getBuffSpine, getBulletSpine, getHitSpine } from '#game/common/utils/assetPaths';
import type { BuffRow, DebuffRow, PetSkillRow, SkillRow } from '#game/data/tables';
import type { BasePet } from '../rules/pet/BasePet';
import type { FightTables } from '../rules/tables';
import type { BaseHero } from '../rules/unit/BaseHero';
import { EFFECT, preloadSkeletons } from './Effects';

export function preloadUnit({ heroInfo, battleController: { tables }, isOnHook }: BaseHero) {
  const skills = isOnHook ? [] : tables.skillCfg.filter(({ talentType }) => talentType === heroInfo.talentType);
  preloadSkeletons(
    ...(isOnHook ? [EFFECT.dust, EFFECT.ghost] : Object.values(EFFECT)),
    ...(heroInfo.hitEffect ? [getHitSpine(heroInfo.hitEffect)] : []),
    ...shotsOf(tables, [heroInfo.bulletType]),
    ...skills.flatMap((skill) => effectsOf(tables, skill)),
  );
}

export function preloadPet(pet?: BasePet) {
  if (!pet) return;
  const { tables } = pet.battleController;
  const { energyAbility, touchAbility, petEffect } = pet.petInfo;
  const skills = tables.petSkillsConfig.filter(
    ({ talentType }) => talentType === energyAbility || touchAbility.includes(talentType),
  );
  preloadSkeletons(
    ...(petEffect ? [getHitSpine(petEffect)] : []),
    ...skills.flatMap((skill) => effectsOf(tables, skill)),
  );
}

const shotsOf = ({ bulletCfg }: FightTables, types: readonly number[]) =>
  bulletCfg.filter(({ bulletType }) => types.includes(bulletType)).map(({ bulletRes }) => getBulletSpine(bulletRes));

function effectsOf(tables: FightTables, { bulletId, buffId, debuffId }: SkillRow | PetSkillRow): string[] {
  return [
    ...shotsOf(tables, bulletId),
    ...looksOf((ids) => tables.buffCfg.filter((row) => ids.includes(row.buffId)), buffId),
    ...looksOf((ids) => tables.debuffCfg.filter((row) => ids.includes(row.debuffId)), debuffId),
  ];
}

/** The effects of these buffs, and of those that an aura among them hands out. */
function looksOf(rowsOf: (ids: readonly number[]) => (BuffRow | DebuffRow)[], ids: readonly number[]): string[] {
  const given = rowsOf(ids);
  const handedOut = rowsOf(given.flatMap(({ subBuffId }) => subBuffId));
  return [...given, ...handedOut].flatMap(({ buffRes }) => (buffRes ? getBuffSpine(buffRes) : []));
}
