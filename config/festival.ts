/** What both festivals have: sign-in, exchange, packs and the draw. Each row is made once for each of them. */
import type { FestivalTheme, Rewards } from '#game/data/records';
import { type FestivalDrawRow, PrizeDisplay } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { artifactGoods, artifacts } from './artifacts';
import { commodity, productKey } from './commodities';
import { heroRows } from './heroes';
import { upTo } from './numbers';
import type { TableShare } from './tableShare';
import { countWorth, shopPrice, WORTH_PER_YUAN, worthOf } from './worth';

/**
 * What a draw costs, what the exchange takes, and what the packs hold besides tickets and diamonds. The island's packs
 * are sold longer than its board is open, so there are no drumsticks in them.
 */
export const FESTIVAL_GOODS = {
  island: { ticket: 'year_3', token: 'year_5', extra: 'year_5', firstProduct: 20900 },
  snow: { ticket: 'christmas_7', token: 'christmas_4', extra: 'hoe', firstProduct: 20910 },
} satisfies Record<FestivalTheme, object>;

/** The text keys of the packs, and of the buttons that draw once or ten times. */
const TEXTS = {
  island: {
    packs: ['CJ_HD44', 'CJ_HD45', 'CJ_HD46', 'CJ_HD47', 'CJ_HD48', 'CJ_HD49'],
    draws: { 1: 'CJ_HD67', 10: 'CJ_HD68' },
  },
  snow: {
    packs: ['christma_1', 'christma_2', 'christma_3', 'christma_4', 'christma_5', 'christma_6'],
    draws: { 1: 'christma_29', 10: 'christma_30' },
  },
};
const FIRST_PRIZE_TEXT = 7;

export const THEMES: FestivalTheme[] = ['island', 'snow'];

const SIGN_DAYS = 10;
const TICKETS_A_DAY = 2;
const SMALL_PRESENTS: Rewards[] = [{ diamond: 20 }, { hang_gold_2: 1 }, { blue: 30 }, { hang_exp_2: 1 }];
const SPECIAL_DAYS: Record<number, Rewards | undefined> = { 5: { epicScroll: 1 }, 10: { legendScroll: 1 } };

/** Some trades also cost diamonds. Their price in tokens is lower by what those are worth. */
const TRADES: { goods: Rewards; limit: number; diamond?: number }[] = [
  { goods: { legendScroll: 1 }, limit: 2 },
  { goods: { jewel: 1 }, limit: 2 },
  { goods: { prop1: 1 }, limit: 1, diamond: 400 },
  { goods: { soulStone3: 50 }, limit: 2 },
  { goods: { substitutionStone: 1 }, limit: 3, diamond: 40 },
  { goods: { yellow: 25 }, limit: 2 },
  { goods: { dust2: 12 }, limit: 2 },
  { goods: { hang_gold_8: 1 }, limit: 5 },
];

const PACKS = [
  { price: 0, limit: 1 },
  { price: 6, limit: 3 },
  { price: 30, limit: 2 },
  { price: 68, limit: 2 },
  { price: 128, limit: 2 },
  { price: 328, limit: 1 },
];

export const GRAND_PRIZE_WITHIN = 50;
const { Grand, Small, Ordinary } = PrizeDisplay;
const firstOf = <Row extends { quality: number }>(rows: Row[], quality: number) =>
  rows.filter((row) => row.quality === quality)[0];

/** What a draw can bring, with the chances in percent. */
export const PRIZES = [
  { goods: 'prop1', count: 1, chance: 0.2, display: Grand, limit: 1 },
  { goods: artifactGoods(firstOf(artifacts, 3)), count: 1, chance: 0.3, display: Grand, limit: 2 },
  { goods: `hero_${firstOf(heroRows, 3).uuid}`, count: 1, chance: 1, display: Small },
  { goods: 'legendScroll', count: 1, chance: 1.5, display: Small },
  { goods: 'diamond', count: 100, chance: 2, display: Small },
  { goods: 'epicScroll', count: 1, chance: 5, display: Small },
  { goods: 'soulStone3', count: 4, chance: 20, display: Ordinary },
  { goods: 'purple', count: 5, chance: 20, display: Ordinary },
  { goods: 'dust1', count: 6, chance: 20, display: Ordinary },
  { goods: 'yellow', count: 2, chance: 30, display: Ordinary },
].map((prize, index) => ({ id: index + 1, ...prize }));

const snowDraws = PRIZES.map(
  ({ id, goods, count, chance, display, limit = 0 }): FestivalDrawRow => ({
    id,
    rewardType: goods,
    rewardNum: count,
    display,
    limitTime: limit,
    describe: `christma_${FIRST_PRIZE_TEXT + id - 1}`,
    icon: goods,
    icon1: `${chance.toFixed(2)}%`,
  }),
);

const signsOf = (theme: FestivalTheme) =>
  upTo(SIGN_DAYS).map((day) => {
    const present = SPECIAL_DAYS[day] ?? SMALL_PRESENTS[(day - 1) % SMALL_PRESENTS.length];
    const goods = { [FESTIVAL_GOODS[theme].ticket]: TICKETS_A_DAY, ...present };
    return { theme, day, special: Number(day in SPECIAL_DAYS), ...rewardColumns(goods) };
  });

const tradesOf = (theme: FestivalTheme) =>
  TRADES.map(({ goods, limit, diamond }, index) => {
    const { token } = FESTIVAL_GOODS[theme];
    const price = diamond
      ? { [token]: countWorth(token, worthOf(goods) * 0.8 - diamond), diamond }
      : { [token]: shopPrice(goods, token) };
    const [useHat, exchange] = [Object.keys(price), Object.values(price)];
    return { theme, id: index + 1, useHat, exchange, limit, ...rewardColumns(goods) };
  });

function packsOf(theme: FestivalTheme) {
  const { ticket, extra, firstProduct } = FESTIVAL_GOODS[theme];
  return PACKS.map(({ price, limit }, index) => {
    const [product, describe] = [firstProduct + index, TEXTS[theme].packs[index]];
    const third = (price * WORTH_PER_YUAN.deal) / 3;
    const goods = price
      ? { [ticket]: countWorth(ticket, third * 1.5), diamond: third, [extra]: countWorth(extra, third / 2) }
      : { [ticket]: 1, [extra]: countWorth(extra, 30) };
    const row = { theme, id: index + 1, limitNum: limit, describe, buyID: [productKey(product)] };
    return { row: { ...row, ...rewardColumns(goods) }, commodity: commodity(product, price, describe) };
  });
}

const costsOf = (theme: FestivalTheme) =>
  ([1, 10] as const).map((draws) => ({ theme, deerFeedNum: draws, describe: TEXTS[theme].draws[draws] }));

const packs = THEMES.flatMap(packsOf);

export const tables: TableShare = {
  snowSigns: THEMES.flatMap(signsOf),
  snowExchanges: THEMES.flatMap(tradesOf),
  snowSales: packs.map(({ row }) => row),
  snowDraws,
  snowDrawCosts: THEMES.flatMap(costsOf),
  commodities: packs.map((pack) => pack.commodity),
  constConfig: { christmasRaffle: GRAND_PRIZE_WITHIN },
};
