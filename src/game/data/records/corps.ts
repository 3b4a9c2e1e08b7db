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
  /** The number of the banner's cloth, from 1. */
  flag: number;
  /** The number of the banner's emblem, from 1. */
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
  /** Only in the answer to a search. */
  corpsMember?: CorpsMember[];
}

export interface HelpRequest {
  uid: Id;
  name: string;
  headImg: number | string;
  boxId: number;
  /** How often members have helped. */
  currentTime: number;
  /** How often members have to help. */
  needTime?: number;
  rewards: Rewards;
}

export interface ChatMessage {
  /** When it was sent, in Unix milliseconds. */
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
  /** The id of the boss's cycle. */
  id: number;
  /** The seconds that the cycle has left. */
  valid: number;
  maxHurt: number;
  /** The damage boxes whose rewards have been paid: the ids of their rows are the keys. */
  hurtRewardGot: Record<string, unknown>;
  corpsRank: number;
  dot: Dot;
  legionCoin: number;
}

export type CorpsBossRecord = Partial<CorpsBossFields>;

/** A guild in the boss's ranking: id `c`, name `n`, level `l`, the banner's cloth `f` and emblem `i`, members `mn`. */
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
