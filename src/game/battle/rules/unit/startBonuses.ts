/** What a unit gains during its entrance: from its side's pet, from the game mode, and from its side's factions. */
import { CAMP } from '../constants';
import { gainHealth, setHeroHp } from '../hits/health';
import type { FightTables } from '../tables';
import type { BaseHero } from './BaseHero';
import type { Stats } from './stats';

const FACTIONS = [1, 2, 3, 4];
const BOND_SIZES = [1, 2, 3, 4, 5];
const EVERYBODY = '10';
/** Target codes up to this one name a class; the next four name a quality. */
const CLASS_CODES = 4;

/** Sums by attribute key, in the order in which the keys first came. */
type Sums = Map<string, number>;
type Effect = (unit: BaseHero, value: number) => void;

const ADDED = [
  'critical',
  'criticalHurt',
  'physicsPenetration',
  'magicPenetration',
  'sucking',
  'toughness',
  'rebound',
  'heal',
  'repelEffectPre',
  'repelResist',
  'criticalResist',
  'hurtResist',
  'physicsResist',
  'magicResist',
  'cureEffect',
] as const;

const add =
  (stat: keyof Stats): Effect =>
  ({ base }, value) => {
    base[stat] += value;
  };

const grow =
  (...stats: (keyof Stats)[]): Effect =>
  ({ base }, value) => {
    for (const stat of stats) base[stat] *= 1 + value;
  };

const EFFECTS: Record<string, Effect | undefined> = {
  ...Object.fromEntries(ADDED.map((stat) => [stat, add(stat)])),
  physicsDamagePre: grow('physicsDamage'),
  magicDamagePre: grow('magicDamage'),
  damagePre: grow('physicsDamage', 'magicDamage'),
  movingSpeedPre: grow('moveSpeed'),
  attackRangePre: grow('attackRange'),
  attackSpeedPre: ({ base }, value) => {
    if (value > -1) base.ready /= 1 + value;
  },
  lifeRecovery: (unit, value) => add('lifeRecovery')(unit, value * (1 + unit.live.cureEffect)),
  hp: (unit, value) => gainHealth(unit, unit.heroTotalHp * value, unit),
  lifeLimit: (unit, value) => addLife(unit, unit.heroTotalHp * value),
};

export function takeStartBonuses(unit: BaseHero): void {
  const { allPersonList, modeBonuses, tables } = unit.battleController;
  takePetBonus(unit);
  const sums: Sums = new Map();
  for (const { target, attributes, nums } of unit.camp === CAMP.MINE ? modeBonuses : []) {
    if (isTarget(unit, target)) gather(sums, attributes, nums);
  }
  const factions = allPersonList.filter(({ camp }) => camp === unit.camp).map(({ heroInfo }) => heroInfo.campsite);
  for (const [key, value] of factionBonuses(factions, tables)) gather(sums, [key], [value]);
  for (const [key, value] of sums) EFFECTS[key]?.(unit, value);
  unit.buffController.updateBuffList();
}

/** What all heroes of a side gain: its factions' bonds, then a share for each hero. `factions` has one entry a hero. */
export function factionBonuses(factions: readonly number[], { campBondagesConfig, campAddsConfig }: FightTables): Sums {
  const sums: Sums = new Map();
  const count = (faction: number) => factions.filter((one) => one === faction).length;
  for (const size of BOND_SIZES) {
    const bond = campBondagesConfig.find((row) => row.trammelsType === size);
    const times = FACTIONS.filter((faction) => count(faction) === size).length;
    if (bond && times) gather(sums, bond.trammelsAttribute, bond.trammelsNum, times);
  }
  for (const faction of FACTIONS) {
    const row = campAddsConfig.find(({ campsiteType }) => campsiteType === faction);
    if (row && count(faction)) gather(sums, [row.campsiteAttribute], [row.campsiteNum], count(faction));
  }
  return sums;
}

function gather(sums: Sums, keys: readonly string[], values: readonly number[], times = 1): void {
  for (const [index, key] of keys.entries()) sums.set(key, (sums.get(key) ?? 0) + (values[index] ?? 0) * times);
}

function isTarget({ heroId, heroInfo }: BaseHero, code: string): boolean {
  if (code.includes('hero')) return Number(code.split('_')[1]) === heroId;
  const number = Number(code);
  if (number <= CLASS_CODES) return number > 0 && number === heroInfo.heroType;
  return code === EVERYBODY || (number <= 2 * CLASS_CODES && number - CLASS_CODES === heroInfo.quality);
}

function takePetBonus(unit: BaseHero): void {
  if (unit.petId <= 0) return;
  const { attack = 0, life = 0 } = unit.petAdd;
  if (unit.base.physicsDamage > 0) unit.base.physicsDamage += attack;
  if (unit.base.magicDamage > 0) unit.base.magicDamage += attack;
  addLife(unit, life);
}

function addLife(unit: BaseHero, amount: number): void {
  unit.base.heroTotalHp += amount;
  unit.live.heroTotalHp += amount;
  setHeroHp(unit, unit.heroHp + amount);
}
