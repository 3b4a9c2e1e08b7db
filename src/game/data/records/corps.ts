/** The guild and its boss. */
import type { ChatMsgType, CorpStatus, CorpsMemberPost, JoinType } from '../Const';
import type { Id } from '../lookups/rows';
import type { Dot, Rewards } from './common';
import type { PlayerCard } from './players';

export interface CorpsBasic {
  id: Id;
  name: string;
  /** The guild's level. */
  grade: number;
  /** The row of `corpsJoinLimitsConfig` that a newcomer must meet. */
  level: number;
  /** The player's post; only in the player's own guild. */
  position?: CorpsMemberPost;
  members: number;
  membersLimit: number;
  /** The motto. */
  notice: string;
  /** Cloth and emblem of the banner, from 1. */
  flag: number;
  icon: number;
  verify: JoinType;
  medal: number;
  needMedal: number;
}

export interface CorpsMember extends PlayerCard {
  post: CorpsMemberPost;
  /** The medals that the member has earned this week. */
  metal: number;
  /** When the member was last seen, in seconds or milliseconds. */
  updateAt: number;
}

/** A guild as somebody from outside sees it. */
export interface CorpsEntry {
  corpsBasic: CorpsBasic;
  status: CorpStatus;
  verify: JoinType;
  /** Only a search brings them. */
  corpsMember?: CorpsMember[];
}

export interface HelpRequest {
  uid: Id;
  name: string;
  headImg: number | string;
  boxId: number;
  /** Helps given, and helps needed. */
  currentTime: number;
  needTime?: number;
  rewards: Rewards;
}

export interface ChatMessage {
  /** In milliseconds. */
  at: number;
  uid: Id;
  type: ChatMsgType;
  headImg: number | string;
  name: string;
  /** The text; for a system tip the key of its text, whose values are `name` and `param`. */
  msg: string;
  param?: string;
}

export interface CorpsFields {
  /** The player is in a guild when its `id` is set. */
  corpsBasic: CorpsBasic;
  corpsMember: CorpsMember[];
  corpsRequestDot: Dot;
  corpsRecommendList: CorpsEntry[];
  corpsAskFullDot: Dot;
  corpsAskCoolDown: number;
  corpsAskExist: number;
  corpsAskList: HelpRequest[];
  corpsSignDot: Dot;
  /** The newest first. */
  corpsMsgList: ChatMessage[];
  firstJoinCorps: number;
}

export type CorpsRecord = Partial<CorpsFields>;

export interface CorpsBossFields {
  /** The cycle, and the seconds that it has left. */
  id: number;
  valid: number;
  maxHurt: number;
  /** A box has been paid when its row's id is a key. */
  hurtRewardGot: Record<string, unknown>;
  corpsRank: number;
  dot: Dot;
  legionCoin: number;
}

export type CorpsBossRecord = Partial<CorpsBossFields>;

/** A guild in the boss's ranking: id, name, level, cloth, emblem, and its members beside their limit. */
export interface RankedCorps {
  c: Id;
  n: string;
  l: number;
  f: number;
  i: number;
  mn: [members: number, limit: number];
  rank: number;
  score: number;
}
