/** Fetches the guild's records again, and tells whoever shows them. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { isHasCorps } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import type { ChatMessage } from '#game/data/records';
import { Http, type Manner } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { isOwnId } from '../players/playerActions';

export const updateCorpsShow = (manner?: Manner) => fetchGuild(ServerMsg.corps_show, manner);
export const updateCorpsBasic = () => fetchGuild(ServerMsg.corps_basic);

export function updateCorpsAskList() {
  Http._ins.getReq(ServerMsg.corps_ask_list, '', (answer) => {
    updateData(answer);
    const hasOwn = Data.CorpsData.corpsAskList?.some(({ uid }) => isOwnId(uid));
    if (!hasOwn) updateData({ corpsAskExist: 0 });
    announceGuild();
    EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_HELP_LIST);
  });
}

export function forgetGuild() {
  Data.CorpsData = {};
  announceGuild();
  EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
}

export function announceGuild() {
  EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_MAIN_VIEW);
}

function fetchGuild(url: string, manner?: Manner) {
  const { corpsMsgList: talk = [] } = Data.CorpsData;
  const known = talk.length;
  const onFetched = (answer: unknown) => {
    const { firstJoinCorps } = Data.CorpsData;
    updateData(answer);
    // The server says it once, and the welcome waits until the guild's tab is opened.
    if (firstJoinCorps && isHasCorps()) Data.CorpsData.firstJoinCorps = firstJoinCorps;
    keepMessages(talk.slice(0, talk.length - known));
    announceGuild();
  };
  Http._ins.getReq(url, '', onFetched, undefined, manner);
}

/** They were pushed since the guild was asked for: its answer may have been written before. */
function keepMessages(pushed: ChatMessage[]) {
  const { corpsMsgList: talk = [] } = Data.CorpsData;
  // The player's own went out ahead of that request.
  const isMissing = ({ uid, at, msg }: ChatMessage) =>
    !isOwnId(uid) && !talk.some((other) => other.uid === uid && other.at === at && other.msg === msg);
  talk.unshift(...pushed.filter(isMissing));
}
