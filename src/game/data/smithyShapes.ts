/** What the workshop's records must look like before they are used. */
import type { RecordsOf } from './declared';
import type {
  ForgeMaterial,
  ForgeOutcome,
  ForgeTool,
  RefinedAttr,
  SmithyFields,
  SmithyRecord,
  Storeroom,
  WorkshopLock,
} from './records';
import {
  amount,
  anything,
  each,
  type Fields,
  listOf,
  mapOf,
  mark,
  needed,
  optional,
  recordWith,
  rewards,
} from './shapes';

const values = mapOf(amount);
const maybe = optional(amount);

export const forgeOutcome = recordWith<ForgeOutcome>({
  uuid: amount,
  ...each(['forgingTime', 'strength', 'price'], maybe),
  ...each(['damage', 'firstGot', 'newRecode'], optional(mark)),
  attrMap: optional(values),
  buttonType: optional(listOf(amount)),
});

const refined = listOf(recordWith<RefinedAttr>(each(['attrUuid', 'attrNum', 'attrQuality', 'display'], amount)));

const tool = recordWith<ForgeTool>({
  icon: listOf(amount),
  dot: mark,
  cost: amount,
  ...each(['currFixedAttr', 'allAttribute'], values),
  ...each(['nextFixedAttr', 'task'], optional(values)),
  ...each(['currRecoinAttr', 'newRecoinAttr'], refined),
});

const material = recordWith<ForgeMaterial>({
  ...each(['typeId', 'count'], amount),
  ...each(['attrType', 'attrNum', 'display'], maybe),
});

export const SMITHY_FIELDS: Fields<SmithyFields> = {
  ...each(['cast', 'silver', 'refreshReel', 'accelerateScroll', 'shelfVideoCool', 'spCountDown', 'breadCost'], amount),
  ...each(['shopInfo'], anything),
  smithyInfo: recordWith({
    currentSmithy: needed(amount),
    unlockingSmithy: amount,
    smithy: mapOf(recordWith<WorkshopLock>({ unlock: mark, Tasks: optional(values) })),
  }),
  smithyBreadInfo: recordWith({ bread: amount, breadRemainSecond: maybe }),
  smithyMaterialInfo: recordWith({ currentMaterial: amount, material: listOf(material) }),
  smithyToolInfo: mapOf(tool),
  smithyOrderInfo: recordWith({
    order: listOf(recordWith({ uuid: amount, count: amount, got: mark })),
    countdown: amount,
    noTip: optional(anything),
  }),
  smithyForgeEquipInfo: forgeOutcome,
  smithyShelfInfo: recordWith<Storeroom>({
    ...each(['level', 'progress', 'upgradeTime'], amount),
    ...each(['full', 'animate'], mark),
    shelfEquip: mapOf(listOf(recordWith({ id: maybe, am: optional(values), pr: maybe }))),
  }),
  smithyShopInfo: recordWith({ info: mapOf(recordWith({ hb: mark, r: rewards, p: needed(amount) })), valid: amount }),
  equipGot: values,
  illustrateRed: mapOf(anything),
  spDot: mark,
};

const records = {
  SmithyData: { fields: SMITHY_FIELDS, empty: {} as SmithyRecord, isLater: true },
  SmithyBreadNum: { wholeAtLogin: { bread: amount }, empty: 0 },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
