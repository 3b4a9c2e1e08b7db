/** The workshop's trade: bread, orders, the storeroom, both shops and the privilege card. */
import type { Rewards } from '#game/data/records';
import {
  type SmithyCardRow,
  SmithyOrderKind,
  type SmithyOrderRow,
  type SmithyShopRow,
  type StoreroomRow,
  WareKind,
} from '#game/data/tables';
import { commodity } from './commodities';
import { roundOff, upTo } from './numbers';
import { displayOf, MATERIALS } from './smithyTools';
import { commonWares, SHELF_KINDS } from './smithyWares';
import type { TableShare } from './tableShare';
import { shopPrice } from './worth';

export const SMITHY = {
  workshopBreadNum: 100,
  automaticMake: 8,
  forgingVip: 40,
  speedReelTime: 1800,
  workshopAccelerateTime: 1800,
  workshopAccelerateDiamonds: 20,
  toolReformA: 20,
  toolReformB: 20,
  workshopShopUnlock: 2,
  workshopRefreshSpend: 20,
};
export const SECONDS_PER_BREAD = 900;
/** What a player finds in the workshop when it opens, besides as much bread as it holds. */
export const WELCOME_GOODS: Rewards = { material2: 10, material4: 5, refresh: 2, speedReel: 2 };
/** Seconds between two time reductions. */
export const REDUCTION_COOLDOWN = 600;

export const ORDERS_A_DAY = 3;
/** The orders by star, from 1: how often one is drawn, how many wares it asks for, and the `cast` that it pays. */
export const ORDER_GRADES = [
  { odds: 30, count: 2, pay: 10 },
  { odds: 30, count: 3, pay: 15 },
  { odds: 22, count: 5, pay: 20 },
  { odds: 12, count: 7, pay: 30 },
  { odds: 6, count: 10, pay: 45 },
];

/** Orders ask for any wares of a kind, or for one that every workshop forges often. Both take about as many forges. */
export const orders: SmithyOrderRow[] = [
  ...ORDER_GRADES.flatMap(({ count }, grade) =>
    SHELF_KINDS.map((kind) => ({
      star: grade + 1,
      name: `TJP_${5000 + kind}`,
      desc: `TJP_${5010 + kind}`,
      type: SmithyOrderKind.AnyOfKind,
      equip: kind,
      typeNum: count,
    })),
  ),
  ...commonWares
    .filter(({ equipType, equipQuality }) => equipQuality === 1 || equipType === WareKind.Other)
    .map(({ uuid, equipQuality }) => ({
      star: 2 * equipQuality - 1,
      name: `TJP_${5004 + equipQuality}`,
      desc: `TJP_${5014 + equipQuality}`,
      type: SmithyOrderKind.OneWare,
      equip: uuid,
      typeNum: Math.ceil(equipQuality / 2),
    })),
].map((row, i) => ({ uuid: i + 1, ...row, rewardNum: ORDER_GRADES[row.star - 1].pay }));

const STOREROOM = { levels: 11, firstPlaces: 2, steps: 5 };

/** Each level adds two places: in turn for rings and weapons, and for necklaces and armour. */
export const storerooms = upTo(STOREROOM.levels).map((level): StoreroomRow => {
  const places = (lead: number) => STOREROOM.firstPlaces + Math.floor((level - 1 + lead) / 2);
  return {
    level,
    equipDepositLimit: [places(1), places(0), places(1), places(0)],
    buySilverCost: upTo(STOREROOM.steps).map((step) => roundOff((35 + 5 * step) * level ** 1.7)),
    timeCost: 1800 * Math.round(level ** 1.5),
  };
});

const FOR_DIAMONDS: Rewards = {
  material2: 10,
  material3: 10,
  material4: 10,
  material5: 5,
  bread: 20,
  speedReel: 3,
  refresh: 3,
  cast: 100,
};

export const diamondShop = Object.entries(FOR_DIAMONDS).map(([buyType, buyNum], i): SmithyShopRow => {
  const { attr, amount = 0 } = MATERIALS[Number(buyType.replace('material', '')) - 1] ?? {};
  return {
    typeId: i + 1,
    buyType,
    buyNum,
    buyDiamond: shopPrice({ [buyType]: buyNum }),
    hide: 0,
    attributeType: attr ?? 0,
    attributeNum: amount,
    display: attr ? displayOf(attr) : 1,
  };
});

export const SILVER_SHOP_SIZE = 9;
const FOR_SILVER: Rewards = {
  material2: 5,
  material3: 5,
  material4: 5,
  material5: 3,
  bread: 10,
  cast: 30,
  speedReel: 1,
  refresh: 1,
  key1: 1,
  epicScroll: 1,
  legendScroll: 1,
  blue: 40,
  purple: 15,
  dust1: 20,
  hang_gold_2: 1,
  hang_exp_2: 1,
};
/** The silver shop draws its stock from these. */
export const silverWares = Object.entries(FOR_SILVER).map(([key, count]) => {
  const goods = { [key]: count };
  return { r: goods, p: shopPrice(goods, 'silver') };
});

export const refreshTickets = { num: 1, diamond: shopPrice({ refresh: 1 }) };

/** The terms of the privilege card. Its texts state the days and both shares. */
export const CARD_TERMS = { price: 30, days: 30, fasterBread: 0.2, moreSilver: 0.2 };
export const cardGoods: SmithyCardRow = {
  rewardType: ['diamond', 'bread'],
  rewardNum: [300, 100],
  dayRewardType: ['bread', 'refresh'],
  dayRewardNum: [20, 1],
};

export const tables: TableShare = {
  constConfig: SMITHY,
  smithyDailyOrders: orders,
  smithyBoxrooms: storerooms,
  smithyDiamondShops: diamondShop,
  smithyRefreshTickets: [refreshTickets],
  smithyCards: [cardGoods],
  commodities: [commodity(2008, CARD_TERMS.price, 'TJP_143')],
};
