/** Every purchase for money, on every channel. `pay/` has what each channel does. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Global } from '#game/data/Global';
import { listOf, spare, text } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { afLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { isMiniGame, platform } from '#game/platform/Platform';
import { payInApp } from './pay/apps';
import { DELIVERY, getReward, refreshPaySuccess } from './pay/delivery';
import { payInMiniGame } from './pay/miniGames';
import { checkOrder } from './pay/OrderPoll';
import { createOrder, isPaying, type PurchaseRequest } from './pay/order';
import {
  dispatchKeptPurchases,
  googleCreateDispatch,
  googleCreateOrder,
  payInStore,
  twIosDispatch,
} from './pay/stores';

export class WXPayManager {
  static readonly _ins = new WXPayManager();

  /** The caller hears nothing back: the rewards are shown, and the purchase events tell its screen to redraw. */
  pay(request: PurchaseRequest) {
    if (isPaying()) return;
    afLog('click_button');
    const { payments } = platform;
    if (!payments) Toast.show(i18n.t('SHOP_SALE_OUT'));
    else if (payments.kind === 'miniGame') payInMiniGame(payments, request);
    else if (payments.kind === 'app') payInApp(payments, request);
    else if (payments.kind === 'store') payInStore(payments, request);
    else createOrder(ServerMsg.pay_test, request, expecting(DELIVERY, refreshPaySuccess));
  }

  /** Claims what was paid and never delivered. */
  check() {
    dispatchKeptPurchases();
    const onListed = expecting({ orderNo: spare(listOf(text)) }, ({ orderNo }) => {
      if (orderNo.length === 0) EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
      for (const orderId of orderNo) getReward(orderId);
    });
    Http._ins.postReq(ServerMsg.pay_check, '', onListed);
  }

  /** Looks for new payments when the player returns: on iOS, the players of mini-games pay outside the game. */
  onForeground() {
    if (!isMiniGame() || platform.os !== 'ios') return;
    if (Global.isQQ && Global.QQSDKOrder) checkOrder(Global.QQSDKOrder);
    this.check();
  }

  /** Takes the stores' reports of purchases, which wait until the main scene calls this. */
  watchStore() {
    const store = platform.payments;
    if (store?.kind !== 'store') return;
    platform.watchHost({
      onGooglePaid: (purchase) => googleCreateOrder(store, purchase),
      onGoogleConsumed: googleCreateDispatch,
      onApplePaid: (order, receipt) => twIosDispatch(store, order, receipt),
    });
  }
}
