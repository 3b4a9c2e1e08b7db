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
  lasting,
  listOf,
  mapOf,
  mark,
  needed,
  optional,
  recordWith,
  type Shape,
  spare,
  text,
  textOrNumber,
} from './shapes';
import { TOWER_ENERGY_FIELDS } from './towerShapes';

export const PLAYER_CARD: Fields<PlayerCard> = {
  ...each(['u', 'h'], textOrNumber),
  ...each(['g', 'p'], amount),
  n: text,
  t: troop,
  s: listOf(amount),
  e: listOf(listOf(amount)),
  crops: optional(text),
};

export const rankedPlayer = recordWith<RankedPlayer>({
  ...PLAYER_CARD,
  // The mine's ranking shows no troops.
  p: spare(amount),
  t: spare(troop),
  s: spare(PLAYER_CARD.s),
  e: spare(PLAYER_CARD.e),
  ...each(['rank', 'score'], amount),
  zone: optional(textOrNumber),
});

export const inviteInfo = recordWith<InviteInfo>({
  totalNum: amount,
  gotInfo: mapOf(mark),
  invitedList: listOf(recordWith({ headImg: textOrNumber, name: text })),
  inviteDot: mark,
});

const fields: Fields<PlayerMerged> = {
  ...each(['gold', 'diamond'], needed(amount)),
  ...each(['abyssCoin', 'abyssDrug', 'energy', 'maxEnergy', 'energyRemainSecond'], amount),
  ...each(['videoRemainCnt', 'petsTrigger', 'bossTrigger'], amount),
  ...each(['shopDot', 'heroDot', 'equipDot', 'signDot', 'mailDot', 'taskDot', 'noticeDot', 'weeklyDot'], mark),
  ...each(['fastFightDot', 'rankFightDot', 'treasureDot', 'vipDot', 'illustrateDot', 'miningDot'], mark),
  ...each(['welfareDot', 'grandDot'], mark),
  pinnacleDot: recordWith({ recordDot: mark, rrd: mark }),
  battlePass,
  reportList: listOf(textOrNumber),
};

const atLogin: Fields<PlayerAtLogin> = {
  token: needed(text),
  uid: needed(textOrNumber),
  ...each(['name', 'openId', 'channel', 'ip', 'shareCode'], text),
  ...(each(['headImg', 'create'], textOrNumber) as Record<'headImg' | 'create', Shape<number>>),
  ...each(['zone', 'videoEnergy', 'hangup_time', 'hangLimitTime', 'grandCountdown', 'grandTip'], amount),
  clientData: needed(mapOf(amount)),
  inviteInfo,
  ...each(['setting', 'fastFight', 'rankData'], anything),
  shareConfigs: listOf(recordWith({ desc: text, img: text })),
};

const records = {
  PlayerData: {
    fields: { ...fields, ...TOWER_ENERGY_FIELDS, valdorCurrency: amount, seenDay: lasting(amount) },
    fieldsAtLogin: atLogin,
    empty: {} as PlayerRecord,
  },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
