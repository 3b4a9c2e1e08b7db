/** Valid records of a guild, for tests that answer or push in the server's place. */
import { ChatMsgType, CorpStatus, JoinType } from '#game/data/Const';
import type { Id } from '#game/data/lookups/rows';
import type { ChatMessage, CorpsBasic, CorpsEntry, HelpRequest } from '#game/data/records';

export const corpsBasicWith = (fields: Partial<CorpsBasic> = {}): CorpsBasic => ({
  id: 7,
  name: 'Owls',
  notice: '',
  flag: 1,
  icon: 1,
  verify: JoinType.Auto,
  level: 1,
  grade: 1,
  medal: 0,
  needMedal: 50,
  members: 1,
  membersLimit: 20,
  ...fields,
});

export const CORPS_ENTRY: CorpsEntry = {
  corpsBasic: corpsBasicWith(),
  status: CorpStatus.CanJoin,
  verify: JoinType.Auto,
};

export const messageWith = (fields: Partial<ChatMessage> = {}): ChatMessage => ({
  at: 0,
  uid: 1,
  type: ChatMsgType.Talk,
  headImg: 101,
  name: 'Ann',
  msg: 'Hello',
  ...fields,
});

export const askOf = (uid: Id): HelpRequest => ({
  uid,
  name: 'Ann',
  headImg: 101,
  boxId: 1,
  currentTime: 0,
  rewards: {},
});
