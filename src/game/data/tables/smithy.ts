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

/** The entries of an outcome's `buttonType`. */
export enum WareUse {
  Sell,
  Deliver,
  Stock,
}

/** A forge attribute with this `display` is a whole number; any other is a share. */
export const WHOLE_DISPLAY = 2;
/** What each `sellType`, from 1, is sold for. */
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
  /** The kind or the ware that is wanted, and how many. */
  equip: number;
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
  /** Bread refills up to this. */
  workshopBreadNum: number;
  /** How many forges open auto-forge, and how many the privilege card. */
  automaticMake: number;
  forgingVip: number;
  /** Seconds that a speed scroll saves; seconds that a time reduction saves, and its price in diamonds. */
  speedReelTime: number;
  workshopAccelerateTime: number;
  workshopAccelerateDiamonds: number;
  /** Refining a tool, in diamonds and in `cast`. */
  toolReformA: number;
  toolReformB: number;
  /** The workshop that opens the silver shop, and the diamonds for restocking it. */
  workshopShopUnlock: number;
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
