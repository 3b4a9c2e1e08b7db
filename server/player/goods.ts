/** The two ways in which a player's goods change: `grant` and `charge`. */
import { configFile } from '#config/index';
import { replacePrefix } from '#game/data/goodsKey';
import type { Rewards } from '#game/data/records';
import { heroRow, newHero } from '#game/rules/heroRecord';
import { goodsKeepers } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { addDeed } from './deeds';
import type { Player } from './Player';

/**
 * Different names for the same goods: lists of rewards have another name for heaps of money, and tables spell the hoe
 * in two ways.
 */
const PURSE_OF: Record<string, string> = { goldDui: 'gold', diamondDui: 'diamond', heo: 'hoe' };

const NOT_ENOUGH = {
  en: 'Not enough resources.',
  zh: '资源不足',
  tw: '資源不足',
  id: 'Sumber daya tidak cukup.',
};

export function countOf(player: Player, key: string): number {
  const own = goodsKeeperOf(key);
  if (own) return own.count(player, key);
  const count: unknown = player.goods[key];
  // A key from a form may be the name of a method that every object has.
  return typeof count === 'number' ? count : 0;
}

/**
 * Gives the goods and returns them as the answer's `rewards`.
 * The first copy of a hero ("hero_<id>") is the hero and is shown as new; each further one is a card of it.
 */
export function grant(player: Player, rewards: Rewards): Rewards {
  const shown: Rewards = {};
  for (const [key, count] of countsOf(rewards)) {
    const goods = baseKey(key);
    const heroId = /^hero_(\d+)$/.exec(goods)?.[1];
    if (heroId) {
      const isNew = grantHero(player, Number(heroId), count);
      addTo(shown, `${isNew ? 'heroNew' : 'hero'}_${heroId}`, count);
      continue;
    }
    const own = goodsKeeperOf(goods);
    if (own) {
      const given = own.add(player, goods, count) ?? { [key]: count };
      for (const [givenKey, givenCount] of Object.entries(given)) addTo(shown, givenKey, givenCount);
      continue;
    }
    if (!configFile.goodTools.some((row) => row.type === goods)) throw new Error(`There are no goods "${key}".`);
    addTo(player.goods, goods, count);
    addTo(shown, key, count);
  }
  return shown;
}

/** Takes the price, or refuses the request when the player cannot pay all of it. */
export function charge(player: Player, price: Rewards) {
  for (const [key, count] of countsOf(price)) {
    const goods = baseKey(key);
    if (countOf(player, goods) < count) refuse(NOT_ENOUGH);
    takeAway(player, goods, count);
  }
}

/** Takes away goods that lapse, without counting them as a price. The caller knows that the player has them. */
export function takeAway(player: Player, key: string, count: number) {
  if (count === 0) return;
  const own = goodsKeeperOf(key);
  if (own) own.add(player, key, -count);
  else addTo(player.goods, key, -count);
}

export function canPay(player: Player, price: Rewards): boolean {
  return countsOf(price).every(([key, count]) => countOf(player, baseKey(key)) >= count);
}

/** Combines a row's list of keys with its list of numbers. */
export function goodsOf(keys: string[], counts: number[]): Rewards {
  return sumOf(...keys.map((key, index) => ({ [key]: counts[index] })));
}

/** Adds up several rewards or prices. */
export function sumOf(...lists: Rewards[]): Rewards {
  const sum: Rewards = {};
  for (const [key, count] of lists.flatMap((list) => Object.entries(list))) addTo(sum, key, count);
  return sum;
}

export function times(goods: Rewards, factor: number): Rewards {
  return Object.fromEntries(Object.entries(goods).map(([key, count]) => [key, count * factor]));
}

const goodsKeeperOf = (key: string) => goodsKeepers().find(({ keys }) => keys.test(key));

function grantHero(player: Player, uuid: number, copies: number): boolean {
  addDeed(player, 'heroGained', copies, heroRow(configFile, uuid).quality);
  const owned = player.heroes.find((hero) => hero.uuid === uuid);
  if (owned) {
    owned.card += copies;
    return false;
  }
  player.heroes.push({ ...newHero(configFile, uuid), card: copies - 1 });
  player.unseenHeroes.push(uuid);
  player.collectionIsNew = true;
  return true;
}

function baseKey(key: string): string {
  const plain = replacePrefix(key);
  return Object.hasOwn(PURSE_OF, plain) ? PURSE_OF[plain] : plain;
}

/** A negative price would pay the player, and a NaN would wipe a purse. */
function countsOf(goods: Rewards): [string, number][] {
  const entries = Object.entries(goods);
  const broken = entries.find(([, count]) => !Number.isInteger(count) || count < 0);
  if (broken) throw new Error(`${broken[1]} is not a count of "${broken[0]}".`);
  return entries.filter(([, count]) => count > 0);
}

function addTo(goods: Rewards, key: string, count: number) {
  goods[key] = (goods[key] ?? 0) + count;
}
