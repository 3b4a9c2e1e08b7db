/** A unit's stats: the record it is made from, and the layer that is built from that record. */

/** Attributes that keep their name as stats. */
const PLAIN_STATS = [
  'physicsDamage',
  'magicDamage',
  'repelResist',
  'attackRange',
  'attackSpeed',
  'physicsResist',
  'magicResist',
  'repelEffectPre',
  'critical',
  'criticalHurt',
  'physicsPenetration',
  'magicPenetration',
  'criticalResist',
  'hurtResist',
  'cureEffect',
  'skillEffect',
  'lifeRecovery',
  'heal',
  'sucking',
  'rebound',
  'toughness',
] as const;
type PlainStats = Record<(typeof PLAIN_STATS)[number], number>;

export interface HeroProp extends PlainStats {
  life: number;
  moveSpeed: number;
  repel: number;
  finalHurt: number;
  reduceHurt: number;
  /** The share cut from all healing of the unit. */
  reduceFLR: number;
  power: number;
  /** Health carried over from an earlier fight; 0 counts as not given. */
  remainHp?: number;
}

/** In seconds. A wind-up takes the attack speed less this time, but at least this time. */
const HERO_ATTACK_LESS_TIME = 0.7;
const ON_HOOK_READY = 0.5;

/** A missing attribute counts as 0. */
export function calculateHeroProp(
  attrs: readonly { type: string; num: number }[],
  power: number,
  reduceFLR = 0,
): HeroProp {
  const read = (type: string) => attrs.find((attr) => attr.type === type)?.num || 0;
  return {
    ...(Object.fromEntries(PLAIN_STATS.map((type) => [type, read(type)])) as PlainStats),
    life: read('life'),
    moveSpeed: read('movingSpeed'),
    repel: read('repel'),
    finalHurt: read('finalHurt'),
    reduceHurt: read('reduceHurt'),
    reduceFLR,
    power,
  };
}

/**
 * Names ending in F work as factors. The object is written out, since it is copied whenever a buff comes or goes, and
 * only a plain literal is copied fast.
 */
export function baseStats(prop: HeroProp, { isOnHook, knockbackSpeed }: { isOnHook: boolean; knockbackSpeed: number }) {
  return {
    physicsDamage: prop.physicsDamage,
    magicDamage: prop.magicDamage,
    repelResist: prop.repelResist,
    attackRange: prop.attackRange,
    attackSpeed: prop.attackSpeed,
    physicsResist: prop.physicsResist,
    magicResist: prop.magicResist,
    repelEffectPre: prop.repelEffectPre,
    critical: prop.critical,
    criticalHurt: prop.criticalHurt,
    physicsPenetration: prop.physicsPenetration,
    magicPenetration: prop.magicPenetration,
    criticalResist: prop.criticalResist,
    hurtResist: prop.hurtResist,
    cureEffect: prop.cureEffect,
    skillEffect: prop.skillEffect,
    heal: prop.heal,
    sucking: prop.sucking,
    rebound: prop.rebound,
    toughness: prop.toughness,
    heroTotalHp: prop.life,
    moveSpeed: prop.moveSpeed,
    repelNum: prop.repel,
    repelSpeed: knockbackSpeed,
    lifeRecovery: prop.lifeRecovery * (1 + prop.cureEffect),
    ready: isOnHook ? ON_HOOK_READY : Math.max(prop.attackSpeed - HERO_ATTACK_LESS_TIME, HERO_ATTACK_LESS_TIME),
    /** The share of extra damage that the unit takes. */
    additionalHurt: 0,
    damageF: prop.finalHurt,
    reduceDamegeF: prop.reduceHurt,
    RecoveryF: Math.max(0, 1 - prop.reduceFLR),
    physicsResistF: 1,
    magicResistF: 1,
    physicsPenetrationF: 1,
    magicPenetrationF: 1,
    attackSpeedF: 1,
    moveSpeedF: 1,
    criticalF: 1,
    attackRangeF: 1,
    repelResistF: 1,
    repelEffectPreF: 1,
    reboundF: 1,
    toughnessF: 1,
  };
}

export type Stats = ReturnType<typeof baseStats>;

export const attackValue = ({ physicsDamage, magicDamage }: Stats) => physicsDamage || magicDamage;
