/**
 * The computer players. All of them are made from one seed and never saved. Their progress never changes, so that
 * everybody finds equals.
 */
import { NEWEST_ZONE } from '#config/accounts';
import { enemiesWith } from '#config/enemies';
import { equipmentOf } from '#config/equipment';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { LAST_DISTANCE, par, parEquipment, parLevel } from '#config/par';
import { EQUIPMENT_UPGRADES } from '#config/skills/skillRows';
import type { FightHero, HeroEquip, Side } from '#game/data/records';
import { HeroClass } from '#game/data/tables';
import { sideOf } from '#game/rules/enemySide';
import { SlotStatus, wornSlot } from '#game/rules/equipment';
import { bareAttributes } from '#game/rules/heroRecord';
import { between, diceOf, pick, type Random, shuffled } from '../core/dice';
import { LATIN_NAMES } from './names';

const WORLD_SEED = 'valdor';
const COUNT = 300;
/** The client shows no details of a uid below 1. */
const UID_BASE = 1000;
const NEAREST_DISTANCE = 8;
const TEAMS = 3;
/** Power as a share of `par`. */
const POWER = { least: 0.85, most: 1.1 };

const NAMES = shuffled(diceOf(WORLD_SEED), LATIN_NAMES);

export interface Rival {
  uid: number;
  name: string;
  headImg: number;
  /** The computer player's progress in the campaign, as in `par`. */
  d: number;
  level: number;
  /** The power of its first team, apart from rounding. */
  power: number;
  /** How active the computer player is, from 0 to 1. It spreads the scores of rivals of equal progress. */
  zeal: number;
}

/** All computer players, the weakest first. */
export const RIVALS: readonly Rival[] = Array.from({ length: COUNT }, (_, index) => {
  const uid = UID_BASE + index + 1;
  const dice = diceOf(WORLD_SEED, uid);
  const d = Math.round(NEAREST_DISTANCE + (LAST_DISTANCE - NEAREST_DISTANCE) * ((index + 1) / COUNT) ** 2);
  const power = Math.round(par(d) * between(dice, POWER.least, POWER.most));
  return { uid, name: NAMES[index], headImg: pick(dice, heroRows).uuid, d, level: parLevel(d), power, zeal: dice() };
});

export const rivalOf = (uid: number): Rival | undefined => RIVALS[uid - UID_BASE - 1];

/** The oldest zones are the fullest. */
export const zoneOf = ({ zeal }: Rival) => 1 + Math.floor(zeal ** 3 * NEWEST_ZONE);

/** The same numbers for the same rival and subject, such as its teams or its score in a round. */
export const rivalDice = ({ uid }: Rival, ...subject: (string | number)[]): Random =>
  diceOf(WORLD_SEED, uid, ...subject);

/** The computer players whose power lies between these shares of `power`, or the nearest if there are too few. */
export function rivalsNear(power: number, count: number, least = 0.8, most = 1.1): Rival[] {
  const within = RIVALS.filter((rival) => rival.power >= least * power && rival.power <= most * power);
  const gap = (rival: Rival) => Math.abs(Math.log(rival.power / power));
  return within.length >= count ? within : RIVALS.toSorted((a, b) => gap(a) - gap(b)).slice(0, count);
}

const knownTeams = new Map<number, Side[]>();

/** Three teams of five with no hero in two; the first is its main troop. They are shared: change a copy. */
export function teamsOf(rival: Rival): readonly Side[] {
  const teams = knownTeams.get(rival.uid) ?? makeTeams(rival);
  knownTeams.set(rival.uid, teams);
  return teams;
}

function makeTeams(rival: Rival): Side[] {
  const dice = rivalDice(rival, 'teams');
  const heroes = shuffled(dice, heroRows);
  const fighters = heroes.filter(({ heroType }) => heroType === HeroClass.Fighter).slice(0, TEAMS);
  const others = heroes.filter((hero) => !fighters.includes(hero));
  return fighters.map((fighter, team) => {
    const units = [fighter, ...others.slice(4 * team, 4 * team + 4)].map(({ uuid }) => uuid);
    const power = team === 0 ? rival.power : between(dice, POWER.least * par(rival.d), rival.power);
    const heroes = enemiesWith(units, power, rival.d).map((hero) => ({ ...hero, equip: gearOf(hero, rival) }));
    return sideOf(heroes, rival.level);
  });
}

/** Equipment for show: the power already includes it, and it stays below the levels that raise a skill. */
function gearOf({ uuid, star }: FightHero, { d, level }: Rival): HeroEquip[] {
  const bare = bareAttributes(configFile, { uuid, star }, level);
  return equipmentOf(uuid).map((row, slot) => {
    const pos = slot + 1;
    if (level < row.equipUnlockCondition)
      return { ...wornSlot(row, pos, 0, bare), status: SlotStatus.Locked, power: 0 };
    const raisesSkill = EQUIPMENT_UPGRADES.find((upgrade) => upgrade.pos === pos)?.level ?? Number.POSITIVE_INFINITY;
    return wornSlot(row, pos, Math.min(parEquipment(d), raisesSkill - 1), bare);
  });
}
