/** The blacksmith's workshop. Times are seconds left. */
import type { Dot, Rewards } from './common';

/** Values by id or by attribute key. */
type Values = Record<string, number>;

/** What lies on the anvil; nothing while `uuid` is 0 or less. */
export interface ForgeOutcome {
  uuid: number;
  damage?: number;
  /** How many blows of the hammer come before the one that reveals the ware. */
  forgingTime?: number;
  attrMap?: Values;
  strength?: number;
  firstGot?: number;
  newRecode?: number;
  buttonType?: number[];
  price?: number;
}

export interface WorkshopLock {
  unlock: number;
  Tasks?: Values;
}

export interface ForgeMaterial {
  typeId: number;
  count: number;
  attrType?: number;
  attrNum?: number;
  display?: number;
}

export interface RefinedAttr {
  attrUuid: number;
  attrNum: number;
  attrQuality: number;
  display: number;
}

export interface ForgeTool {
  /** The tool, its tier and its level. */
  icon: number[];
  dot: Dot;
  /** The price of the next level; 0 if the tool has to ascend to the next tier first, or is at its highest level. */
  cost: number;
  currFixedAttr: Values;
  nextFixedAttr?: Values;
  task?: Values;
  currRecoinAttr: RefinedAttr[];
  newRecoinAttr: RefinedAttr[];
  allAttribute: Values;
}

export interface SmithyOrder {
  uuid: number;
  count: number;
  got: number;
}

/** The ware's id (none while the place is empty), its attributes `am` and its price `pr`. */
export interface ShelfPlace {
  id?: number;
  am?: Values;
  pr?: number;
}

export interface Storeroom {
  level: number;
  full: number;
  progress: number;
  upgradeTime: number;
  /** A level has been reached that the player has not seen yet. */
  animate: number;
  shelfEquip: Record<string, ShelfPlace[]>;
}

/** Whether it has been bought (`hb`), the goods that it gives (`r`), and its price in silver (`p`). */
export interface SilverArticle {
  hb: number;
  r: Rewards;
  p: number;
}

export interface SmithyFields {
  cast: number;
  silver: number;
  refreshReel: number;
  accelerateScroll: number;
  smithyInfo: { currentSmithy: number; unlockingSmithy: number; smithy: Record<string, WorkshopLock | undefined> };
  smithyBreadInfo: { bread: number; breadRemainSecond?: number };
  smithyMaterialInfo: { currentMaterial: number; material: ForgeMaterial[] };
  smithyToolInfo: Record<string, ForgeTool>;
  /** `noTip`: whether the player wants no question before an order is replaced. Requests send it back as it is. */
  smithyOrderInfo: { order: SmithyOrder[]; countdown: number; noTip?: unknown };
  shopInfo: unknown;
  smithyForgeEquipInfo: ForgeOutcome;
  smithyShelfInfo: Storeroom;
  smithyShopInfo: { info: Record<string, SilverArticle>; valid: number };
  /** The best strength of each ware that was ever forged. */
  equipGot: Values;
  /** The wares that have been looked at in the codex. */
  illustrateRed: Record<string, unknown>;
  shelfVideoCool: number;
  spCountDown: number;
  spDot: Dot;
  breadCost: number;
}

export type SmithyRecord = Partial<SmithyFields>;
