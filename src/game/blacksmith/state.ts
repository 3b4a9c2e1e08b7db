/** The workshop's record as its screens read it, and what follows from it. */

import { EventCenter } from '#game/base/EventCenter';
import type { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { getSmithBoxroomByLv } from '#game/data/lookups/smithy';
import { updateData } from '#game/data/merge';
import type { ForgeOutcome, SmithyFields } from '#game/data/records';
import { amount, listOf, recordWith, text } from '#game/data/shapes';
import type { CodexSetRow, StoreroomRow } from '#game/data/tables';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { type OpenArguments, UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

const NOTHING_YET: SmithyFields = {
  cast: 0,
  silver: 0,
  refreshReel: 0,
  accelerateScroll: 0,
  shelfVideoCool: 0,
  spCountDown: 0,
  spDot: 0,
  breadCost: 0,
  equipGot: {},
  illustrateRed: {},
  smithyToolInfo: {},
  shopInfo: undefined,
  smithyInfo: { currentSmithy: 1, unlockingSmithy: 1, smithy: {} },
  smithyBreadInfo: { bread: 0 },
  smithyMaterialInfo: { currentMaterial: 1, material: [] },
  smithyOrderInfo: { order: [], countdown: 0 },
  smithyForgeEquipInfo: { uuid: 0 },
  smithyShelfInfo: { level: 1, full: 0, progress: 0, upgradeTime: 0, animate: 0, shelfEquip: {} },
  smithyShopInfo: { info: {}, valid: 0 },
};

/** The workshop's record. Each answer replaces parts of it, so call this again after one. */
export const smithy = (): SmithyFields => ({ ...NOTHING_YET, ...Data.SmithyData });

/** The ware that waits on the anvil. */
export function pendingWare(): ForgeOutcome | undefined {
  const outcome = smithy().smithyForgeEquipInfo;
  return outcome.uuid > 0 ? outcome : undefined;
}

export const isFound = (uuid: number) => uuid in smithy().equipGot;
export const isUnseen = (uuid: number) => isFound(uuid) && !(uuid in smithy().illustrateRed);
export const waresIn = (sets: CodexSetRow[]) => sets.flatMap(({ openCondition }) => openCondition);

export const placesOf = (kind: number) => smithy().smithyShelfInfo.shelfEquip[kind] ?? [];
export const filledOf = (kind: number) => placesOf(kind).filter(({ id = 0 }) => id > 0).length;
export const hasFreePlace = (kind: number) => filledOf(kind) < placesOf(kind).length;

export const storeroomRow = (): StoreroomRow | undefined =>
  getSmithBoxroomByLv(smithy().smithyShelfInfo.level) ?? Data.smithyBoxroomsConfig.at(-1);

/** The next step's price in silver; undefined once all are bought. */
export const nextStepPrice = (): number | undefined => storeroomRow()?.buySilverCost[smithy().smithyShelfInfo.progress];

export function canGrowStoreroom() {
  const { full, upgradeTime } = smithy().smithyShelfInfo;
  const price = nextStepPrice();
  return !full && (price === undefined ? upgradeTime === 0 : price <= getGoodsNum('silver'));
}

/** Fetches the whole record, one request at a time: a count-down that stands at 0 asks every second. */
export class Refetch {
  private readonly lock = new RequestLock();

  send(onFetched?: () => void) {
    if (Http._ins.isServerAway) return;
    this.lock.getReq(ServerMsg.smithy_show, '', (answer) => {
      updateData(answer);
      onFetched?.();
    });
  }
}

export function raise(...events: PlainEvent[]) {
  for (const event of events) EventCenter.dispatchEvent(event);
}

type PlainEvent = (typeof EventConst)[
  | 'UPDATE_MAIN_RED'
  | 'SMITHY_AUTO_FORGE'
  | `BLACKSMITH_${'VIEW_REFRESH' | 'VIEW_CHANGE' | 'ORDER_REFRESH' | 'MATERIAL_CHANGE' | 'TJ_DOT'}`
  | `BLACKSMITH_${'SALE_SHELF_EQUIP' | 'SHELF_UPNODE_REFRESH'}`];

export function openScreen<Path extends ViewType>(path: Path, ...data: OpenArguments<Path>) {
  return UIView._ins.showView(path, LayerType.uiLayer, ...data);
}

/** Asks what the shelves or the codex give all heroes, and lists it. */
export function showBonus(lock: RequestLock, url: string) {
  playClickSound();
  const attrAdd = listOf(recordWith({ type: text, num: amount }));
  lock.postReq(
    url,
    '',
    expecting({ attrAdd }, (answer) => openScreen(ViewType.HeroPropView, { prop: answer.attrAdd })),
  );
}

export const playSound = (path: string) => SoundManager._ins.playEffect(path);
