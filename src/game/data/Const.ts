/** Constants and enumerations that several features share. */
import { setting } from './settings';

const BLOOD_HEIGHT = 15;
const BUFF_HEAD_HEIGHT = 35;

type SkinByHeroId = Readonly<Record<number, string | undefined>>;

export const Const = {
  // Keys of the client data, the small map of numbers that the server keeps for the client.
  /** The number of the tutorial step that is due. */
  GUIDE_HEAD: 10000,
  GUIDE_END: 10001,
  GUIDE_VERSION: 10002,
  GUIDE_TEAM: 19000,
  /** This plus a mode's `ACTIVITY_UUID` is a key: 1 once the mode is unlocked, 2 once the player has opened it. */
  UNLOCK_ACTIVITY: 30000,
  UNLOCK_PK: 30100,
  UNLOCK_PET: 30101,
  UNLOCK_ACTIVITY_SEVENDAY: 31000,
  UNLOCK_CYCLE: 31001,
  UNLOCK_SHOP: 31002,
  UNLOCK_NATIONAL: 31003,
  UNLOCK_CORPS: 31004,
  UNLOCK_SMITHY: 31006,
  DEGG_MINE_FINGER: 31007,
  UNLOCK_EQUIP_GUIDE: 31009,
  UNLOCK_NEW_YEAR: 31010,
  UNLOCK_GIFT_WELFARE: 31011,
  UNLOCK_NEW_ZONE: 31012,
  UNLOCK_SMITH_CARD: 31013,
  ARENA_ACTIVITY_RECORD: 32000,
  ARENA_ACTIVITY_BADGE_RECORD: 32100,
  UNLOCK_ARTIFACT: 32200,
  /** 1 if the filter is on, 2 if it is off. Without an entry it is on. */
  ARTIFACT_FILTER: 32300,
  /** Holds a `Rating`. */
  SATISFACTION_RECORD: 32400,
  /** The chosen hero's index plus 1. */
  MARKET_NORMAL_SEL_HERO: 32500,
  /** What refining a tool is paid in: 1 diamonds, 2 `cast`. */
  SMITHY_TOOL_RECORD: 32600,
  /** 1 shortcut added, 2 its reward claimed. */
  QQ_DESKTOP: 32700,

  // Heights above a battle unit's `heroHeight`.
  BLOOD_HEIGHT,
  BUFF_HEAD_HEIGHT,
  FONT_UP_HEIGHT1: BLOOD_HEIGHT + BUFF_HEAD_HEIGHT + 20,
  FONT_UP_HEIGHT2: BLOOD_HEIGHT + BUFF_HEAD_HEIGHT + 50,
  /** A buff's key is its id plus this factor times its kind. */
  BUFF_FIX_FACTOR: 10000,
  /** Added below bottom bars on iOS notch screens. */
  SAFE_AREA_VALUE: 30,

  DEGG_BOSS_SKIN: { 6015: 'boss_1', 6016: 'boss_2', 6017: 'boss_4', 6018: 'boss_3' } as SkinByHeroId,
  DEGG_MONSTER_SKIN: { 6019: 'slime_1', 6020: 'slime_2', 6021: 'slime_4', 6022: 'slime_3' } as SkinByHeroId,
  DEGG_BOSS_BULLET_SKIN: { 6015: 'ball_1', 6016: 'ball_2', 6017: 'ball_4', 6018: 'ball_3' } as SkinByHeroId,

  // Seconds of the blacksmith's auto-forge: one stroke, and the pause between two items.
  AUTO_PRE_TIME: 1.5,
  AUTO_DELAY_TIME: 2,

  en: 'en',
  zh: 'zh',
  tw: 'tw',
  id: 'id',
  /** What some devices report for Indonesian. */
  in: 'in',

  visitor: 'visitor',
  apple: 'apple',
  google: 'google',

  AD_REWARD: setting('AD_REWARD'),
  AD_REWARD_QQ: setting('AD_REWARD_QQ'),
  AD_REWARD_TT: setting('AD_REWARD_TT'),
  AD_BANNER: setting('AD_BANNER'),
} as const;

export type Language = 'en' | 'zh' | 'tw' | 'id';
export type LoginWay = 'visitor' | 'apple' | 'google';
/** The key under which the device stores the `LoginWay` that was used last. */
export const LOGIN_WAY_KEY = 'twLastLoginWay';

export enum BATTLE_TYPE {
  BARRIER = 1,
  ARENA = 2,
  TOWER = 3,
  MINE = 4,
  ABYSS = 5,
  ELITE = 6,
  BOSS = 7,
  DEGG = 8,
  PET_DELIVER = 9,
  DIFFCULT_BARRIER = 10,
  RES_BATTLE = 11,
  PVP_BATTLE = 12,
  NIGHTMARE_BARRIER = 13,
}

/** The tiles of the activity and PK hubs. */
export enum ACTIVITY_UUID {
  TOWER = 1,
  MINE = 2,
  ABYSS = 3,
  ARENA = 4,
  ELITE = 5,
  RESBAT = 6,
  PVP = 7,
}

/** Hero ids of the two guild bosses. */
export enum SPECIEL_BOSS {
  BOSS1 = 6010,
  BOSS2 = 6011,
}

/** Store channels that the Android host reports. */
export enum sdkChannel {
  huawei = 'huawei',
  xiaomi = 'xiaomi',
  vivo = 'vivo',
  oppo = 'oppo',
  uc = 'uc',
  changWei = 'changWei',
  waiGuang = 'waiGuang',
  yingYongBao = 'yingYongBao',
}

export enum PrivilegeAddType {
  damage = 1,
  life = 2,
  finalHurt = 3,
  reduceHurt = 4,
  abyssGold = 5,
  abyssExp = 6,
  abyss = 7,
  caveGold = 8,
  quickHangAddition = 9,
  hangProfit = 10,
  goldBox = 11,
  diamondBox = 12,
  box5 = 13,
  hourglass = 14,
  energy = 15,
  chasm = 16,
}

export enum CorpsMemberPost {
  Master = 1,
  Elite = 2,
  Member = 3,
}

/** How a guild admits newcomers. */
export enum JoinType {
  Auto = 1,
  Application = 2,
  Cannot = 3,
}

/** What the player may do about a guild. */
export enum CorpStatus {
  CanJoin = 1,
  CanApply = 2,
  Applied = 3,
  Cannot = 4,
}

export enum ChatMsgType {
  Talk = 1,
  SystemTip = 2,
}

/** How far the request for a rating has come. */
export const Rating = { Asked: 1, Answered: 100 };

/** Where in `Data.ADCDList` each video's cool-down stands. */
export const VIDEO_SLOT = {
  goldBox: 0,
  diamondBox: 1,
  energy: 2,
  expBox: 3,
  specials: 4,
  quickPatrol: 5,
  arenaTicket: 6,
  drumstick: 6,
  epicRecruit: 7,
  eliteTicket: 8,
  pinnacleRefresh: 9,
  towerEnergy: 10,
};
