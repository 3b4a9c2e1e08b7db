/** Today's orders. A complete one is claimed; any other can be replaced with a new one, which costs a scroll. */

import type { Label } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { SoundType } from '#game/module/SoundType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { OrderPanel } from './orders/OrderPanel';
import { yellowClock } from './parts/ClockPlate';
import { openScreen, playSound, raise, smithy } from './state';

/** An order with more stars is never swapped without a question. */
const MOST_PLAIN_STARS = 3;

export class BlacksmithOrderView extends ClosableView {
  panels!: OrderPanel[];
  time!: Label;

  private readonly refreshing = new RequestLock();

  onOpen() {
    this.redraw();
    this.schedule(this.showTime, 1);
  }

  registerEvent() {
    this.follow(['smithyOrderInfo'], this.redraw);
  }

  onClickRefresh(_event: unknown, number?: string) {
    playClickSound();
    if (getGoodsNum('refresh') <= 0) return Toast.show(i18n.t('TJP_120'));
    const panel = this.panels[Number(number) - 1];
    const { uuid } = panel.data;
    const { noTip } = smithy().smithyOrderInfo;
    const callback = (notip: unknown) => this.refresh(panel, uuid, notip);
    if ((panel.row?.star ?? 0) > MOST_PLAIN_STARS) openScreen(ViewType.BlacksmithRefreshHighView, { uuid, callback });
    else if (noTip) callback(noTip);
    else openScreen(ViewType.BlacksmithRefreshView, { uuid, callback });
  }

  onClickClaim(_event: unknown, number?: string) {
    playClickSound();
    const { uuid, got } = this.panels[Number(number) - 1].data;
    if (got) return;
    const onClaimed = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      updateData(answer);
      raise(EventConst.BLACKSMITH_ORDER_REFRESH, EventConst.BLACKSMITH_VIEW_REFRESH);
    });
    Http._ins.postReq(ServerMsg.smithy_order_reward, `id=${uuid}`, onClaimed, undefined, { once: true });
  }

  onClickAdd() {
    playClickSound();
    const [ticket] = Data.smithyRefreshTicketsConfig;
    if (!ticket) return;
    const offer = { goodsType: 'refresh', goodsNum: ticket.num, getType: 'diamond', price: ticket.diamond };
    openScreen(ViewType.AbyssShopSaleView, { ...offer, isBuyRefresh: true });
  }

  private refresh(panel: OrderPanel, uuid: number, notip: unknown) {
    if (!confirmPricesAreCurrent()) return;
    this.refreshing.postReq(ServerMsg.smithy_order_refresh, `id=${uuid}&notip=${String(notip)}`, (answer) => {
      updateData(answer);
      raise(EventConst.BLACKSMITH_ORDER_REFRESH);
      if (!this.isOpen) return;
      panel.playArrival();
      playSound(SoundType.hero_lv_up);
    });
  }

  private redraw() {
    const { order } = smithy().smithyOrderInfo;
    this.panels.forEach((panel, i) => {
      if (order[i]) panel.data = order[i];
      else panel.node.active = false;
    });
    this.showTime();
  }

  private showTime() {
    i18nUtil.t(this.time, 'TJP_75', { 1: yellowClock(smithy().smithyOrderInfo.countdown) });
  }
}
