/** The blacksmith's workshop. Times are seconds left. */
import type { Dot, Open } from './common';

export interface SmithyFields {
  cast: number;
  silver: number;
  refreshReel: number;
  accelerateScroll: number;
  smithyInfo: Open<{ smithy: Record<string, Open | undefined> }>;
  smithyBreadInfo: Open<{ bread: number; breadRemainSecond: number }>;
  smithyMaterialInfo: Open<{ material: { typeId: number; count: number }[] }>;
  smithyToolInfo: unknown;
  smithyOrderInfo: unknown;
  shopInfo: unknown;
  smithyForgeEquipInfo: unknown;
  smithyShelfInfo: Open<{ upgradeTime: number }>;
  smithyShopInfo: Open<{ valid: number }>;
  equipGot: unknown;
  shelfVideoCool: number;
  illustrateRed: unknown;
  spCountDown: number;
  spDot: Dot;
  breadCost: number;
}

export type SmithyRecord = Partial<SmithyFields>;
