/** The general shop: what its specials are drawn from, and what the coins of each mode buy. */
import type { CoinShopRow } from '#game/data/tables';
import { FIGURE_IDS, type Figure } from './figureIds';
import { FIRST_BOUGHT } from './firstTopUp';
import { heroRows } from './heroes';
import type { TableShare } from './tableShare';
import { lastStageOf, UNLOCKS } from './unlocks';
import { RETRY_PRICES, shopPrice } from './worth';

/** The restocks of each tab, for videos and diamonds together. */
export const RESTOCKS_PER_DAY = 3;

export type Lot = [goods: string, count: number];

export interface SpecialSlot {
  /** The section that opens it. */
  after: readonly [chapter: number, section: number];
  pay: 'diamond' | 'gold';
  /** The slot offers one of these. */
  lots: Lot[];
}

const cards = (quality: number, count: number) =>
  heroRows
    .filter((hero) => hero.quality === quality && !FIRST_BOUGHT.includes(hero.uuid))
    .map(({ uuid }): Lot => [`hero_${uuid}`, count]);
const shards = (quality: number, count: number) =>
  cards(quality, count).map(([goods]): Lot => [goods.replace('hero', 'fragment'), count]);

const FROM_THE_START = [1, 1] as const;

// biome-ignore format: a table
export const SPECIAL_SLOTS: SpecialSlot[] = [
  { after: FROM_THE_START, pay: 'gold', lots: cards(1, 1) },
  { after: FROM_THE_START, pay: 'gold', lots: [['blue', 20], ['blue', 30]] },
  { after: FROM_THE_START, pay: 'diamond', lots: cards(2, 1) },
  { after: FROM_THE_START, pay: 'diamond', lots: [['legendScroll', 1], ['epicScroll', 1]] },
  { after: FROM_THE_START, pay: 'diamond', lots: [['hang_gold_2', 1], ['hang_exp_2', 1], ['hang_gold_4', 1], ['hang_exp_4', 1]] },
  { after: FROM_THE_START, pay: 'diamond', lots: cards(3, 1) },
  { after: [2, 5], pay: 'gold', lots: [['soulStone3', 10], ['purple', 10]] },
  { after: [2, 10], pay: 'diamond', lots: shards(4, 10) },
  { after: [3, 5], pay: 'gold', lots: [['dust1', 20], ['purple', 15]] },
  { after: [3, 10], pay: 'diamond', lots: [['jewel', 1], ['dust2', 10]] },
  { after: [4, 5], pay: 'diamond', lots: [['yellow', 10], ['hang_gold_8', 1], ['hang_exp_8', 1]] },
  { after: UNLOCKS.lastSpecialSlot.after, pay: 'diamond', lots: [['prop1', 1], ['legendScroll', 3]] },
];

/** Beyond +30 a piece of gear takes its class's own iron. The guild's boss pays it; the shop asks double for it. */
const CLASS_IRONS: Lot[] = [1, 2, 3, 4].map((heroType) => [`super${heroType}`, 1]);
const IRON_MARKUP = 2;

/** Each mode sells the shards of one of the rarest heroes, and one thing that the others don't. */
function coinShop(firstId: number, coin: string, star: Figure, ownLot: Lot): CoinShopRow[] {
  const fragment = `fragment_${FIGURE_IDS[star]}`;
  // biome-ignore format: a line for each shelf
  const lots: Lot[] = [
    [fragment, 5], [fragment, 10], ['prop1', 1], ['legendScroll', 1],
    ['blue', 50], ['purple', 20], ['yellow', 10], ownLot,
    ['dust1', 30], ['dust2', 10], ['hang_gold_4', 1], ['hang_exp_4', 1],
  ];
  return shelf(firstId, coin, lots);
}

function shelf(firstId: number, coin: string, lots: Lot[], markup = 1): CoinShopRow[] {
  return lots.map(([goodsType, goodsNum], i) => ({
    id: firstId + i,
    goodsType,
    goodsNum,
    getType: coin,
    price: markup * shopPrice({ [goodsType]: goodsNum }, coin),
  }));
}

export const tables: TableShare = {
  specialSales: SPECIAL_SLOTS.map(({ after }, i) => ({ id: i + 1, unlockingNum: lastStageOf(...after) })),
  arenaShops: coinShop(101, 'arenaCoin', 'cluck', ['arenaTicket', 2]),
  abyssShops: [...coinShop(201, 'abyss', 'morel', ['drug', 1]), ...shelf(213, 'abyss', CLASS_IRONS, IRON_MARKUP)],
  corpsHuntingShops: coinShop(301, 'legionCoin', 'bella', ['key1', 1]),
  pinnacleShops: coinShop(401, 'valdorCurrency', 'marina', ['jewel', 1]),
  // One row for each tab, from left to right.
  shopRefresh: [2, 3, 4, 5, 6].map((id) => ({ id, diamondConsume: RETRY_PRICES })),
};
