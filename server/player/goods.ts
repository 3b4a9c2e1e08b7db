/** The two ways in which a player's goods change. */
import { configFile } from '#config/index';
import { replacePrefix } from '#game/data/goodsKey';
import type { Rewards } from '#game/data/records';
import { newHero } from '#game/rules/heroRecord';
import { refuse } from '../core/Refusal';
import type { Player } from './Player';

/** Heaps look different in a list of rewards and go into the same purse. */
const PURSE_OF: Record<string, string> = { goldDui: 'gold', diamondDui: 'diamond' };

const NOT_ENOUGH = {
  en: 'Not enough resources.',
  zh: '资源不足',
  tw: '資源不足',
  id: 'Sumber daya tidak cukup.',
};

export function countOf(player: Player, key: string): number {
  return Object.hasOwn(player.goods, key) ? player.goods[key] : 0;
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
    if (!configFile.goodTools.some((row) => row.type === goods)) throw new Error(`There are no goods "${key}".`);
    addTo(player.goods, goods, count);
    addTo(shown, key, count);
  }
  return shown;
}

/** Takes the price, or refuses the request when the player cannot pay all of it. */
export function charge(player: Player, price: Rewards) {
  for (const [key, count] of countsOf(price)) {
    if (countOf(player, baseKey(key)) < count) refuse(NOT_ENOUGH);
    addTo(player.goods, baseKey(key), -count);
  }
}

function grantHero(player: Player, uuid: number, copies: number): boolean {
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
  const plain = replacePrefix(key.split('+')[0]);
  return Object.hasOwn(PURSE_OF, plain) ? PURSE_OF[plain] : plain;
}

/** A negative price would pay the player, and a NaN would wipe a purse. */
function countsOf(goods: Rewards): [string, number][] {
  const entries = Object.entries(goods);
  const broken = entries.find(([, count]) => !Number.isSafeInteger(count) || count < 0);
  if (broken) throw new Error(`${broken[1]} is not a count of "${broken[0]}".`);
  return entries.filter(([, count]) => count > 0);
}

function addTo(goods: Rewards, key: string, count: number) {
  goods[key] = (goods[key] ?? 0) + count;
}
