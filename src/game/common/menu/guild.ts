/**
 * Fetches the guild's records again, and tells the screens that show them. While such a fetch is still to be sent, no
 * second one is queued: the first will bring the later news too. Otherwise the player's own requests would wait behind
 * a fetch for each deed of a busy guild.
 */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { isHasCorps } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import type { ChatMessage } from '#game/data/records';
import { Http, type RequestOptions } from '#game/network/Http';
import { isInChat } from '#game/network/pushes';
import { ServerMsg } from '#game/network/ServerMsg';
import { isOwnId } from '../players/playerActions';

export const updateCorpsShow = (options?: RequestOptions) => fetchGuild(ServerMsg.corps_show, options);
export const updateCorpsBasic = () => fetchGuild(ServerMsg.corps_basic);

export function updateCorpsAskList() {
  if (Http._ins.isWaiting(ServerMsg.corps_ask_list)) return;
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

function fetchGuild(url: string, options?: RequestOptions) {
  if (Http._ins.isWaiting(url)) return;
  const pushed: ChatMessage[] = [];
  const note = () => pushed.unshift(...(Data.CorpsData.corpsMsgList ?? []).slice(0, 1));
  const stopNoting = () => EventCenter.offOwner(pushed);
  EventCenter.onEvent(EventConst.UPDATE_CORPS_CHAT_ADD_MSG, note, pushed);
  const onFetched = (answer: unknown) => {
    stopNoting();
    const { firstJoinCorps } = Data.CorpsData;
    updateData(answer);
    // The server sends this once only, but the welcome waits until the guild's tab is opened.
    if (firstJoinCorps && isHasCorps()) Data.CorpsData.firstJoinCorps = firstJoinCorps;
    // The answer may lack the messages that were pushed while it was on its way.
    Data.CorpsData.corpsMsgList?.unshift(...pushed.filter((message) => !isInChat(message)));
    announceGuild();
  };
  Http._ins.getReq(url, '', onFetched, stopNoting, options);
}
