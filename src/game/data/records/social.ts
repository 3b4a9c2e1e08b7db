/** Mail, notices, invitations and the daily share. */
import type { CountById, Dot, Rewards } from './common';

export interface MailEntry {
  id: number;
  title: string;
  /** 2 for a mail with goods. */
  type: number;
  /** 1 once it has been read and its goods claimed. */
  got: Dot;
  at: number;
}

export interface MailDetail {
  content: string;
  rewards: Rewards;
  got: Dot;
}

export interface Notice {
  title: string;
  /** Markup, which may hold links. */
  content: string;
}

export interface InvitedPlayer {
  headImg: number | string;
  name: string;
}

export interface InviteInfo {
  totalNum: number;
  /** The claimed rewards by the id of their row. */
  gotInfo: CountById;
  invitedList: InvitedPlayer[];
  inviteDot: Dot;
}

export interface DailyShare {
  shares: number;
  /** How many of the day's stages are claimed. */
  gotInfo: number;
}
