/** What several of the guild's screens do alike: join, leave, ask first, and open a card. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { announceGuild } from '#game/common/menu/guild';
import { isOwnId, showPlayerCard } from '#game/common/players';
import { CorpStatus } from '#game/data/Const';
import { corpsEntry } from '#game/data/corpsShapes';
import { Data } from '#game/data/Data';
import { getCorpsMemberInfo, isHasCorps } from '#game/data/lookups/corps';
import type { Id } from '#game/data/lookups/rows';
import { updateData } from '#game/data/merge';
import { PLAYER_CARD } from '#game/data/playerShapes';
import type { CorpsEntry } from '#game/data/records';
import { listOf } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import type { TextValues } from '#game/i18n/wording';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { encodeContent } from '#game/network/encoding';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { chat } from './chat/CorpsChatProxy';

/** The motto to show. Left out, it is that of the player's own guild. */
export const getTipNotice = (notice = Data.CorpsData.corpsBasic?.notice) => notice || i18n.t('LEGION_38');

export const mayJoin = ({ status }: CorpsEntry) => status !== CorpStatus.Applied && status !== CorpStatus.Cannot;

/** Joins the guild, or applies for it. */
export function joinCorps(request: RequestLock, entry: CorpsEntry, onAnswered?: () => void) {
  if (!mayJoin(entry)) return;
  playClickSound();
  const { id } = entry.corpsBasic;
  request.postReq(ServerMsg.corps_join, `cid=${id}`, (answer) => {
    // The answer to an application may be a word, nothing, or only what else has changed.
    if (answer && typeof answer !== 'string') updateData(answer);
    if (isHasCorps()) announceGuild();
    else EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_REFRESH_JOIN_LIST, id);
    onAnswered?.();
  });
}

/** Leaves or disbands the guild: the server knows by the player's post which of the two it is. */
export function quitCorps(request: RequestLock) {
  request.postReq(
    ServerMsg.corps_quit,
    '',
    expecting({}, (answer) => {
      Object.assign(Data.CorpsData, { corpsBasic: undefined, corpsMsgList: [], corpsAskList: [] });
      chat.ChatProxy.cleanCorpsMsgList();
      updateData(answer);
      for (const view of [ViewType.CorpsDisbandView, ViewType.CorpsMenberView]) UIView._ins.destroyView(view);
      announceGuild();
    }),
  );
}

export function searchCorps(request: RequestLock, cid: string | number, onFound: (found: CorpsEntry[]) => void) {
  const onAnswer = expecting({ corpsSearchList: listOf(corpsEntry) }, (answer) => onFound(answer.corpsSearchList));
  request.postReq(ServerMsg.corps_search, `cid=${encodeContent(cid)}`, onAnswer);
}

/** Opens a member's card, or the plain card of a player who has left the guild. The player's own is never opened. */
export function showCardOf(request: RequestLock, uid: Id) {
  if (isOwnId(uid)) return;
  playClickSound();
  const member = getCorpsMemberInfo(uid);
  if (member) UIView._ins.showView(ViewType.CorpsPlayerInfoView, LayerType.uiLayer, member);
  else request.postReq(ServerMsg.cave_opponent_detail, `op=${uid}`, expecting(PLAYER_CARD, showPlayerCard));
}

export function confirmFirst(question: string, values: TextValues, endFunc: () => void) {
  const tip = { winType: 2, title: () => i18n.t('MINING_TIPS38'), des: () => i18n.t(question, values), endFunc };
  UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, tip);
}
