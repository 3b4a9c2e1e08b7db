import type { TablesOf } from '../declared';

/** Each attribute's number in a hero's `attrs`. */
export const ATTRIBUTE_IDS = {
  physicsDamage: 1,
  physicsResist: 2,
  magicDamage: 3,
  magicResist: 4,
  life: 5,
  critical: 6,
  criticalHurt: 7,
  repel: 8,
  repelResist: 9,
  /** Seconds per attack. */
  attackSpeed: 10,
  repelEffectPre: 11,
  /** Above 0 for a ranged hero. */
  attackRange: 12,
  physicsPenetration: 13,
  magicPenetration: 14,
  criticalResist: 15,
  movingSpeed: 16,
  hurtResist: 17,
  cureEffect: 18,
  skillEffect: 19,
  lifeRecovery: 20,
  heal: 21,
  sucking: 22,
  rebound: 23,
  toughness: 24,
  finalHurt: 25,
  reduceHurt: 26,
} as const;

export type AttributeKey = keyof typeof ATTRIBUTE_IDS;
export type Attributes = Record<AttributeKey, number>;

export const ATTRIBUTE_KEYS = Object.keys(ATTRIBUTE_IDS) as AttributeKey[];

export enum AttributeFormat {
  Whole = 1,
  Percent = 2,
  Decimal = 3,
}

/** How an attribute, or a bonus such as "damagePre", is shown. */
export interface AttributeRow {
  addAttributes: string;
  /** Text key of its name. */
  describe: string;
  type: AttributeFormat;
  order: number;
  /** Text key of its help, or empty. */
  key: string;
}

const tables = {
  attributeCfg: { attrs: [] as AttributeRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
