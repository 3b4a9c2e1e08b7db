/** What each push of the server does in the client. */
import { reportError } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { chatMessage } from '#game/data/corpsShapes';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { ChatMessage } from '#game/data/records';
import { BrokenAnswer, fits, isRecord } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { NYTaskComplete } from '#game/module/effects/hints';
import { Toast } from '#game/module/Toast';
import { afLog } from './analytics';
import { Http } from './Http';
import { ServerMsg } from './ServerMsg';

type Content = Record<string, unknown>;

const ATTRIBUTION = [
  'af_lv40',
  'af_time30',
  'af_time60',
  'adwatch',
  'adwatch_3',
  'adwatch_5',
  'adwatch_7',
  'adwatch_10',
];

/** What pushes ask of the guild chat, which lies above the network and puts its own functions here. */
export const pushReceivers = {
  /** Until the guild chat is there to add its time lines, a message only goes into the guild's record. */
  addCorpsMsg(message: ChatMessage) {
    Data.CorpsData.corpsMsgList ??= [];
    Data.CorpsData.corpsMsgList.unshift(message);
  },
  cleanCorpsMsgList: undefined as (() => void) | undefined,
};

/** The chat messages that have come by a push, not with an answer. */
const pushed = new WeakSet<ChatMessage>();

/** An answer may bring a message ahead of its push. Two pushes with the same words in one second are two messages. */
export function isInChat(message: ChatMessage) {
  const { uid, at, msg } = message;
  const isSame = (other: ChatMessage) => other.uid === uid && other.at === at && other.msg === msg;
  return Data.CorpsData.corpsMsgList?.some((other) => other === message || (!pushed.has(other) && isSame(other)));
}

/** A push that cannot be used is reported, and what it may have meant comes with the whole state. */
export function handlePush(frame: string) {
  try {
    actOn(frame);
  } catch (error) {
    reportError(error, 'A push');
    // Another server may always write this push so, and each one would cost a new login.
    if (Http._ins.speaksExtensions) Http._ins.refetchState();
  }
}

function actOn(frame: string) {
  const { type, content: text } = parse(frame) ?? {};
  const content = parse(text);
  switch (type) {
    case 'corps:basic':
    case 'corps:medal':
      return EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_DATA_BASIC);
    case 'corps:ask':
      return EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_DATA_ASK_LIST);
    case 'corps:join':
    case 'corps:remove':
      return EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_SHOW);
    case 'corps:disband':
      return onDisbanded();
    case 'corps:dot':
      if (!content) return;
      updateData(content);
      return EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_MAIN_VIEW);
    case 'corps:chat':
      if (!content) return;
      if (!fits(chatMessage, content)) throw new BrokenAnswer(['content']);
      if (isInChat(content)) return;
      pushed.add(content);
      pushReceivers.addCorpsMsg(content);
      return EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_CHAT_ADD_MSG);
    case 'mailDot':
      return updateData({ mailDot: 1 });
    case 'inviteDot':
      if (!Data.PlayerData.inviteInfo) return;
      Data.PlayerData.inviteInfo.inviteDot = 1;
      return EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
    case 'pinRecord':
      if (!Data.PlayerData.pinnacleDot) return;
      Data.PlayerData.pinnacleDot.recordDot = 1;
      return EventCenter.dispatchEvent(EventConst.UPDATE_ACIVITY_RED);
    case 'rabbit':
      if (!content || !Number.isInteger(Number(content.id))) return;
      return NYTaskComplete({ taskType: content.type === 'd' ? 0 : 1, taskId: Number(content.id) });
    default:
      if (typeof type === 'string' && ATTRIBUTION.includes(type)) afLog(type);
  }
}

function onDisbanded() {
  Http._ins.getReq(ServerMsg.corps_show, '', (answer) => {
    Object.assign(Data.CorpsData, { corpsBasic: undefined, corpsMsgList: [], corpsAskList: [] });
    pushReceivers.cleanCorpsMsgList?.();
    updateData(answer);
    EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_MAIN_VIEW);
  });
  Toast.show(i18n.t('LEGION_101'));
}

function parse(text: unknown): Content | undefined {
  try {
    const value: unknown = JSON.parse(String(text));
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
