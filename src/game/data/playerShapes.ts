/** What the player's own fields must look like, and other players before they are shown. */
import type { RecordsOf } from './declared';
import { battlePass } from './marketShapes';
import { troop } from './recordShapes';
import type { InviteInfo, PlayerAtLogin, PlayerCard, PlayerMerged, PlayerRecord, RankedPlayer } from './records';
import {
  amount,
  anything,
  each,
  type Fields,
  isRecord,
  listOf,
  mapOf,
  mark,
  optional,
  recordWith,
  type Shape,
  text,
  textOrNumber,
} from './shapes';
import { TOWER_ENERGY_FIELDS } from './towerShapes';

export const PLAYER_CARD: Fields<PlayerCard> = {
  ...each(['u', 'g', 'p'], amount),
  h: textOrNumber,
  n: text,
  t: troop,
  s: listOf(amount),
  e: listOf(listOf(amount)),
  crops: optional(text),
};

export const rankedPlayer = recordWith<RankedPlayer>({
  ...PLAYER_CARD,
  ...each(['rank', 'score'], amount),
  zone: optional(textOrNumber),
});

const fields: Fields<PlayerMerged> = {
  ...each(['gold', 'diamond', 'abyssCoin', 'abyssDrug', 'energy', 'maxEnergy', 'energyRemainSecond'], amount),
  ...each(['videoRemainCnt', 'petsTrigger', 'bossTrigger'], amount),
  ...each(['shopDot', 'heroDot', 'equipDot', 'signDot', 'mailDot', 'taskDot', 'noticeDot', 'weeklyDot'], mark),
  ...each(['fastFightDot', 'rankFightDot', 'treasureDot', 'vipDot', 'illustrateDot', 'miningDot'], mark),
  ...each(['welfareDot', 'grandDot'], mark),
  pinnacleDot: isRecord as Shape<PlayerMerged['pinnacleDot']>,
  battlePass,
  reportList: listOf(anything) as Shape<number[]>,
};

const atLogin: Fields<PlayerAtLogin> = {
  ...each(['token', 'name', 'openId', 'channel', 'ip', 'shareCode'], text),
  ...(each(['uid', 'headImg', 'create'], textOrNumber) as Record<'uid' | 'headImg' | 'create', Shape<number>>),
  ...each(['zone', 'videoEnergy', 'hangup_time', 'hangLimitTime', 'grandCountdown', 'grandTip'], amount),
  clientData: isRecord as Shape<PlayerAtLogin['clientData']>,
  inviteInfo: recordWith<InviteInfo>({
    totalNum: amount,
    gotInfo: mapOf(mark),
    invitedList: listOf(recordWith({ headImg: textOrNumber, name: text })),
    inviteDot: mark,
  }),
  ...each(['setting', 'fastFight'], anything),
  shareConfigs: listOf(isRecord) as Shape<PlayerAtLogin['shareConfigs']>,
};

const records = {
  PlayerData: {
    fields: { ...fields, ...TOWER_ENERGY_FIELDS, valdorCurrency: amount },
    atLogin,
    empty: {} as PlayerRecord,
  },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
