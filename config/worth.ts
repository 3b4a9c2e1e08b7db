/** What goods are worth, in diamonds. Prices and rewards of all features follow from this. */
import type { Rewards } from '#game/data/records';
import { heroRows } from './heroes';
import { roundOff } from './numbers';

const IDLE_HOUR = 15;
/** The worth of a hero's card by quality, from 1. */
const CARDS = [20, 50, 200, 1000, 1500];
const ARTIFACTS = [40, 150, 600, 3000];
export const FRAGMENTS_PER_CARD = 50;

const GOODS: Record<string, number> = {
  diamond: 1,
  soulStone3: 4,
  prop1: 1000,
  epicScroll: 60,
  legendScroll: 200,
  jewel: 200,
  substitutionStone: 100,
  blue: 1,
  purple: 3,
  yellow: 8,
  super1: 20,
  super2: 20,
  super3: 20,
  super4: 20,
  dust1: 2,
  dust2: 10,
  arenaCoin: 1,
  abyss: 1,
  legionCoin: 1,
  valdorCurrency: 1,
  arenaTicket: 30,
  key1: 60,
  drug: 40,
  energy: 2,
  petEgg: 40,
  bread: 2,
  silver: 0.1,
  cast: 1,
  refresh: 20,
  speedReel: 20,
  crystal: 2,
  national1: 30,
  year_3: 30,
  christmas_7: 30,
  year_5: 5,
  christmas_4: 5,
  drumstick: 25,
  drawing: 20,
  hoe: 8,
  bit: 20,
  bomb: 20,
};
/** The workshop's best materials, which are worth the bread that they save. All others have the worth `MATERIAL`. */
const MATERIALS: Record<string, number> = { material4: 4, material5: 8 };
const MATERIAL = 1;

/** The vouchers for hours of idle income. Rewards use them, as a fixed amount of gold would soon be worth little. */
export const VOUCHER_HOURS = [2, 4, 6, 8, 12, 24] as const;
/** The diamonds for each further try or restock that is bought in a day. */
export const RETRY_PRICES = [50, 80, 120, 160, 200];
export const SHOP_DISCOUNTS = { plain: 1, special: 0.8, limited: 0.6 };
/** The worth that each ¥ of a pack buys. */
export const WORTH_PER_YUAN = { gems: 10, deal: 30, starter: 50, pass: 80 };

export const cardWorth = (quality: number) => CARDS[quality - 1];
export const artifactWorth = (quality: number) => ARTIFACTS[quality - 1];

/** The worth of the reward for the n-th floor, star, goal, achievement or rank step. */
export const firstClearWorth = (n: number) => (n % 5 === 0 ? 100 : 20);

/** The worth of one piece. Throws for goods that are not sold, for plain gold and experience, and for artifacts. */
export function worth(key: string): number {
  if (Object.hasOwn(GOODS, key)) return GOODS[key];
  if (/^material\d+$/.test(key)) return MATERIALS[key] ?? MATERIAL;
  const [, family, number] = /^(hang_gold|hang_exp|hero|fragment)_(\d+)$/.exec(key) ?? [];
  if (family?.startsWith('hang_')) return IDLE_HOUR * Number(number);
  const hero = heroRows.find(({ uuid }) => uuid === Number(number));
  if (!hero) throw new Error(`"${key}" has no fixed worth.`);
  return cardWorth(hero.quality) / (family === 'hero' ? 1 : FRAGMENTS_PER_CARD);
}

export function worthOf(goods: Rewards): number {
  return Object.entries(goods).reduce((sum, [key, count]) => sum + worth(key) * count, 0);
}

/** How many of the goods are worth this number of diamonds; at least one. */
export const countWorth = (key: string, diamonds: number) => Math.max(1, roundOff(diamonds / worth(key)));

export function shopPrice(goods: Rewards, coin = 'diamond', kind: keyof typeof SHOP_DISCOUNTS = 'plain'): number {
  return countWorth(coin, worthOf(goods) * SHOP_DISCOUNTS[kind]);
}
