/** What a goods key names, and how many of it the player owns. */
import { Data } from '../Data';
import { expectRow, findRow, type Id } from './rows';

/** Goods that are a field of a record, not an entry of the bag. */
const COUNTERS: Record<string, () => number | undefined> = {
  gold: () => Data.PlayerData.gold,
  goldDui: () => Data.PlayerData.gold,
  diamond: () => Data.PlayerData.diamond,
  diamondDui: () => Data.PlayerData.diamond,
  energy: () => Data.PlayerData.energy,
  abyss: () => Data.PlayerData.abyssCoin,
  drug: () => Data.PlayerData.abyssDrug,
  valdorCurrency: () => Data.PlayerData.valdorCurrency,
  exp: () => Data.TeamData.exp,
  epicScroll: () => Data.ShopData.epicScroll,
  legendScroll: () => Data.ShopData.legendScroll,
  blue: () => Data.HeroData.blue,
  purple: () => Data.HeroData.purple,
  yellow: () => Data.HeroData.yellow,
  super1: () => Data.HeroData.super1,
  super2: () => Data.HeroData.super2,
  super3: () => Data.HeroData.super3,
  super4: () => Data.HeroData.super4,
  petEgg: () => Data.PetData.egg,
  props: () => Data.HeroData.props,
  resetScroll: () => Data.HeroData.resetScroll,
  heroExp: () => Data.HeroData.heroExp,
  arenaTicket: () => Data.ArenaData.arenaTickets,
  arenaCoin: () => Data.ArenaData.arenaCoin,
  crystal: () => Data.WeeklyActivityData.crystal,
  national1: () => Data.PracticeData.practicePoint,
  legionCoin: () => Data.CorpBossData.legionCoin,
  silver: () => Data.SmithyData.silver,
  cast: () => Data.SmithyData.cast,
  speedReel: () => Data.SmithyData.accelerateScroll,
  refresh: () => Data.SmithyData.refreshReel,
  bread: () => Data.SmithyData.smithyBreadInfo?.bread,
  // The tables have both spellings of the pickaxe's key.
  hoe: () => Data.DEggMineData.hoe,
  heo: () => Data.DEggMineData.hoe,
  bit: () => Data.DEggMineData.bit,
  bomb: () => Data.DEggMineData.bomb,
  drumstick: () => Data.DEggData.christmas?.[1],
  drawing: () => Data.DEggData.christmas?.[2],
};

export const getGoodsInfoByType = (type: string) => expectRow('goods', Data.goodsConfig, { type });
export const getGoodsPropInfoByType = (type: string) => findRow(Data.goodPropsConfig, { type });
export const isBagItemGoods = (type: string) => Boolean(findRow(Data.goodsConfig, { type })?.displayGoods);
export const getSmithMaterial = (typeId: Id) => findRow(Data.SmithyData.smithyMaterialInfo?.material, { typeId });

/** A key without a row is counted like any other. */
export function getGoodsNum(key: string): number {
  if (findRow(Data.goodsConfig, { type: key })?.display === 0) return 0;
  if (Object.hasOwn(COUNTERS, key)) return COUNTERS[key]() ?? 0;
  if (key.includes('material') && Data.SmithyData.smithyMaterialInfo) {
    return getSmithMaterial(Number.parseInt(key.split('material')[1], 10))?.count ?? 0;
  }
  const festivalItems = Data.DEggData.christmas;
  if (festivalItems && (key.includes('christmas') || key.includes('year'))) {
    return festivalItems[Number.parseInt(key.split('_')[1], 10)] ?? 0;
  }
  return getBagItemGoodsNum(key);
}

export function getBagItemGoodsNum(key: string): number {
  const { boxes, tools, artifacts } = Data.BackpackData;
  return [boxes, tools, artifacts].flatMap((list) => list ?? []).find((entry) => Object.hasOwn(entry, key))?.[key] ?? 0;
}
