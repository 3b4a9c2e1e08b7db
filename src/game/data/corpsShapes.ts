/** What the guild's records must look like before they are used. */
import type { RecordsOf } from './declared';
import { PLAYER_CARD } from './playerShapes';
import type {
  ChatMessage,
  CorpsBasic,
  CorpsBossRecord,
  CorpsEntry,
  CorpsFields,
  CorpsMember,
  CorpsRecord,
  HelpRequest,
} from './records';
import {
  all,
  amount,
  anything,
  each,
  type Fields,
  keysOf,
  lasting,
  listOf,
  mapOf,
  mark,
  needed,
  optional,
  recordWith,
  rewards,
  spare,
  text,
  textOrNumber,
} from './shapes';

const corpsBasic = recordWith<CorpsBasic>({
  id: textOrNumber,
  ...each(['grade', 'level', 'members', 'membersLimit', 'flag', 'icon'], amount),
  // Only the player's own guild has these.
  ...each(['verify', 'medal', 'needMedal'], spare(amount)),
  ...each(['name', 'notice'], text),
  position: optional(amount),
});

const corpsMember = listOf(
  recordWith<CorpsMember>({ ...PLAYER_CARD, post: needed(amount), ...each(['metal', 'updateAt'], amount) }),
);

export const corpsEntry = recordWith<CorpsEntry>({
  corpsBasic,
  ...each(['status', 'verify'], amount),
  corpsMember: optional(corpsMember),
});

const helpRequest = recordWith<HelpRequest>({
  ...each(['uid', 'headImg'], textOrNumber),
  ...each(['boxId', 'currentTime'], amount),
  needTime: optional(amount),
  name: text,
  rewards,
});

export const chatMessage = recordWith<ChatMessage>({
  // A notice of the guild itself may have no sender.
  ...each(['uid', 'headImg'], spare(textOrNumber)),
  name: spare(text),
  ...each(['at', 'type'], amount),
  msg: text,
  param: optional(text),
});

export const CORPS_FIELDS: Fields<CorpsFields> = {
  corpsBasic,
  corpsMember,
  corpsRecommendList: listOf(corpsEntry),
  corpsAskList: listOf(helpRequest),
  corpsMsgList: listOf(chatMessage),
  ...each(['corpsRequestDot', 'corpsAskFullDot', 'corpsAskExist', 'corpsSignDot', 'firstJoinCorps'], mark),
  corpsAskCoolDown: amount,
};

/** The keys under which an answer brings the guild's record, or some of it. */
export const GUILD_KEYS = ['corps' as const, ...keysOf(CORPS_FIELDS)];

export const corpsBoss = recordWith<CorpsBossRecord>({
  ...each(['id', 'valid', 'maxHurt', 'corpsRank', 'legionCoin'], lasting(amount)),
  hurtRewardGot: lasting(mapOf(anything)),
  dot: lasting(mark),
});

const records = {
  CorpsData: {
    whole: { corps: recordWith<CorpsRecord>(all(optional, CORPS_FIELDS)) },
    fields: CORPS_FIELDS,
    isLater: true,
  },
  CorpBossData: { whole: { corpsHuntingInfo: corpsBoss }, fields: { legionCoin: amount } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
