/** The guild and its boss. */
import type { CorpsMemberPost } from '../Const';
import type { Dot, Open } from './common';

export interface CorpsFields {
  /** The player is in a guild when its `id` is set. */
  corpsBasic: Open<{
    id: number | string;
    name: string;
    level: number;
    grade: number;
    position: CorpsMemberPost;
    members: number;
    membersLimit: number;
  }>;
  corpsMember: Open<{ u: number; post: CorpsMemberPost }>[];
  corpsRequestDot: Dot;
  corpsRecommendList: Open[];
  corpsAskFullDot: Dot;
  corpsAskCoolDown: number;
  corpsAskExist: number;
  corpsAskList: Open<{ uid: number }>[];
  corpsSignDot: Dot;
  corpsMsgList: Open[];
  firstJoinCorps: number;
}

export type CorpsRecord = Partial<CorpsFields>;

export type CorpsBossRecord = Open<{ id: number; valid: number; maxHurt: number; dot: Dot; legionCoin: number }>;
