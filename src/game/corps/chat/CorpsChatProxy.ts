/** The chat's store: the messages on show, which of them have a line with the time, and how their text is written. */
import { clock, escapeMarkup } from '#engine';
import { ChatMsgType } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { isHasCorps } from '#game/data/lookups/corps';
import type { ChatMessage } from '#game/data/records';
import { inMilliseconds, timeAgo } from '#game/i18n/timeFormat';
import { pushReceivers } from '#game/network/pushes';

export type ShownMessage = ChatMessage & { showTimeLine: boolean };

const MOST_ON_SHOW = 100;
const emojiLength = 16;
/** The least time between two messages that have a line with the time, in the unit of `at`. */
const timeLineSpacing = 300;

/** The messages, the newest first. */
const ChatMsgData = { corpsChatList: [] as ShownMessage[] };
/** In milliseconds, as the player's own messages are, whatever the server writes. */
let latestTimeLine: number | undefined;

function show(message: ChatMessage) {
  const at = inMilliseconds(message.at);
  const spacing = timeLineSpacing * (at / message.at);
  const showTimeLine =
    latestTimeLine === undefined || (at - latestTimeLine > spacing && timeAgo(at) !== timeAgo(latestTimeLine));
  if (showTimeLine) latestTimeLine = at;
  ChatMsgData.corpsChatList.unshift({ ...message, showTimeLine });
}

function pieceOf(piece: string) {
  const emoji = piece.includes('emoji') ? Number.parseInt(piece.slice('emoji'.length), 10) : -1;
  if (!(emoji >= 0 && emoji < emojiLength)) return escapeMarkup(piece);
  return `<img src='images/corps/emoji/chat_emoji_${emoji}' width=30 height=30/>`;
}

const ChatProxy = {
  updateCorpsMsgList() {
    if (!isHasCorps()) return;
    ChatProxy.cleanCorpsMsgList();
    for (const message of Data.CorpsData.corpsMsgList?.slice(0, MOST_ON_SHOW).reverse() ?? []) show(message);
  },

  /** Makes a message of the player's, without adding it to the list. */
  getChatMsgData(msg: string, type = ChatMsgType.Talk, name = Data.PlayerData.name): ChatMessage {
    const { uid, headImg } = Data.PlayerData;
    return { at: clock.now(), uid, headImg, type, name, msg };
  },

  addCorpsMsg(message: ChatMessage) {
    Data.CorpsData.corpsMsgList ??= [];
    Data.CorpsData.corpsMsgList.unshift(message);
    show(message);
    const shown = ChatMsgData.corpsChatList;
    if (shown.length <= MOST_ON_SHOW) return;
    shown.length = MOST_ON_SHOW;
    const oldest = shown[MOST_ON_SHOW - 1];
    oldest.showTimeLine = true;
    latestTimeLine = Math.max(latestTimeLine ?? 0, inMilliseconds(oldest.at));
  },

  /** Makes markup of a message. Only emoji codes, such as |emoji3|, become tags; everything else is escaped. */
  getContent: (msg: string) => msg.split('|').map(pieceOf).join(''),

  cleanCorpsMsgList() {
    latestTimeLine = undefined;
    ChatMsgData.corpsChatList = [];
  },
};

export const chat = { ChatMsgType, emojiLength, timeLineSpacing, ChatMsgData, ChatProxy };

pushReceivers.addCorpsMsg = ChatProxy.addCorpsMsg;
pushReceivers.cleanCorpsMsgList = ChatProxy.cleanCorpsMsgList;
