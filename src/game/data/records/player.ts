/** The player's identity, currencies and red dots. */
import type { Id } from '../lookups/rows';
import type { CountById, Dot } from './common';
import type { BattlePass } from './deals';
import type { InviteInfo } from './social';

export interface Identity {
  token: string;
  uid: Id;
  name: string;
  /** A hero id or the address of a picture. */
  headImg: number | string;
  zone: number;
  openId: string;
  channel: string;
  create: number;
  ip: string;
  shareCode: string;
}

export interface PlayerAmounts {
  gold: number;
  diamond: number;
  abyssCoin: number;
  abyssDrug: number;
  energy: number;
  maxEnergy: number;
  energyRemainSecond: number;
  videoRemainCnt: number;
}

export interface TowerEnergy {
  tEnergy: number;
  tMaxEnergy: number;
  tEnergyRemainSecond: number;
  tVideoEnergy: number;
  tVideoRemainCnt: number;
}

export interface PlayerMarks {
  shopDot: Dot;
  heroDot: Dot;
  equipDot: Dot;
  signDot: Dot;
  mailDot: Dot;
  taskDot: Dot;
  noticeDot: Dot;
  weeklyDot: Dot;
  fastFightDot: Dot;
  rankFightDot: Dot;
  treasureDot: Dot;
  vipDot: Dot;
  illustrateDot: Dot;
  miningDot: Dot;
  welfareDot: Dot;
  grandDot: Dot;
  pinnacleDot: { recordDot: Dot; rrd: Dot };
  /** Above 0: the home screen shows the pet-delivery stage. */
  petsTrigger: number;
  /** Above 0: the home screen shows the bonus bat. */
  bossTrigger: number;
}

/** What any answer may change. */
export interface PlayerMerged extends PlayerAmounts, PlayerMarks {
  battlePass: BattlePass;
  reportList: Id[];
}

/** What only the login sets; afterwards the screens that change it write it themselves. */
export interface PlayerAtLogin extends Identity {
  videoEnergy: number;
  /** The seconds for which idle income has gathered. */
  hangup_time: number;
  /** The most hours for which idle income can gather. */
  hangLimitTime: number;
  clientData: CountById;
  inviteInfo: InviteInfo;
  shareConfigs: { desc: string; img: string }[];
  grandTip: number;
  grandCountdown: number;
  setting?: unknown;
  fastFight?: unknown;
  rankData?: unknown;
}

export interface PlayerRecord extends PlayerAtLogin, PlayerMerged, TowerEnergy {
  valdorCurrency?: number;
  /** The number of the day whose offers the store has. Requests send it, so that nobody buys what he has not seen. */
  seenDay?: number;
  /** The sound options, from local storage. */
  music: boolean;
  effect: boolean;
}

/** Switches of the deployment; every value is a text. */
export type EnvConf = Partial<
  Record<
    | 'vip'
    | 'first'
    | 'gift'
    | 'qq'
    | 'qq1'
    | 'kfqq'
    | 'facebook'
    | 'facebook2'
    | 'qqPrivateVersion'
    | 'shareLimitTime'
    | 'shareLimitMinTime'
    | 'bannerAd'
    | 'bannerAdRefresh'
    | 'payNotReportAF'
    | 'payNotReportFB',
    string
  >
>;
