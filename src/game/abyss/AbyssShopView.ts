/** The general shop: five tabs, each with its own money and its own restock. */

import type { Label, Node, TouchEvent } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type Balance, type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { CoinShopStock } from '#game/data/records';
import { amount, anything, each, type Fields, fits, mapOf, optional, recordWith, spare } from '#game/data/shapes';
import { LAST_SPECIAL } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { TimerManager } from '#game/module/timers/TimerManager';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import type { OfferPayment } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { Http, type RequestOptions } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Shelves } from './shop/Shelves';
import {
  COIN_SHOPS,
  type CoinShop,
  isCoinShop,
  isTabOpen,
  lockedText,
  SHOP_TABS,
  type ShopTab,
  SPECIALS,
} from './shop/shopTabs';

export { FUNCTION_ID } from './shop/shopTabs';

/** The row of `shopRefreshConfig` that belongs to the first tab. */
const FIRST_REFRESH_ROW = 2;

const STOCK: Fields<CoinShopStock> = {
  gotInfo: spare(mapOf(anything)),
  ...each(['remainFreshCnt', 'diamondCnt'], spare(amount)),
  valid: amount,
  valdorCurrency: optional(amount),
};
const stock = recordWith(STOCK);

type ShopData = { select?: number } | undefined;

declare module '#game/module/ViewType' {
  interface ViewData {
    AbyssShopView: ShopData;
  }
}

export class AbyssShopView extends ClosableView<ShopData> {
  /** The tabs' buttons, in the order of `SHOP_TABS`. */
  tabs: Choice[] = [];
  locks: Node[] = [];
  shelves!: Shelves;
  goodsNode!: Node;
  saleGoodsNode!: Node;
  /** The first shows the player's coins of a mode, the second his gold and diamonds. */
  money1Node!: Node;
  money2Node!: Node;
  coins!: Balance;
  timeNode!: Node;
  timeLab!: Label;

  /** The tab that was tapped last, and the one whose goods are shown. */
  private chosen?: ShopTab;
  private drawn?: ShopTab;
  private offered = '';
  private remainCnt = 0;
  private _diamondCnt = 0;
  /** The specials' time has run out, and the server has been asked for new ones but has not sent any yet. */
  private awaitsSpecials = false;
  /** Blocks taps until the answer: the old goods are still shown, but a purchase would already buy one of the new. */
  private readonly refreshing = new RequestLock({ blocksInput: true });
  private readonly restocking = new RequestLock();

  onOpen() {
    this.showLocks();
    this.select(SHOP_TABS[(this.data?.select || 1) - 1]);
  }

  registerEvent() {
    this.listen(EventConst.ABYSS_SHOP_UPDATE, this.onRestocked);
    this.listen(EventConst.UPDATE_SHOP_SALE_TIME, this.onSpecialsTick);
    this.listen(EventConst.UPDATE_FUNC_ONOP_CD, ({ isEnd }) => isEnd && this.showLocks());
    this.listen(EventConst.STATE_RESYNCED, () => this.stock({ quiet: true }));
    this.follow(['shop'], this.onNewSpecials);
  }

  onClose() {
    stopClocks();
  }

  onClickBtns(_tap: TouchEvent, number: string) {
    playClickSound();
    this.select(SHOP_TABS[Number(number) - 1]);
  }

  onClickRefresh() {
    playClickSound();
    const tab = this.chosen ?? SPECIALS;
    // The price of a restock comes with the goods.
    const awaitsGoods = isCoinShop(tab) && Http._ins.isAsking(tab.show);
    if (this.refreshing.locked || awaitsGoods) return;
    const report = (video_num: number) => () => tgaLog('video', { video_type: tab.videoType, video_num });
    UIView._ins.showView(ViewType.OnhookTipQuickView, LayerType.uiLayer, {
      remainCnt: this.remainCnt,
      diamondCnt: this._diamondCnt,
      _type: SHOP_TABS.indexOf(tab) + FIRST_REFRESH_ROW,
      _des: () => i18n.t('SX_CS_2'),
      _callback: (payment) => this.refresh(tab, payment),
      _callback1: report(1),
      _callback2: report(2),
    });
  }

  private showLocks() {
    for (const [i, tab] of SHOP_TABS.entries()) this.locks[i].active = !isTabOpen(tab);
  }

  private select(tab: ShopTab) {
    if (isCoinShop(tab) && !isTabOpen(tab)) return Toast.show(lockedText(tab));
    if (tab === this.chosen) return;
    this.markChosen(tab);
    this.stock();
  }

  private markChosen(tab?: ShopTab) {
    this.chosen = tab;
    this.shelves.isCovered = tab !== this.drawn;
    choose(this.tabs, tab ? SHOP_TABS.indexOf(tab) : -1);
  }

  /** Fetches and shows the chosen tab's goods. An answer for a tab that has been left is dropped. */
  private stock(options?: RequestOptions) {
    const tab = this.chosen;
    if (tab === SPECIALS) this.drawSpecials();
    if (!isCoinShop(tab)) return;
    Http._ins.getReq(
      tab.show,
      '',
      expecting(STOCK, (stock) => this.isOnTab(tab) && this.drawCoinShop(tab, stock)),
      () => this.isOnTab(tab) && this.markChosen(this.drawn),
      options,
    );
  }

  private restock() {
    closeBuyDialogs();
    this.stock();
  }

  private isOnTab(tab: ShopTab) {
    return this.isOpen && this.chosen === tab;
  }

  /** Any answer may bring the next day's goods: an open purchase would then buy another thing than it shows. */
  private onNewSpecials() {
    if (this.chosen !== SPECIALS || this.drawn !== SPECIALS || this.offered === specialsOnOffer()) return;
    closeBuyDialogs();
    this.drawSpecials();
  }

  private drawSpecials() {
    const { shopList = [], refreshCnt = 0, shopDiamondCnt = 0, refreshTime = 0 } = Data.ShopData;
    this.offered = specialsOnOffer();
    this.drawFrame(SPECIALS, { remainFreshCnt: refreshCnt, diamondCnt: shopDiamondCnt, valid: refreshTime });
    this.shelves.fill(
      this.saleGoodsNode,
      shopList.filter(({ uuid = 0 }) => uuid >= 1 && uuid <= LAST_SPECIAL),
    );
  }

  private drawCoinShop(tab: CoinShop, stock: CoinShopStock) {
    Data.PlayerData.valdorCurrency = stock.valdorCurrency ?? Data.PlayerData.valdorCurrency;
    this.drawFrame(tab, stock);
    this.coins.show(tab.coin);
    this.shelves.fill(
      this.goodsNode,
      Data[tab.table].map((shopData) => ({ shopData, buyData: stock.gotInfo })),
    );
    if (stock.valid <= 0) return;

    let left = stock.valid;
    TimerManager.addClock(tab.clock, left).registCallBack(this, this.restock, () => this.showTime(--left));
  }

  private drawFrame(tab: ShopTab, { remainFreshCnt, diamondCnt, valid }: Omit<CoinShopStock, 'gotInfo'>) {
    stopClocks();
    this.drawn = tab;
    this.remainCnt = remainFreshCnt;
    this._diamondCnt = diamondCnt;
    this.money1Node.active = isCoinShop(tab);
    this.money2Node.active = !isCoinShop(tab);
    this.showTime(valid);
  }

  private showTime(seconds: number) {
    this.timeNode.active = true;
    write(this.timeLab, () => formatTime(seconds * 1000, true));
  }

  private onSpecialsTick({ refresh }: { refresh: boolean }) {
    if (!refresh) this.awaitsSpecials = false;
    if (this.chosen !== SPECIALS) return;
    this.showTime(Data.ShopData.refreshTime ?? 0);
    if (!refresh) return;
    if (!this.awaitsSpecials) {
      closeBuyDialogs();
      this.shelves.isCovered = true;
    }
    const onAnswer = (answer: unknown) => {
      this.awaitsSpecials = true;
      updateData(answer);
      if (this.isOnTab(SPECIALS)) this.drawSpecials();
    };
    const onFailure = () => {
      this.awaitsSpecials = true;
      if (this.isOnTab(SPECIALS)) this.markChosen(SPECIALS);
    };
    this.restocking.getReq(ServerMsg.shop_show, '', onAnswer, onFailure);
  }

  private refresh(tab: ShopTab, payment: OfferPayment) {
    // A mode's shop answers with its whole new stock.
    const fields: Fields<Pick<CoinShopStock, 'diamondCnt'>> = isCoinShop(tab) ? STOCK : { diamondCnt: amount };
    this.refreshing.postReq(
      tab.refresh,
      payment,
      expecting(fields, (answer) => {
        updateData(answer);
        if (tab === SPECIALS) Data.ShopData.shopDiamondCnt = answer.diamondCnt;
        if (this.isOnTab(tab)) EventCenter.dispatchEvent(EventConst.ABYSS_SHOP_UPDATE, answer);
      }),
    );
  }

  private onRestocked(answer?: object) {
    if (this.chosen === SPECIALS) this.drawSpecials();
    else if (isCoinShop(this.chosen) && fits(stock, answer)) this.drawCoinShop(this.chosen, answer);
  }
}

function stopClocks() {
  for (const { clock } of COIN_SHOPS) TimerManager.getClock(clock)?.dispose();
}

/** A text that changes with every restock. A dialog that stays open after one would buy other goods than it shows. */
const specialsOnOffer = () => (Data.ShopData.shopList ?? []).map(({ uuid, name }) => `${uuid} ${name}`).join();

function closeBuyDialogs() {
  UIView._ins.destroyView(ViewType.OnhookTipQuickView);
  UIView._ins.destroyView(ViewType.AbyssShopSaleView);
  UIView._ins.destroyView(ViewType.AbyssShopSaleExchangeView);
}
