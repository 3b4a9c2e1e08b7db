/** Heroes and tables for tests and the benchmark. Not those of the game, so tuning it changes no recorded fight. */
import { SPECIEL_BOSS } from '#game/data/Const';
import type { FightHero } from '#game/data/records';
import { ATTRIBUTE_IDS, ATTRIBUTE_KEYS, type Attributes, type BulletRow, type HeroRow } from '#game/data/tables';
import { Battle, type BattleOptions } from './Battle';
import { type Camp, toSteps } from './constants';
import type { FightSide, FightSides, UnitData } from './contract';
import type { Dice } from './Dice';
import type { FightEvent } from './events';
import type { FightTables } from './tables';
import type { BaseHero } from './unit/BaseHero';
import { calculateHeroProp } from './unit/stats';

const NOTHING = Object.fromEntries(ATTRIBUTE_KEYS.map((key) => [key, 0])) as Attributes;
const MELEE = {
  physicsDamage: 100,
  life: 2400,
  movingSpeed: 120,
  repel: 60,
  attackSpeed: 2,
  critical: 0.1,
  criticalHurt: 0.5,
};
const RANGED = { ...MELEE, physicsDamage: 220, life: 1300, repel: 20, attackRange: 350, attackSpeed: 1.6 };
const MAGIC = { ...RANGED, physicsDamage: 0, magicDamage: 170, attackRange: 420, attackSpeed: 2.1 };

const row = (uuid: number, animation: string, fields: Partial<HeroRow>): HeroRow => ({
  ...NOTHING,
  uuid,
  animation,
  name: '',
  occupation: '',
  duty: '',
  quality: 1,
  heroType: Math.min(4, Math.floor(uuid / 100)),
  campsite: (uuid % 4) + 1,
  heroHeight: 150,
  nearAttackRange: 0,
  bulletType: 0,
  talentType: 0,
  hitEffect: 'hit',
  ...fields,
});

const bullet = (bulletType: number, bulletRes: string, fields: Partial<BulletRow> = {}): BulletRow => ({
  bulletType,
  bulletRes,
  bulletNum: 1,
  bulletTimeInterval: 0,
  bulletSpeed: 600,
  bulletRange: 600,
  bulletHurtRange: 0,
  penetrate: 1,
  bulletRepel: 0,
  ...fields,
});

export const [KNIGHT, VAMPIRE, THORN, ARCHER, GUNNER, PIERCER, BOMBER] = [101, 102, 103, 301, 302, 401, 402];
const HERO_IDS = [KNIGHT, VAMPIRE, THORN, ARCHER, GUNNER, PIERCER, BOMBER];
/** How a recorded fight names its units. */
export const NAMES: Record<number, string> = {
  [KNIGHT]: 'knight',
  [VAMPIRE]: 'vampire',
  [THORN]: 'thorn',
  [ARCHER]: 'archer',
  [GUNNER]: 'gunner',
  [PIERCER]: 'piercer',
  [BOMBER]: 'bomber',
  [SPECIEL_BOSS.BOSS1]: 'first boss',
  [SPECIEL_BOSS.BOSS2]: 'second boss',
  501: 'creep',
};

export const tables: FightTables = {
  constConfig: {
    countDown: 90,
    knockbackSpeed: 300,
    attackDecline: 0.5,
    remoteAttack: 120,
    petEnergyUnlock: 5,
    petEnergyAddition: 20,
  },
  skillCfg: [],
  buffCfg: [],
  debuffCfg: [],
  petConfig: [],
  petSkillsConfig: [],
  heroCfg: [
    row(KNIGHT, 'pail', MELEE),
    row(VAMPIRE, 'cluck', { ...MELEE, sucking: 0.1, nearAttackRange: 20, hitEffect: 'slash' }),
    row(THORN, 'stump', { ...MELEE, rebound: 0.1, physicsResist: 0.2, repelResist: 0.3, lifeRecovery: 0.005 }),
    row(ARCHER, 'twig', { ...RANGED, bulletType: 1 }),
    row(GUNNER, 'boom', { ...RANGED, physicsDamage: 110, bulletType: 2 }),
    row(PIERCER, 'brr', { ...MAGIC, bulletType: 3, hitEffect: 'ice-burst' }),
    row(BOMBER, 'cinder', { ...MAGIC, bulletType: 4, hitEffect: 'fire-burst' }),
    row(501, 'gloop', { ...MELEE, life: 500, movingSpeed: 70 }),
    row(502, 'puffcap', { ...MELEE, life: 500, movingSpeed: 70 }),
    row(503, 'wick', { ...RANGED, life: 500, bulletType: 4 }),
    row(SPECIEL_BOSS.BOSS1, 'pail', { ...MELEE, life: 5000, movingSpeed: 20, repelResist: 0.8 }),
    row(SPECIEL_BOSS.BOSS2, 'stump', { ...MELEE, life: 6000, movingSpeed: 0, repelResist: 1 }),
  ],
  bulletCfg: [
    bullet(1, 'arrow'),
    bullet(2, 'bullet', { bulletNum: 2, bulletTimeInterval: 0.1 }),
    bullet(3, 'ice-shard', { penetrate: 2 }),
    bullet(4, 'fireball', { bulletHurtRange: 100 }),
    bullet(5, 'fireball', { bulletRange: 900, bulletRepel: 40, penetrate: 3 }),
  ],
  levelSupressesConfig: [
    { gradeValue: 0, damageReducePre: 1, resistReducePre: 1, repelReducePre: 1 },
    { gradeValue: 1, damageReducePre: 0.9, resistReducePre: 0.9, repelReducePre: 0.9 },
    { gradeValue: 2, damageReducePre: 0.5, resistReducePre: 0.5, repelReducePre: 0.5 },
  ],
  campAddsConfig: [
    { campsiteType: 2, campsiteAttribute: 'critical', campsiteNum: 0.02 },
    { campsiteType: 3, campsiteAttribute: 'lifeLimit', campsiteNum: 0.03 },
  ],
  campBondagesConfig: [{ trammelsType: 2, trammelsAttribute: ['damagePre'], trammelsNum: [0.1] }],
};

export function hero(uuid: number, changes: Partial<Attributes> = {}): FightHero {
  const values = { ...NOTHING, ...tables.heroCfg.find((one) => one.uuid === uuid), ...changes };
  const attrs = ATTRIBUTE_KEYS.map((type) => ({ id: ATTRIBUTE_IDS[type], type, num: values[type] }));
  return { uuid, star: 1, power: 1000, attrs, equip: [], artifact: 0, artifactSkill: 0 };
}

export function side(members: (number | FightHero)[], fields: Partial<FightSide> = {}): FightSide {
  const heroes = members.map((member) => (typeof member === 'number' ? hero(member) : member));
  const troop = [0, 1, 2, 3, 4].map((slot) => heroes[slot]?.uuid ?? 0);
  return { heroes, troop, teamLevel: 1, pet: 0, petAdd: {}, petStatueLvl: 0, ...fields };
}

export const fiveAgainstFive = (): FightSides => ({
  mine: side([KNIGHT, VAMPIRE, ARCHER, GUNNER, BOMBER]),
  other: side([THORN, KNIGHT, ARCHER, PIERCER, BOMBER]),
});

/** One to five different heroes, each with stats of its own. */
export function randomSide(dice: Dice): FightSide {
  const left = [...HERO_IDS];
  const heroes = Array.from({ length: dice.between(1, 5) }, () => {
    const [uuid] = left.splice(dice.between(0, left.length - 1), 1);
    const life = dice.between(300, 3000);
    return hero(uuid, { life, repel: dice.between(0, 200), movingSpeed: dice.between(40, 220), critical: dice.next() });
  });
  return side(heroes, { teamLevel: dice.between(1, 4) });
}

/** A bare battle in which a test stands units where it wants them, without entrance and bonuses. */
export class Sandbox extends Battle {
  constructor(options: Partial<BattleOptions> = {}) {
    super({ tables, seed: 1, ...options });
  }

  stand(
    heroId: number,
    camp: Camp,
    x: number,
    changes: Partial<Attributes> = {},
    data: Partial<UnitData> = {},
  ): BaseHero {
    const prop = calculateHeroProp(hero(heroId, { critical: 0, ...changes }).attrs, 0);
    const direction = camp === 1 ? 1 : -1;
    const battleDataArr = camp === 2 ? [] : undefined;
    const unit = this.addUnit({ heroId, camp, direction, prop, lvl: 1, heroPos: { x, y: 0 }, battleDataArr, ...data });
    if (!unit) throw new Error(`No hero ${heroId} among the fixtures`);
    unit.setResultData([]);
    return unit;
  }

  run(seconds: number): void {
    for (let step = toSteps(seconds); step > 0; step--) this.step();
  }

  /** A list that fills with the time of each event of one kind from now on. */
  timesOf(type: FightEvent['type']): number[] {
    const times: number[] = [];
    this.listen((event) => event.type === type && times.push(Number(this.seconds.toFixed(2))));
    return times;
  }
}
