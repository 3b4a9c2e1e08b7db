/** The client says who has won. The server doubts only what cannot have happened, so every bound here is wide. */
import { heroRows } from '#config/heroes';
import type { FightHero } from '#game/data/records';
import { isRecord } from '#game/data/shapes';
import type { AttributeKey } from '#game/data/tables';
import { powerOf } from './troops';

/** No fight is won sooner than this: the heroes' entrance alone takes 650 ms at double speed. */
const SHORTEST_SECONDS = 0.5;
const FASTEST_SPEED = 2;
/**
 * The least power with which a troop may win, as a share of the enemy's and by the number of enemies: a single one can
 * be kept from ever attacking.
 */
const weakestWinner = (enemies: number) => 0.025 * Math.min(enemies, 5);
/** How many times its plain damage a troop may deal with skills, critical hits, its pet and its lead in levels. */
const MOST_DAMAGE = 12;
/** How many times its plain attack a hero may have under buffs. */
const MOST_ATTACK = 20;
/**
 * The share of the enemy's life that the log has to explain. The rest may be lost without a record, for instance when
 * the maximum is reduced.
 */
const LEAST_LOGGED = 0.1;
/** These heroes drain their own life with a skill, and the client does not log that. */
const HALF_LOGGED_HEROES = [209, 2090];
/** A record of this type holds healing; the others hold damage. */
const STOLEN = 3;

export interface Claim {
  /** All heroes that began the fight. */
  troop: FightHero[];
  /** Real seconds since the start. */
  seconds: number;
  /** The posted log. */
  check?: string;
}

export interface Opposition {
  enemies: FightHero[];
  /** The share of their life that had to go: below 1 where wounds carry over, or not every round had to be won. */
  lifeLeft?: number;
  /** How many times stronger the mode's own bonuses can make the troop. */
  edge?: number;
  /** Set by the mode for which the client posts no log. */
  isUnlogged?: boolean;
}

interface Hit {
  type?: unknown;
  attack?: unknown;
  reduceHp?: unknown;
  heroId?: unknown;
}

export function couldHaveWon({ troop, seconds, check }: Claim, opposition: Opposition): boolean {
  const { enemies, lifeLeft = 1, edge = 1, isUnlogged } = opposition;
  if (troop.length === 0 || enemies.length === 0) return false;
  if (powerOf(troop) * edge < powerOf(enemies) * lifeLeft * weakestWinner(enemies.length)) return false;

  const quickest = (lifeOf(enemies) * lifeLeft) / (mostDamageASecond(troop) * edge * FASTEST_SPEED);
  if (seconds < Math.max(SHORTEST_SECONDS, quickest)) return false;
  if (isUnlogged) return true;

  const hits = hitsOf(check);
  if (!hits?.every((hit) => isPossible(hit, troop, enemies, edge))) return false;
  const damage = sum(hits, ({ type, reduceHp }) => (type !== STOLEN && typeof reduceHp === 'number' ? reduceHp : 0));
  const logged = enemies.filter(({ uuid }) => !HALF_LOGGED_HEROES.includes(uuid));
  return damage >= lifeOf(logged) * lifeLeft * LEAST_LOGGED;
}

export const mostDamageASecond = (troop: FightHero[]) =>
  MOST_DAMAGE * sum(troop, (hero) => attackOf(hero) / attribute(hero, 'attackSpeed'));

/** Hits may come from pets, summoned creatures and the enemies themselves, but from no hero who was not there. */
function isPossible({ heroId, attack }: Hit, troop: FightHero[], enemies: FightHero[], edge: number): boolean {
  const strikers = [...troop, ...enemies].filter(({ uuid }) => uuid === heroId);
  if (strikers.length === 0) return !heroRows.some(({ uuid }) => uuid === heroId);
  // Some skills lend a hero the attack of another unit.
  const strongest = Math.max(...troop.map(attackOf), ...enemies.map(attackOf));
  return typeof attack !== 'number' || attack <= strongest * edge * MOST_ATTACK;
}

/** Nothing unless the text is an object of lists of records. */
function hitsOf(check = ''): Hit[] | undefined {
  let log: unknown;
  try {
    log = JSON.parse(check);
  } catch {
    return undefined;
  }
  const lists = isRecord(log) ? Object.values(log) : [undefined];
  const hits: unknown[] = lists.flat();
  return lists.every(Array.isArray) && hits.every(isRecord) ? hits : undefined;
}

const sum = <T>(items: T[], valueIn: (item: T) => number) => items.reduce((total, item) => total + valueIn(item), 0);
const attribute = (hero: FightHero, key: AttributeKey) => hero.attrs.find(({ type }) => type === key)?.num ?? 0;
const attackOf = (hero: FightHero) => attribute(hero, 'physicsDamage') + attribute(hero, 'magicDamage');
const lifeOf = (heroes: FightHero[]) => sum(heroes, (hero) => attribute(hero, 'life'));
