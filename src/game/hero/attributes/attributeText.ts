/** A hero's attributes as the screens write them. */

import { iconPath } from '#game/common/widgets';
import { getAttrInfoByStr, getHeroInfoById } from '#game/data/lookups/heroes';
import type { Hero, HeroAttr } from '#game/data/records';
import { AttributeFormat, type AttributeKey } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { getPropUnit, showPropReal } from '#game/i18n/numberFormat';

/** The range that is shown for a melee hero. In the rules it is 0, which would look like an error. */
const SHOWN_MELEE_RANGE = 10;

export interface AttributeEntry {
  /** The key of an attribute or of a bonus. */
  type: string;
  num: number;
}

export const isMelee = (hero: Hero) => (getHeroInfoById(hero.uuid)?.attackRange ?? 0) <= 0;

export function attributeOf({ attrs }: Hero, type: AttributeKey): Pick<HeroAttr, 'type' | 'num'> {
  return attrs.find((attr) => attr.type === type) ?? { type, num: 0 };
}

/** The hero's attack. A record may list both kinds of damage, one of them as 0. */
export function attackOf(hero: Hero) {
  const magic = attributeOf(hero, 'magicDamage');
  return magic.num === 0 ? attributeOf(hero, 'physicsDamage') : magic;
}

const MARKS: [RegExp, string][] = [
  [/damage/i, 'sword'],
  [/life|sucking/, 'heart'],
  [/Resist/, 'shield'],
  [/critical/, 'target'],
  [/moving/, 'boots'],
];

/** The icon that stands before an attribute. */
export const attributeMark = (type: string) => iconPath(MARKS.find(([kind]) => kind.test(type))?.[1] ?? 'lightning');
export const attributeName = (type: string) => i18n.t(getAttrInfoByStr(type)?.describe ?? type);

export function attributeText({ type, num }: AttributeEntry, { isNear = false } = {}) {
  const value = isNear && type === 'attackRange' ? SHOWN_MELEE_RANGE : num;
  return showPropReal(value, getAttrInfoByStr(type)?.type ?? AttributeFormat.Decimal) + getPropUnit(type);
}
