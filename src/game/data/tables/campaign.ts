/** Rows of the campaign and of what it unlocks. */

import type { TablesOf } from '../declared';
import type { FestivalConstants } from './festival';
import type { RewardColumns } from './heroes';
import type { SmithyConstants } from './smithy';

export interface StageRow extends RewardColumns {
  id: number;
  /** The chapter, from 1. */
  map: number;
  /** The section of the chapter, from 1. */
  largeLevel: number;
  /** The stage of the section, from 1. */
  smallLevel: number;
  /** Text key of the chapter's name. */
  mapName: string;
  /** The scenery of the home screen. */
  battleMap: number;
  /** The scenery of the fight. */
  baseMap: number;
  /** The enemies by slot (0 for none), their stars and the levels of their four pieces of equipment. */
  heroId: number[];
  heroStar: number[];
  equipHero1: number[];
  equipHero2: number[];
  equipHero3: number[];
  equipHero4: number[];
  equipHero5: number[];
  /** The enemies' level. */
  teamGrade: number;
  /** The team level that the player needs. */
  teamLevel: number;
  /** Factor on the enemies' attack and life. */
  strength: number;
}

export interface SectionRewardRow extends RewardColumns {
  map: number;
  largeLevel: number;
}

export interface BarrierTaskRow {
  id: number;
  des: string;
  taskCond: number;
  conditionNum: number[];
  /** The reward's goods key. */
  icon: string;
  /** The reward's count. */
  displayNum: number;
  openVideo: number;
  jump: number;
}

export enum Track {
  Normal = 1,
  Hard = 2,
  Nightmare = 3,
}

/** Goods keys that the idle screens show for one chapter. */
export interface IdlePreviewRow {
  id: number;
  copyType: [track: Track, map: number];
  nowProp: string[];
  nextProp: string[];
  nextPropPromote: number[];
  upgradeProp: string[];
  upgradePropNew: number[];
}

export enum UnlockKind {
  Open = 0,
  StagePassed = 1,
  StatueLevel = 2,
  TeamLevel = 3,
  Spent = 4,
  TowerFloor = 5,
  StageWon = 10,
}

export interface UnlockRow {
  id: number;
  unlockingCondition: UnlockKind;
  unlockingNum: number;
}

/** A tile of the activity or PK hub. */
export interface ActivityRow {
  id: number;
  uuid: number;
  /** Text key of its name. */
  key: string;
  /** Despite its name: 1 may show, 0 never does. */
  hide: number;
  functionSort: number;
  unlockingCondition: UnlockKind;
  unlockingNum: number[];
  icon: string[];
}

/** An entry of the home screen. */
export interface FunctionOrderRow {
  id: number;
  functionSort: number;
  /** Despite its name: 1 may show, 0 never does. */
  hide: number;
}

export interface NoviceTaskRow {
  uuid: number;
  display: number;
  levelType: number;
  conditionNum: [map: number, largeLevel: number];
  des: string;
  rewardType: string;
  rewardNum: number;
}

/** Named numbers of the game. */
export interface ConstTable extends FestivalConstants, SmithyConstants {
  /** Seconds between two rewarded videos. */
  videoInterval: number;
  /** Seconds between two free recruits. */
  recruitTime: number;
  /** The privilege level from which the abyss can be swept. */
  fastUnlock: number;
  /** The floor up to which the abyss can be swept. */
  fastStoreyNum: number;
  /** Diamonds for changing the player's name. */
  modifyName: number;
  corpsCreateCostDiamond: number;
  corpsRenameCostDiamond: number;
  /** The guild level that opens the guild boss. */
  corpsUnlockLevel: number;
  /** Seconds that a fight may last. */
  countDown: number;
  /** Up to this normal stage a hand shows new players where to tap. */
  guideTask: number;
  /** Ids of the normal stages that open double speed, fights in a row and automatic fights. */
  battleAccelerate: number;
  continuityBattle: number;
  automaticBattle: number;
  /** The team level that opens artifacts. */
  artifact: number;
  /** Experience that an artifact gets from one unit of each dust. */
  dust1Radio: number;
  dust2Radio: number;
  /** The share of its experience that an artifact passes on when it is fed to another. */
  artifactExpPro: number;
  /** Gold for each point of experience that an artifact is fed. */
  artifactGoldConsumePro: number;
  /** Stones that it costs to swap the stars of two heroes, for each star of difference. */
  substitutionNum: number;
  /** Treasure maps for one hunt. */
  nationalCost: number;
  /** The luck at which a legendary prize is certain. */
  nationalLuckyLimit: number;
  /** The team level that opens the wish box. */
  artifactBox: number;
  /** The team level from which the abyss asks for a difficulty. */
  nightmare: number;
  /** Diamonds for sharing a new hero. */
  recruitDiamond: number;
  /** How many players somebody can report in a day. */
  numberOfReports: number;
  /** Arena tickets for a video. */
  videoTicketNum: number;
  /** Tickets for the elite stages that one video brings. */
  videoChallengeNum: number;
  /** Diamonds for a share to a friend. */
  shareOne: number;
  knockbackSpeed: number;
  attackDecline: number;
  remoteAttack: number;
  petEnergyUnlock: number;
  petEnergyAddition: number;
  eggLimit: number;
  /** The price of an egg in diamonds. */
  seniorEggDiamond: number;
  /** Diamonds for meeting a pet for the first time. */
  collectDiamond: number;
  openBoxFraction: number;
}

const tables = {
  constConfig: { constConfig: {} as ConstTable },
  barrierConfig: { barrierConfig: [] as StageRow[] },
  barrierTaskConfig: { barrierTaskConfig: [] as BarrierTaskRow[] },
  hardBarriersConfig: { hardBarriers: [] as StageRow[] },
  hardBarrierRewardsConfig: { hardBarrierRewards: [] as SectionRewardRow[] },
  nightBarriersConfig: { nightBarriers: [] as StageRow[] },
  nightBarrierRewardsConfig: { nightBarrierRewards: [] as SectionRewardRow[] },
  hangupFrontShowsConfig: { hangupFrontShows: [] as IdlePreviewRow[] },
  unlockingConfig: { unlockingConfig: [] as UnlockRow[] },
  functionOrderConfig: { functionOrders: [] as FunctionOrderRow[] },
  activityConfig1: { activities1: [] as ActivityRow[] },
  activityConfig2: { activities2: [] as ActivityRow[] },
  noviceBarrierTaskConfig: { noviceBarrierTask: [] as NoviceTaskRow[] },
  guideTalkConfig: { guideTalk: {} as Record<string, { key: string; guideNpcAnimation: number } | undefined> },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
