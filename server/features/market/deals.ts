/** Deals that are limited for each period, the specials with a chosen hero, and gem packs. */
import { configFile } from '#config/index';
import type { CountById } from '#game/data/records';
import { type ChoiceDealRow, type DealRow, type GemPackRow, ShopType } from '#game/data/tables';
import { dayOf, runOf, secondsToNextDay, secondsToNextWeek, secondsUntil, weekOf } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import type { Product, Sale } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { goodsOf, sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { lightRecords } from '../../player/records';
import { SOLD_OUT } from '../../player/refusals';
import { requireOpen } from './gates';

/** The groups of deals, by the names of their counts in the record. Monthly deals open with the weekly ones. */
const SHELVES = {
  nd1: { type: ShopType.Starter, rows: configFile.newbieDeals1 },
  dd: { type: ShopType.Daily, rows: configFile.dailyDeals },
  wd: { type: ShopType.Weekly, rows: configFile.weeklyDeals },
  md: { type: ShopType.Weekly, rows: configFile.monthlyDeals },
  hr: { type: ShopType.Summoning, rows: configFile.heroRecruitmentDeals },
  spo: { type: ShopType.Specials, rows: configFile.paySpecialOffers },
  vcn: { type: ShopType.Specials, rows: configFile.payValueCollections },
};
type Shelf = keyof typeof SHELVES;

const monthOf = (time: number) => runOf('month', time).number;
/** For each group of deals that is restocked: the number of the day, week or month that a time lies in. */
const PERIODS: { [Name in Shelf]?: (time: number) => number } = {
  dd: dayOf,
  spo: dayOf,
  vcn: dayOf,
  wd: weekOf,
  md: monthOf,
};

declare module '../../player/Player' {
  interface FeatureState {
    /** Purchases by row id; `d` has those of gem packs. `month` is the number of the month that `md` counts. */
    deals: Record<Shelf | 'd', CountById> & { month: number };
    /** The purchases of each group's previous period. */
    earlierDeals: { [Name in Shelf]?: CountById };
  }
}

const FIRST_PURCHASE_FACTOR = 2;

/** A purchase counts in the period of its order, also when it is delivered in a later one. */
function countsFor(shelf: Shelf, { player, now, orderedAt }: Sale): CountById {
  const periodOf = PERIODS[shelf];
  const isLate = periodOf && periodOf(orderedAt) < periodOf(now);
  return (isLate && player.earlierDeals[shelf]) || player.deals[shelf];
}

function restock(player: Player, shelf: Shelf) {
  player.earlierDeals[shelf] = player.deals[shelf];
  player.deals[shelf] = {};
}

function deal(shelf: Shelf, row: DealRow | ChoiceDealRow): Product {
  return {
    key: row.buyID[0],
    check(sale) {
      requireOpen(sale.player, SHELVES[shelf].type, row);
      if ((countsFor(shelf, sale)[row.id] ?? 0) >= row.limitNum) refuse(SOLD_OUT);
      chosenGoods(row, sale.cid);
    },
    deliver(sale) {
      countPurchase(countsFor(shelf, sale), row);
      return sumOf(chosenGoods(row, sale.cid), goodsOf(row.rewardType, row.rewardNum));
    },
  };
}

/** A row without options ignores what the client sends. */
function chosenGoods(row: DealRow | ChoiceDealRow, [uuid]: number[]) {
  if (!('choiceId' in row) || row.choiceId.length === 0) return {};
  const count = row.choiceNum[row.choiceId.indexOf(uuid)];
  const option = configFile.payGoodChoices.find((one) => one.uuid === uuid);
  return option && count ? { [option.rewardType]: count } : refuse('This offer has no such choice.');
}

function gemPack(row: GemPackRow): Product {
  return {
    key: row.buyID[0],
    check: ({ player }) => requireOpen(player, ShopType.GemPacks),
    deliver({ player }) {
      const factor = player.deals.d[row.id] ? 1 : FIRST_PURCHASE_FACTOR;
      countPurchase(player.deals.d, row);
      return { diamond: row.diamond * factor, vipExp: row.diamond };
    },
  };
}

function countPurchase(counts: CountById, { id }: { id: number }) {
  counts[id] = (counts[id] ?? 0) + 1;
}

/** The client shows a special's dot and a gem pack's badge only where there is an entry. */
const withZeros = (rows: { id: number }[], counts: CountById) =>
  Object.fromEntries(rows.map(({ id }) => [id, counts[id] ?? 0]));

export const keeper: Keeper = {
  start: (now) => ({
    deals: { nd1: {}, dd: {}, wd: {}, md: {}, hr: {}, spo: {}, vcn: {}, d: {}, month: monthOf(now) },
    earlierDeals: {},
  }),
  seed({ deals }, _d, { name }) {
    if (name !== 'payer') return;
    for (const row of configFile.newbieDeals1.slice(0, 3)) countPurchase(deals.nd1, row);
    for (const row of configFile.buyDiamond.slice(0, 3)) countPurchase(deals.d, row);
  },
  newDay(player, now) {
    for (const shelf of ['dd', 'spo', 'vcn'] as const) restock(player, shelf);
    if (player.deals.month >= monthOf(now)) return;
    player.deals.month = monthOf(now);
    restock(player, 'md');
  },
  newWeek: (player) => restock(player, 'wd'),
  records: ({ deals }, now) => ({
    vip: {
      nd1: { hb: deals.nd1 },
      dd: { hb: deals.dd },
      wd: { hb: deals.wd },
      md: { hb: deals.md },
      hr: { hb: deals.hr },
      vcn: deals.vcn,
      spo: withZeros(SHELVES.spo.rows, deals.spo),
      d: withZeros(configFile.buyDiamond, deals.d),
      dailyValidTime: secondsToNextDay(now),
      sCountDown: secondsToNextDay(now),
      weeklyValidTime: secondsToNextWeek(now),
      monthlyValidTime: secondsUntil(runOf('month', now).endsAt, now),
    },
  }),
  products: [
    ...(Object.keys(SHELVES) as Shelf[]).flatMap((shelf) => SHELVES[shelf].rows.map((row) => deal(shelf, row))),
    ...configFile.buyDiamond.map(gemPack),
  ],
};

export const handlers: Feature = {
  vip_show_vip({ player, now, world }) {
    const { vip, vipDot } = lightRecords(player, now, world);
    return { vip, vipDot };
  },
};
