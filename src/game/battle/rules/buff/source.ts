/** Who gives a buff: a unit or a pet's skill. */
import { BUFF_ASSORT, type BuffRow, type DebuffRow } from '#game/data/tables';
import { levelledBuff, levelledDebuff } from '#game/rules/skillRows';
import type { PetSkill } from '../pet/PetSkill';
import type { BaseHero } from '../unit/BaseHero';
import { attackValue } from '../unit/stats';
import { buffKey } from './catalogue';

export type Source = BaseHero | PetSkill;
export type BuffInfo = BuffRow | DebuffRow;

export const skillOf = (source: Source) => (source.isPet ? source : source.skillController);

/** A pet has neither an attack of its own nor a cure effect. */
export const baseAttackOf = (source: Source) => (source.isPet ? 0 : attackValue(source.base));
export const cureEffectOf = (source: Source) => (source.isPet ? 0 : source.live.cureEffect);

/** The buff's row with the upgrades of the source's skill. The skill keeps it, since auras ask for it in every step. */
export function rowOf(source: Source, kind: BUFF_ASSORT, id: number): BuffInfo | undefined {
  const skill = skillOf(source);
  const key = buffKey(kind, id);
  if (skill?.buffRows.has(key)) return skill.buffRows.get(key);
  const { buffCfg, debuffCfg } = source.battleController.tables;
  const row =
    kind === BUFF_ASSORT.BUFF
      ? levelledBuff(buffCfg, id, skill?.buffId1Arr ?? [])
      : levelledDebuff(debuffCfg, id, skill?.debuffId1Arr ?? []);
  skill?.buffRows.set(key, row);
  return row;
}
