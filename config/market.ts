/** The market's deals, gem packs and specials, and when each part of it opens. */
import type { Rewards } from '#game/data/records';
import {
  type ChoiceDealRow,
  type CommodityRow,
  type DealRow,
  type Gated,
  ShopType,
  UnlockKind,
} from '#game/data/tables';
import { commodity, PRICES, privilegePoints, productKey } from './commodities';
import { heroRows } from './heroes';
import { roundOff } from './numbers';
import type { TableShare } from './tableShare';
import { type UnlockName, unlockColumns } from './unlocks';
import { FRAGMENTS_PER_CARD, WORTH_PER_YUAN, worth, worthOf } from './worth';

interface Deal {
  /** The price in ¥; 0 makes it a present. */
  price: number;
  limit?: number;
  /** Unless this names diamonds, they are added until the pack is worth its price. */
  goods: Rewards;
  from?: UnlockName;
  /** The product's number, if another screen sells the same deal by this number. */
  product?: number;
}

interface Special extends Deal {
  /** What the pack holds of the hero that the player chooses: fragments of this worth, and whole cards. */
  fragments?: number;
  cards?: number;
}

const STARTER: Deal[] = [
  { price: 0, goods: { diamond: 60, hang_gold_2: 1 } },
  { price: 6, goods: { epicScroll: 2, hang_exp_4: 1 } },
  { price: 30, goods: { hero_302: 1, hang_gold_8: 1 } },
  { price: 68, limit: 2, goods: { legendScroll: 10, hang_exp_12: 2, hang_gold_12: 2 } },
  { price: 128, goods: { hero_206: 1, legendScroll: 15 } },
];

const DAILY: Deal[] = [
  { price: 0, goods: { diamond: 10 } },
  { price: 6, limit: 2, goods: { hang_gold_4: 1, hang_exp_4: 1 } },
  { price: 6, goods: { key1: 3, diamond: 60 }, from: 'trials', product: 10003 },
  { price: 30, limit: 2, goods: { legendScroll: 3 } },
  { price: 68, goods: { jewel: 6, dust1: 80 }, from: 'artifacts' },
  { price: 6, limit: 2, goods: { bread: 40, refresh: 2 }, from: 'workshop', product: 1212 },
];

const WEEKLY: Deal[] = [
  { price: 0, goods: { epicScroll: 1 } },
  { price: 30, limit: 3, goods: { blue: 300, purple: 100 } },
  { price: 68, limit: 3, goods: { hang_gold_24: 2, hang_exp_24: 2 } },
  { price: 128, limit: 2, goods: { prop1: 1, legendScroll: 8 } },
  { price: 328, goods: { jewel: 25, dust2: 150 }, from: 'artifacts' },
];

const MONTHLY: Deal[] = [
  { price: 68, limit: 3, goods: { soulStone3: 150, legendScroll: 4 } },
  { price: 328, limit: 2, goods: { prop1: 3, legendScroll: 18 } },
  { price: 648, goods: { prop1: 6, legendScroll: 35 } },
];

const SUMMONING: Deal[] = [
  { price: 6, limit: 3, goods: { epicScroll: 2 } },
  { price: 30, limit: 3, goods: { legendScroll: 4 } },
  { price: 68, limit: 5, goods: { legendScroll: 9 } },
  { price: 128, limit: 5, goods: { legendScroll: 18 } },
  { price: 328, limit: 10, goods: { legendScroll: 45 } },
];

/** The special offers, restocked daily. */
const SPECIALS: Special[] = [
  { price: 0, goods: { hang_exp_2: 1 } },
  { price: 6, goods: { diamond: 60 }, fragments: 120 },
  { price: 30, goods: { diamond: 100, legendScroll: 1 }, fragments: 600 },
  { price: 68, goods: { diamond: 380, legendScroll: 2 }, cards: 1 },
  { price: 128, goods: { diamond: 740, legendScroll: 3 }, cards: 2 },
];

/** Bundles of all paid specials up to the price `upTo`. Their texts name the discounts. */
const COLLECTIONS = [
  { price: 30, upTo: 30 },
  { price: 198, upTo: 128 },
];

/** What opens each page. The first three are open from the start, as plus signs and dialogs already lead to them. */
const OPENS: [ShopType, UnlockName?][] = [
  [ShopType.Starter],
  [ShopType.GemPacks],
  [ShopType.MonthCards],
  [ShopType.Daily, 'market'],
  [ShopType.Weekly, 'market'],
  [ShopType.GrowthFund, 'cycle'],
  [ShopType.TowerFund, 'cycle'],
  [ShopType.Pass, 'cycle'],
  [ShopType.Summoning, 'cycle'],
  [ShopType.Specials, 'cycle'],
];

const LEGENDARY = 4;
const CHOOSABLE = heroRows.filter(({ quality }) => quality >= LEGENDARY).map(({ uuid }) => uuid);
/** The `uuid` before the first option of each kind. */
const OPTIONS = { fragment: 0, hero: 50 };
const optionIds = (kind: keyof typeof OPTIONS) => CHOOSABLE.map((_, i) => OPTIONS[kind] + i + 1);

const commodities: CommodityRow[] = [];

/** Lists a product, and gives the `buyID` of its row. */
function sold(product: number, price: number, name: string) {
  commodities.push(commodity(product, price, name));
  return [productKey(product)];
}

function gate(name: UnlockName): Gated {
  const { unlockingCondition, unlockingNum } = unlockColumns(name);
  return { unlockCondition: unlockingCondition, unlockNum: unlockingNum };
}

/** The rows of the deals. Their products are numbered from `base` on. */
function dealRows(deals: Deal[], base: number, name: string, worthPerYuan = WORTH_PER_YUAN.deal): DealRow[] {
  return deals.map(({ price, limit = 1, goods, from, product }, index) => {
    const id = index + 1;
    const diamond = goods.diamond ?? roundOff(price * worthPerYuan - worthOf(goods));
    const all = price > 0 ? { ...goods, diamond, vipExp: privilegePoints(price) } : goods;
    return {
      id,
      sort: id,
      buyID: sold(product ?? base + id, price, name),
      limitNum: limit,
      rewardType: Object.keys(all),
      rewardNum: Object.values(all),
      ...(from ? gate(from) : { unlockCondition: UnlockKind.Open, unlockNum: 0 }),
    };
  });
}

function choiceRows(specials: Special[], base: number, name: string): ChoiceDealRow[] {
  return dealRows(specials, base, name).map((row, index) => {
    const { fragments = 0, cards = 0 } = specials[index];
    if (!fragments && !cards) return { ...row, choiceId: [], choiceNum: [] };
    if (!fragments) return { ...row, choiceId: optionIds('hero'), choiceNum: CHOOSABLE.map(() => cards) };
    const countOf = (hero: number) => Math.round(fragments / worth(`fragment_${hero}`)) + cards * FRAGMENTS_PER_CARD;
    return { ...row, choiceId: optionIds('fragment'), choiceNum: CHOOSABLE.map(countOf) };
  });
}

function collection({ price, upTo }: (typeof COLLECTIONS)[number]): Special {
  const parts = SPECIALS.filter((part) => part.price > 0 && part.price <= upTo);
  const total = (count: (part: Special) => number | undefined) =>
    parts.reduce((sum, part) => sum + (count(part) ?? 0), 0);
  const keys = parts.flatMap(({ goods }) => Object.keys(goods));
  const goods = Object.fromEntries(keys.map((key) => [key, total((part) => part.goods[key])]));
  return { price, goods, fragments: total((part) => part.fragments), cards: total((part) => part.cards) };
}

export const tables: TableShare = {
  payOpenConditions: OPENS.map(([shopType, from]) => ({
    shopType,
    ...(from ? gate(from) : { unlockCondition: UnlockKind.TeamLevel, unlockNum: 1 }),
  })),
  newbieDeals1: dealRows(STARTER, 20000, 'SHOP_FUFEI4', WORTH_PER_YUAN.starter),
  dailyDeals: dealRows(DAILY, 20020, 'SHOP_FUFEI5'),
  weeklyDeals: dealRows(WEEKLY, 20040, 'SHOP_FUFEI6'),
  monthlyDeals: dealRows(MONTHLY, 20060, 'SHOP_FUFEI7'),
  heroRecruitmentDeals: dealRows(SUMMONING, 20080, 'SHOP_FUFEI8'),
  paySpecialOffers: choiceRows(SPECIALS, 20100, 'SHOP_SALE'),
  payValueCollections: choiceRows(COLLECTIONS.map(collection), 20120, 'HERO_BUFF_534'),
  buyDiamond: PRICES.map((price, i) => ({
    id: i + 1,
    buyID: sold(20141 + i, price, 'SHOP_FUFEI9'),
    diamond: price * WORTH_PER_YUAN.gems,
  })),
  payGoodChoices: (['fragment', 'hero'] as const).flatMap((kind) =>
    optionIds(kind).map((uuid, i) => ({ uuid, rewardType: `${kind}_${CHOOSABLE[i]}` })),
  ),
  commodities,
};
