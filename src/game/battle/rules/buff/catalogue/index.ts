/** Finds the class of a buff or debuff by its id. */
import { Const } from '#game/data/Const';
import { BUFF_ASSORT } from '#game/data/tables';
import type { BuffClass, Catalogue } from '../BuffClass';
import { ADVANCED_BUFFS } from './advancedBuffs';
import { ADVANCED_DEBUFFS } from './advancedDebuffs';
import { BOSS_BUFFS, BOSS_DEBUFFS } from './bosses';
import { HERO_BUFFS } from './heroBuffs';
import { HERO_DEBUFFS } from './heroDebuffs';

/** One number for a buff's kind and id. Buffs with the same key stack or replace each other. */
export const buffKey = (kind: BUFF_ASSORT, id: number) => id + kind * Const.BUFF_FIX_FACTOR;

const byKey = (kind: BUFF_ASSORT, catalogue: Catalogue) =>
  Object.values(catalogue).flatMap((member) => member.ids.map((id) => [buffKey(kind, id), member] as const));

export const CLASS_BY_KEY: ReadonlyMap<number, BuffClass> = new Map([
  ...byKey(BUFF_ASSORT.BUFF, { ...HERO_BUFFS, ...BOSS_BUFFS, ...ADVANCED_BUFFS }),
  ...byKey(BUFF_ASSORT.DEBUFF, { ...HERO_DEBUFFS, ...BOSS_DEBUFFS, ...ADVANCED_DEBUFFS }),
]);
