/** How strong a hero is: its attributes at a level and star, and the one number that sums them up. */
import { ATTRIBUTE_KEYS, type AttributeKey, type Attributes, type HeroRow } from '#game/data/tables';

/** Attack and life multiply by this with each team level, so that every level is worth the same in a fight. */
const LEVEL_GROWTH = 1.05;
/** Power for each point of damage a second, and for each point of life. */
const POWER_PER_DAMAGE = 4;
const POWER_PER_LIFE = 0.11;
/** Keeps the power of an invulnerable unit finite. */
const HIGHEST_COUNTED_RESIST = 0.9;

const GROWING: readonly AttributeKey[] = ['physicsDamage', 'magicDamage', 'life'];

export function levelFactor(level: number): number {
  return LEVEL_GROWTH ** (level - 1);
}

/** `growth` is every other factor on attack and life: the star's, a stage's. */
export function heroAttributes(row: HeroRow, level: number, growth: number): Attributes {
  const factor = levelFactor(level) * growth;
  const entries = ATTRIBUTE_KEYS.map((key) => [key, GROWING.includes(key) ? Math.round(row[key] * factor) : row[key]]);
  return Object.fromEntries(entries);
}

export function heroPower(attributes: Attributes): number {
  const { physicsDamage, magicDamage, attackSpeed, critical, criticalHurt, life, physicsResist, magicResist } =
    attributes;
  const damagePerSecond = ((physicsDamage + magicDamage) * (1 + critical * criticalHurt)) / attackSpeed;
  const resist = Math.min((physicsResist + magicResist) / 2, HIGHEST_COUNTED_RESIST);
  // Fitted to simulated fights: a boss that can hardly be pushed back is worth a third more than its life says.
  const toughness = (life / (1 - resist)) * (1 + attributes.repelResist ** 2);
  return Math.round(damagePerSecond * POWER_PER_DAMAGE + toughness * POWER_PER_LIFE);
}
