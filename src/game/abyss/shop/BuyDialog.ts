/** A dialog that sells one kind of goods. Its `Offer` decides which request buys them. */

import type { Label, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { goodsInfo } from '#game/common/previews/goodsInfo';
import type { ItemSummary } from '#game/common/previews/ItemSummary';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { type Balance, showPrice } from '#game/common/widgets';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { Id } from '#game/data/lookups/rows';
import { updateData, updateSmithyData } from '#game/data/merge';
import type { CoinShopStock } from '#game/data/records';
import { anything, mapOf, optional, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import type { ShownText } from '#game/i18n/wording';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { Endpoint } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { COIN_SHOPS } from './shopTabs';

const Smithy = { Diamonds: 100, Silver: 101 };
/** What to say if the player has too little of a currency. Guild coins and silver are checked by the server alone. */
const SHORTAGE_TEXTS: Record<string, string | undefined> = {
  abyss: 'HERO_BUFF_74',
  arenaCoin: 'HERO_BUFF_283',
  diamond: 'LIMIT_DIAMOND',
  gold: 'HERO_SJTS_1',
  valdorCurrency: 'christma_50',
};

export interface Offer {
  goodsType: string;
  goodsNum: number;
  /** The goods key of the currency, and the whole price. */
  getType: string;
  price: number;
  /** The row in a mode's shop, or the slot among the specials. */
  id?: number;
  uuid?: number;
  /** The workshop's diamond shop (100) with its `typeId`, or its silver shop (101) with its `_id`. */
  _smithy?: number;
  typeId?: number;
  _id?: Id;
  /** The dialog sells scrolls that refresh the workshop's orders. */
  isBuyRefresh?: boolean;
  /** One more line over the button. */
  _tipString?: ShownText;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    AbyssShopSaleView: Offer;
    AbyssShopSaleExchangeView: Offer;
  }
}

interface Route {
  request: [url: string, body: string];
  isSmithy?: boolean;
  announce(gotInfo: CoinShopStock['gotInfo']): void;
}

export class BuyDialog extends ClosableView<Offer> {
  summary!: ItemSummary;
  priceSpr!: Sprite;
  priceLab!: Label;
  balance!: Balance;

  private readonly buying = new RequestLock();

  onOpen() {
    this.balance.show(this.data.getType);
    this.updateCnt();
  }

  registerEvent() {
    // The shop behind it shows whether a purchase whose answer was lost has been made.
    this.listen(EventConst.STATE_RESYNCED, this.close);
  }

  onClickBuy() {
    playClickSound();
    if (!confirmPricesAreCurrent()) return;
    const { getType, price, isBuyRefresh } = this.data;
    const shortage = SHORTAGE_TEXTS[getType];
    if (shortage && getGoodsNum(getType) < price) return this.refuse(shortage);
    const route = routeOf(this.data);
    if (!route) return;

    this.buying.postReq<string>(
      ...route.request,
      expecting({ rewards, gotInfo: optional(mapOf(anything)) }, (answer) => {
        showRewardCommon(answer.rewards, true);
        updateData(answer);
        if (route.isSmithy) updateSmithyData(answer);
        route.announce(answer.gotInfo ?? {});
        // If the player has closed this dialog and opened it again, the new one still offers what has just been bought.
        const shown = dialogOf(route);
        if (isBuyRefresh) shown?.updateCnt();
        else shown?.close();
      }),
    );
  }

  protected refuse(text: string) {
    Toast.show(i18n.t(text));
  }

  private updateCnt() {
    const { goodsType, goodsNum, getType, price } = this.data;
    this.summary.show({ icon: goodsType, num: goodsNum }, () => goodsInfo(goodsType));
    this.priceSpr.path = getRwdPath(getType);
    showPrice(this.priceLab, price, { enough: getGoodsNum(getType) >= price });
  }
}

/** The open dialog that would send the same request. */
const dialogOf = ({ request }: Route) =>
  [ViewType.AbyssShopSaleView, ViewType.AbyssShopSaleExchangeView]
    .map((path) => UIView._ins.getViewComponent<BuyDialog>(path))
    .find((dialog) => dialog?.isOpen && String(routeOf(dialog.data)?.request) === String(request));

const asking = <Form extends string>(url: Endpoint<Form>, body: NoInfer<Form>): Route['request'] => [url, body];

function routeOf({ getType, id = 0, uuid = 0, _smithy, typeId = 0, _id = 0, isBuyRefresh }: Offer): Route | undefined {
  const raise = EventCenter.dispatchEvent;
  const workshop = { isSmithy: true, announce: () => raise(EventConst.BLACKSMITH_SHOP_UPDATE) };
  if (_smithy === Smithy.Diamonds)
    return { ...workshop, request: asking(ServerMsg.smithy_diamond_buy, `id=${typeId}`) };
  if (_smithy === Smithy.Silver) return { ...workshop, request: asking(ServerMsg.smithy_silver_buy, `id=${_id}`) };
  if (isBuyRefresh) {
    return {
      ...workshop,
      request: asking(ServerMsg.smithy_buy_refresh, ''),
      announce: () => raise(EventConst.BLACKSMITH_BUY_REFRESH),
    };
  }
  if (getType === 'diamond' || getType === 'gold') {
    return {
      request: asking(ServerMsg.shop_buy, `uuid=${uuid}`),
      announce() {
        raise(EventConst.UPDATE_ARENA_TICKET);
        raise(EventConst.ABYSS_SHOP_BUY);
      },
    };
  }
  const tab = COIN_SHOPS.find(({ coin }) => coin === getType);
  return (
    tab && {
      request: asking(tab.buy, `id=${id}`),
      announce: (gotInfo) => raise(EventConst.ABYSS_SHOP_BUY, { gotInfo }),
    }
  );
}
