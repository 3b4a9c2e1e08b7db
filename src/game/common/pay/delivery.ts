/** The end of every purchase: the server's delivery is fetched, shown, merged and announced. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Global } from '#game/data/Global';
import { isVip } from '#game/data/lookups/purchases';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { optional, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { encodeContent } from '#game/network/encoding';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';

export const DELIVERY = { rewards: optional(rewards) };

/** The events by which all screens that sell something redraw. `GET_NEW_HERO` has been raised before them. */
const PURCHASE_EVENTS = [
  EventConst.UPDATE_VIP_VIEW,
  EventConst.UPDATE_FIRSTRECHARGE,
  EventConst.UPDATE_FIRSTRECHARGE_VIEW,
  EventConst.UPDATE_GIFT1,
  EventConst.UPDATE_MARKET,
  EventConst.UPDATE_ARENA_TICKET,
  EventConst.UPDATE_ACTIVE_PAGE,
  EventConst.NATIONAL_GIFT_UPDATE,
  EventConst.UPDATE_DEGG_MINE_BP_VIEW,
];

export function getReward(orderId: string) {
  const id = encodeContent(orderId);
  const onDelivered = expecting(DELIVERY, refreshPaySuccess);
  const qq = platform.os === 'ios' ? ServerMsg.pay_on_qq_pexa_dispatch : ServerMsg.pay_on_qq_midas_dispatch;
  if (Global.isQQ) Http._ins.postReq(qq, `orderId=${id}`, onDelivered);
  else Http._ins.postReq(ServerMsg.pay_reward, `order=${id}`, onDelivered);
}

export function refreshPaySuccess(answer: { rewards?: Rewards }) {
  const wasVip = isVip();
  if (answer.rewards && Object.keys(answer.rewards).length > 0) showRewardCommon(answer.rewards, true);
  else Toast.show(i18n.t('SHOP_FUFEI48'));
  updateData(answer);
  for (const event of PURCHASE_EVENTS) EventCenter.dispatchEvent(event);
  if (!wasVip && isVip()) UIView._ins.showView(ViewType.VipOpenView, LayerType.uiLayer);
  if (UIView._ins.isShow(ViewType.MarketBpBuyView)) UIView._ins.destroyView(ViewType.MarketBpBuyView);
}
