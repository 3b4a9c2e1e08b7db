/** What events carry. An event that is not listed carries nothing; the type of an `unknown` one is not declared yet. */
import type { EventName } from './EventConst';

interface Point {
  x: number;
  y: number;
}

/** `refresh` is set when the count-down has run out and the record should be fetched again. */
interface CountDown {
  refresh: boolean;
}

/** `changeType` is 1 for a hero who has joined and 2 for one who has left; `index` is the slot. */
interface TroopChange {
  uuid: number;
  changeType: number;
  index: number;
}

interface PetChange {
  realId: number;
  changeType: number;
}

export interface EventPayloads {
  /** The keys that the store has merged from an answer. Raised once for each answer. */
  RECORDS_CHANGED: ReadonlySet<string>;
  RECORD_GAPS: ReadonlySet<string>;

  /** The row of the hero whose head was chosen; nothing for the host's own picture. */
  CHANGE_HEAD: { uuid: number } | undefined;

  UPDATE_MOHTHLY_ACTIVE_REMAIN: CountDown;
  UPDATE_WEEKLY_ACTIVE_REMAIN: CountDown;
  UPDATE_SHOP_SALE_TIME: CountDown;
  NATIONAL_UPDATE_REMAIN: CountDown;
  UPDATE_FUNC_ONOP_CD: { func: string; time: number; isEnd?: boolean };

  PLAY_UNLOCK_FUNC: number;
  PLAY_UNLOCK_MAIN_FUNC: number;
  CLICK_BARRIER_RWD: string;
  UPDATE_BAG_VIEW: unknown;
  UPDATE_BAG_PREVIEW_GOODS: { icon: string; num: number; _gotMax?: number; _isUsedItem: boolean; _isBag: boolean };
  UPDATE_BAG_PREVIEW_GOODS_EXCHANGE: { index: number; cnt: number };
  UPDATE_BAT_GAME_RATE: number;

  MOVARO_LOGIN_SUCESS: unknown;
  TW_LOGIN_SUCESS: { user: string; idToken?: string; guest?: number };
  TW_IOS_BINDING_SUCESS: { idToken: string; user: string };
  TW_ANDROID_BINDING_SUCESS: { idToken: string };
  SELECT_LANG: string;
  WX_SHARE_FRIEND: unknown;

  UPDATE_GAME_RATE: number;
  /** `hp` is the fraction of full health. */
  UPDATE_HERO_UI_HP: { camp: number; heroId: number; hp: number };
  UPDATE_FIGHT_UI_HP: { camp: number };
  MONSTER_DIE: { pos: Point };
  IDLE_GOLD_COLLECTED: number;
  FIGHT_HERO_DIE: { heroId: number; camp: number };
  ELITE_HERO_DIE: number;
  /** `energy` is a fraction. */
  PET_UPDATE_ENERGY: { petId: number; camp: number; energy: number };
  CHANGE_TROOP_HERO: TroopChange;
  CHANGE_PET_TROOP: PetChange;
  CHANGE_DEFENCE_PET: PetChange;
  ELITE_TROOP_CHANGE: number;

  UPDATE_ARTIFACT_UPGRADE_LIST: { icon: string; num: number; cnt: number };
  HERO_ARTIFACT_UPDATA: unknown;
  HERO_ART_EQUIP_UPDATE: number;
  HERO_LEVEL_UP_VIEW_CHECK_HERO: number;
  HIDE_UNLOCK_EQUIP_FINGER: boolean | undefined;
  HIDE_UNLOCK_ART_FINGER: boolean | undefined;
  /** A hero's id, or 0 to clear the choice. */
  MARKET_NORMAL_CHANGE_HERO: number;
  MARKET_NORMAL_SURE_CHANGE: unknown;

  TASK_GET_RWD: { type: 'item' | 'box' };

  UPDATE_ABYSS_ARROW: boolean | undefined;
  UPDATE_ELITE_BOX_PROGRESS: boolean | undefined;
  UPDATE_MINE_ITEM: boolean | undefined;
  ACT_MINE_ITEM: boolean | undefined;
  CHANGE_MINE_TROOP: TroopChange;
  SHOW_EXPLOIT_VIEW: { id: number; type: number };

  ABYSS_SHOP_BUY: { gotInfo: Record<string, unknown> } | undefined;
  ABYSS_SHOP_UPDATE: object | undefined;

  CHANGE_ARENA_SAVE_TROOP: TroopChange;
  REFRESH_ARENA_MAIN_VIEW: boolean | undefined;
  REFRESH_ARENA_REWARD_VIEW: Record<string, number | undefined> | undefined;
  PVP_FIGHT_END: Partial<Record<'grade' | 'level' | 'rank' | 'speed' | 'ceil' | 'fightCnt' | 'valdorCurrency', number>>;

  /** The id of the guild to which the player has applied. */
  UPDATE_CORPS_REFRESH_JOIN_LIST: number | string;
  UPDATE_CORPS_APPLY_ITEM: { uid: number | string; isYes: boolean };
  UPDATE_CORPS_CHANGE_ICON: { idxBg: number; idxIcon: number };
  CORPS_CLICK_HELP_BOX_TIP: { worldPos: Point } & (
    | { rewards: unknown }
    | { rewardType: string[]; rewardNum: number[] }
  );
  CLICK_BOSS_BOX: { pos: Point; rwds: { icon: string; num: number }[] };
  UPDATE_EMAIL: { id: number; data: unknown };
  EMAIL_DELETE_ALL: unknown;
  REFRESH_SHARE_INVITE_VIEW: unknown;
  GRATITUDE_VIEW_CHECK: number;

  BLACKSMITH_TOOL_CHECK_ITEM: number;
  BLACKSMITH_MATERIAL_VIEW_CHECK: number;
  BLACKSMITH_SALE_SHELF_EQUIP_ANI: { typeId: number; equipIdx: number };
  BLACKSMITH_SHOP_UPDATE: unknown;
  BLACKSMITH_IN_EQUIP: number;
  BLACKSMITH_ORDER_SUBMIT: number;
  BLACKSMITH_TOOL_CHECK_PROP_TIP: { pos: { x: number; y: number }; desc: string };

  CHOOSE_CHANGE_ITEM: number;
  CHOOSE_CHANGE_ITEM_END: { chooseArr: number[]; uuid: number };

  CYCLE_ACTIVITITY_TOGGLE_INIT: number | string;
  SEVENDAYS_UPDATE: unknown;
  NATIONAL_SHOW_GIFT_RWD_TIP: number;
  NATIONAL_LOTTERY_SCOREGIFT_UPDATE: number;

  NY_SHOW_PROP_TIP: { type: string; pos: Point };
  UPDATE_NY_BOSS_RANK_RWD: unknown;
}

export type PayloadOf<Name extends EventName> = Name extends keyof EventPayloads ? EventPayloads[Name] : undefined;
