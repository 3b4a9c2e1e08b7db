/** The rows of the blacksmith's workshop. */
import type { TablesOf } from '../declared';

export enum WareKind {
  Ring = 1,
  Necklace,
  Weapon,
  Armor,
  /** Has no attributes and fits no shelf. */
  Other,
}

export enum SmithyOrderKind {
  AnyOfKind = 1,
  OneWare,
}

export enum SmithyTaskKind {
  Forges = 1,
  Orders = 2,
  Stage = 5,
  Quality = 9,
}

/** What the player can do with a forged ware: the entries of its `buttonType`. */
export enum WareUse {
  Sell,
  Deliver,
  Stock,
}

/** A forge attribute with this `display` is a whole number; any other is a share. */
export const WHOLE_DISPLAY = 2;
/** The currencies for which wares are sold. A ware's `sellType` counts them from 1. */
export const SALE_COINS = ['silver', 'cast', 'coin', 'diamond'];
/** Product keys. */
export const SMITHY_CARD = 'purchase2008';
export const BREAD_DEAL = 'purchase1212';

export interface WorkshopRow {
  id: number;
  name: string;
  taskGroup: number[];
}

export interface ScrapRow {
  uuid: number;
  name: string;
  describe: string;
}

export interface WareRow extends ScrapRow {
  equipType: WareKind;
  equipQuality: number;
  sellType: number;
  /** With 1 the anvil glows while it is forged. */
  effectType: number;
}

export interface ForgeAttrRow extends ScrapRow {
  display: number;
}

export interface SmithyTaskRow {
  uuid: number;
  type: SmithyTaskKind;
  /** A stage's id; or a count, and for `Quality` the least quality. */
  typeNum: number[];
  desc: string;
}

export interface SmithyOrderRow {
  uuid: number;
  star: number;
  name: string;
  desc: string;
  type: SmithyOrderKind;
  /** The kind or the id of the wanted ware. */
  equip: number;
  /** How many are wanted. */
  typeNum: number;
  rewardNum: number;
}

export interface StoreroomRow {
  level: number;
  /** Places for rings, necklaces, weapons and armour. */
  equipDepositLimit: number[];
  buySilverCost: number[];
  timeCost: number;
}

export interface CodexSetRow {
  /** 1 is the general collection; each further group is a workshop's. */
  type: number;
  describe: string;
  openCondition: number[];
  atlasAttribute: string[];
  attributeNum: number[];
}

export interface SmithyShopRow {
  typeId: number;
  buyType: string;
  buyNum: number;
  buyDiamond: number;
  attributeType?: number;
  attributeNum: number;
  display: number;
  hide: number;
}

export interface SmithyCardRow {
  rewardType: string[];
  rewardNum: number[];
  dayRewardType: string[];
  dayRewardNum: number[];
}

export interface SmithyConstants {
  /** How much bread there is when it has refilled. */
  workshopBreadNum: number;
  /** How often the player has to forge before auto-forge opens. */
  automaticMake: number;
  /** How often the player has to forge before the privilege card can be bought. */
  forgingVip: number;
  /** Seconds that a speed scroll saves. */
  speedReelTime: number;
  /** Seconds that a time reduction for diamonds saves. */
  workshopAccelerateTime: number;
  /** The price of a time reduction in diamonds. */
  workshopAccelerateDiamonds: number;
  /** The price of refining a tool in diamonds. */
  toolReformA: number;
  /** The same price in `cast`. */
  toolReformB: number;
  /** The workshop that opens the silver shop. */
  workshopShopUnlock: number;
  /** Diamonds for restocking the silver shop. */
  workshopRefreshSpend: number;
}

const tables = {
  smithiesConfig: { smithies: [] as WorkshopRow[] },
  smithyBoxroomsConfig: { smithyBoxrooms: [] as StoreroomRow[] },
  smithyDailyOrdersConfig: { smithyDailyOrders: [] as SmithyOrderRow[] },
  smithyDiamondShopsConfig: { smithyDiamondShops: [] as SmithyShopRow[] },
  smithyEquipsConfig: { smithyEquips: [] as WareRow[] },
  smithyForgeAttrsConfig: { smithyForgeAttrs: [] as ForgeAttrRow[] },
  smithyIllustratedsConfig: { smithyIllustrateds: [] as CodexSetRow[] },
  smithyRefreshTicketsConfig: { smithyRefreshTickets: [] as { num: number; diamond: number }[] },
  smithyTasksConfig: { smithyTasks: [] as SmithyTaskRow[] },
  smithyDamageEquipsConfig: { smithyDamageEquips: [] as ScrapRow[] },
  smithyCardsConfig: { smithyCards: [] as SmithyCardRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
