/** What each class brings at level 1, before quality and stars, and how a unit's row is made from it. */
import { ATTRIBUTE_KEYS, type Attributes, HeroClass, type HeroRow } from '#game/data/tables';
import { type Shot, shotFields } from './bullets';
import { FIGURE_IDS, type Figure } from './figureIds';

const COMMON: Partial<Attributes> = { movingSpeed: 120, critical: 0.05, criticalHurt: 0.5 };

const CLASSES: Record<HeroClass, Partial<Attributes>> = {
  [HeroClass.Fighter]: {
    physicsDamage: 100,
    life: 2200,
    attackSpeed: 1.2,
    repel: 60,
    repelResist: 0.1,
    physicsResist: 0.15,
    magicResist: 0.1,
  },
  [HeroClass.Support]: {
    magicDamage: 150,
    life: 1600,
    attackSpeed: 1.9,
    attackRange: 450,
    repel: 25,
    physicsResist: 0.1,
    magicResist: 0.15,
  },
  [HeroClass.Marksman]: {
    physicsDamage: 190,
    life: 1200,
    attackSpeed: 1.6,
    attackRange: 360,
    repel: 20,
    critical: 0.15,
    physicsResist: 0.05,
    magicResist: 0.05,
  },
  [HeroClass.Mage]: {
    magicDamage: 230,
    life: 1200,
    attackSpeed: 2.1,
    attackRange: 410,
    repel: 35,
    magicPenetration: 0.05,
    magicResist: 0.15,
  },
};

/** Stuns and the like hold a boss for only a tenth of their time, or he would hardly fight at all. */
export const BOSS_TOUGHNESS = 0.9;

/** The widest gap between a melee unit and its enemy at which it can strike. */
const MELEE_REACH = 20;
/** Shooters of one class differ in range by this, so that they don't stand on one spot. */
const RANGE_STEP = 8;
export interface Unit {
  heroType: HeroClass;
  quality: number;
  camp: number;
  /** Factors on the class's attack and life. */
  attack: number;
  life: number;
  /** Up to the brow, without any hat: damage numbers float close above it. */
  height: number;
  /** What a ranged unit shoots, or the effect of a melee blow. */
  shot?: Shot;
  hit?: string;
  talentType?: number;
  powerFactor?: number;
  /** Attributes that differ from the class's. */
  own?: Partial<Attributes>;
}

export function unitRow(figure: Figure, unit: Unit): HeroRow {
  const uuid = FIGURE_IDS[figure];
  const given = { ...COMMON, ...CLASSES[unit.heroType], ...unit.own };
  const attributes = Object.fromEntries(ATTRIBUTE_KEYS.map((key) => [key, given[key] ?? 0])) as Attributes;
  return {
    uuid,
    name: `HERO_${uuid}`,
    occupation: `COMMON_HERO_OCCU_${unit.heroType}`,
    duty: `COMMON_HERO_DUTY_${unit.heroType}`,
    quality: unit.quality,
    heroType: unit.heroType,
    campsite: unit.camp,
    animation: figure,
    heroHeight: unit.height,
    nearAttackRange: unit.shot ? 0 : MELEE_REACH,
    talentType: unit.talentType ?? 0,
    powerFactor: unit.powerFactor ?? 1,
    ...(unit.shot ? shotFields(unit.shot) : { bulletType: 0, hitEffect: unit.hit ?? 'hit' }),
    ...attributes,
    physicsDamage: Math.round(attributes.physicsDamage * unit.attack),
    magicDamage: Math.round(attributes.magicDamage * unit.attack),
    attackRange: unit.shot ? attributes.attackRange + RANGE_STEP * (uuid % 10) : 0,
    life: Math.round(attributes.life * unit.life),
  };
}
