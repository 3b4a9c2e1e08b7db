/** Rows of the subscription, the privilege levels, the first top-up and the gift packs. */
import type { TablesOf } from '../declared';

export const VIP_WEEK = 'purchase2006';
export const VIP_MONTH = 'purchase2007';

/** The `type` of a daily claim. */
export enum VipClaim {
  Gems = 1,
  EpicBox,
  LegendBox,
}

/** The ids of two benefits; any other that can be claimed is the legendary box. */
export const VIP_GEMS_ROW = 1;
export const VIP_EPIC_BOX_ROW = 10;

export interface VipBenefitRow {
  id: number;
  hide: number;
  privilegeSort: number;
  /** A goods key. */
  icon: string;
  key: string;
  additionNum: number;
  /** 1: it has a claim button. */
  available: number;
}

export const PrivilegeAddType = {
  damage: 1,
  life: 2,
  finalHurt: 3,
  reduceHurt: 4,
  abyssGold: 5,
  abyssExp: 6,
  abyss: 7,
  caveGold: 8,
  quickHangAddition: 9,
  hangProfit: 10,
  goldBox: 11,
  diamondBox: 12,
  box5: 13,
  hourglass: 14,
  energy: 15,
  chasm: 16,
} as const;

export type PrivilegeKind = keyof typeof PrivilegeAddType;

/** The table has the levels in order, from 0. */
export interface PrivilegeLevelRow {
  privilegeLevel: number;
  /** The goods of the level's gift. */
  type: string[];
  num: number[];
  /** The privileges of the level: their numbers in `PrivilegeAddType`, as texts. */
  additionType: string[];
  /** How much each privilege adds. */
  additionNum: number[];
}

export interface PrivilegeLineRow {
  hide: number;
  /** One for each placeholder of `key`. */
  displayType: PrivilegeKind[];
  key: string;
}

export interface PrivilegeDisplayRow {
  /** The privilege's number in `PrivilegeAddType`. */
  id: number;
  /** Set where its values are shares, shown in percent. */
  displayNum: number;
}

export interface FirstRechargeRow {
  id: number;
  buyID: string[];
  rewardType: string[];
  rewardNum: number[];
  stars: number;
  describe1: string;
}

/** The track whose stage a trigger's `unlockNum` names. */
export enum GiftTrigger {
  Stage = 1,
  HardStage = 11,
  NightmareStage = 12,
}

export interface GiftTriggerRow {
  id: number;
  unlockCondition: number;
  unlockNum: number;
  key: string;
}

/**
 * A pack has up to three slots for goods that the player chooses. `choiceId1` lists the `uuid`s of the choices for the
 * first slot, and `choiceNum1` how many pieces of each he gets.
 */
export type GiftPackRow = {
  uuid: number;
  buyID: string[];
  rewardType: string[];
  rewardNum: number[];
} & Record<`choice${'Id' | 'Num'}${1 | 2 | 3}`, number[]>;

export interface PayGoodChoiceRow {
  uuid: number;
  /** A goods key. */
  rewardType: string;
}

const tables = {
  vipConfig: { privileges: [] as VipBenefitRow[] },
  valdorAddTypeConfig: { valdorAddType: [] as PrivilegeLevelRow[] },
  valdorAddAttrConfig: { valdorAddAttr: [] as PrivilegeLineRow[] },
  valdorDisplayRuleConfig: { valdorDisplayRule: [] as PrivilegeDisplayRow[] },
  firstRechargeConfig: { firstReward: [] as FirstRechargeRow[] },
  timeLimitPackage2sConfig: { timeLimitPackage2s: [] as GiftPackRow[] },
  timeLimitTriggersConfig: { timeLimitTriggers: [] as GiftTriggerRow[] },
  payGoodChoicesConfig: { payGoodChoices: [] as PayGoodChoiceRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
