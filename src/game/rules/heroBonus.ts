/** How equipment, artifacts, the statue and the like add to a hero's attributes. */
import { ATTRIBUTE_KEYS, type AttributeKey, type Attributes } from '#game/data/tables';

/** Shares (0.1 is 10 %) and the attributes that each raises. */
const SHARES = {
  damagePre: ['physicsDamage', 'magicDamage'],
  physicsDamagePre: ['physicsDamage'],
  magicDamagePre: ['magicDamage'],
  lifeLimit: ['life'],
} as const satisfies Record<string, readonly AttributeKey[]>;

type ShareKey = keyof typeof SHARES;
const SHARE_KEYS = Object.keys(SHARES) as ShareKey[];
const WHOLE: readonly AttributeKey[] = ['physicsDamage', 'magicDamage', 'life'];
const DAMAGE: readonly AttributeKey[] = SHARES.damagePre;

export type BonusKey = AttributeKey | ShareKey;

/** All that one source gives: shares, and amounts under an attribute's own key. */
export type HeroBonus = Partial<Record<BonusKey, number>>;

/** The pieces of one source add up. */
export function sumOfBonuses(pieces: readonly HeroBonus[]): HeroBonus {
  const sum: Record<string, number> = {};
  for (const piece of pieces) for (const [key, value] of Object.entries(piece)) sum[key] = (sum[key] ?? 0) + value;
  return sum;
}

/** The shares of different sources multiply, so that none loses its worth beside another. Amounts come on top. */
export function withBonuses(bare: Attributes, sources: readonly HeroBonus[]): Attributes {
  const raised = { ...bare };
  for (const source of sources) for (const key of WHOLE) raised[key] *= 1 + shareOf(source, key);
  for (const key of ATTRIBUTE_KEYS) {
    // A hero strikes with one kind of damage, and must not gain the other.
    if (DAMAGE.includes(key) && bare[key] === 0) continue;
    for (const source of sources) raised[key] += source[key] ?? 0;
  }
  for (const key of WHOLE) raised[key] = Math.round(raised[key]);
  return raised;
}

function shareOf(source: HeroBonus, attribute: AttributeKey): number {
  let sum = 0;
  for (const key of SHARE_KEYS) if (source[key] && SHARES[key].some((it) => it === attribute)) sum += source[key];
  return sum;
}
