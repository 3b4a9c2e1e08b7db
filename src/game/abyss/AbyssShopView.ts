/** The general shop: five counters, each with its own money and its own restock. */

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
import { Http, type Manner } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import {
  COIN_COUNTERS,
  COUNTERS,
  type CoinCounter,
  type Counter,
  isCounterOpen,
  lockedText,
  SPECIALS,
  takesCoins,
} from './shop/counters';
import type { Shelves } from './shop/Shelves';

export { FUNCTION_ID } from './shop/counters';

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
  /** In the order of `COUNTERS`. */
  tabs: Choice[] = [];
  locks: Node[] = [];
  shelves!: Shelves;
  goodsNode!: Node;
  saleGoodsNode!: Node;
  /** A mode's coins; gold and diamonds. */
  money1Node!: Node;
  money2Node!: Node;
  coins!: Balance;
  timeNode!: Node;
  timeLab!: Label;

  /** The tab asked for last, and the one whose goods lie on the shelves. */
  private chosen?: Counter;
  private drawn?: Counter;
  private offered = '';
  private remainCnt = 0;
  private _diamondCnt = 0;
  /** The specials' time has run out, and the server has been asked for new ones but has not sent any yet. */
  private awaitsSpecials = false;
  /** Blocks taps: until its answer the old goods are shown, but a purchase would already take one of the new. */
  private readonly refreshing = new RequestLock({ blocksInput: true });
  private readonly restocking = new RequestLock();

  onOpen() {
    this.showLocks();
    this.select(COUNTERS[(this.data?.select || 1) - 1] ?? SPECIALS);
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
    this.select(COUNTERS[Number(number) - 1]);
  }

  onClickRefresh() {
    playClickSound();
    if (this.refreshing.locked || this.chosen !== this.drawn) return;
    const counter = this.chosen ?? SPECIALS;
    const report = (video_num: number) => () => tgaLog('video', { video_type: counter.videoType, video_num });
    UIView._ins.showView(ViewType.OnhookTipQuickView, LayerType.uiLayer, {
      remainCnt: this.remainCnt,
      diamondCnt: this._diamondCnt,
      _type: COUNTERS.indexOf(counter) + FIRST_REFRESH_ROW,
      _des: () => i18n.t('SX_CS_2'),
      _callback: (payment) => this.refresh(counter, payment),
      _callback1: report(1),
      _callback2: report(2),
    });
  }

  private showLocks() {
    for (const [i, counter] of COUNTERS.entries()) this.locks[i].active = !isCounterOpen(counter);
  }

  private select(counter: Counter) {
    if (takesCoins(counter) && !isCounterOpen(counter)) return Toast.show(lockedText(counter));
    if (counter === this.chosen) return;
    this.markChosen(counter);
    this.stock();
  }

  private markChosen(counter?: Counter) {
    this.chosen = counter;
    this.shelves.isCovered = counter !== this.drawn;
    choose(this.tabs, counter ? COUNTERS.indexOf(counter) : -1);
  }

  /** Brings the chosen tab's goods. An answer for a tab that has been left is dropped. */
  private stock(manner?: Manner) {
    const counter = this.chosen;
    if (counter === SPECIALS) this.drawSpecials();
    if (!takesCoins(counter)) return;
    Http._ins.getReq(
      counter.show,
      '',
      expecting(STOCK, (stock) => this.wants(counter) && this.drawCoinShop(counter, stock)),
      () => this.wants(counter) && this.markChosen(this.drawn),
      manner,
    );
  }

  private restock() {
    closeBuyDialogs();
    this.stock();
  }

  private wants(counter: Counter) {
    return this.isOpen && this.chosen === counter;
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

  private drawCoinShop(counter: CoinCounter, stock: CoinShopStock) {
    Data.PlayerData.valdorCurrency = stock.valdorCurrency ?? Data.PlayerData.valdorCurrency;
    this.drawFrame(counter, stock);
    this.coins.show(counter.coin);
    this.shelves.fill(
      this.goodsNode,
      Data[counter.table].map((shopData) => ({ shopData, buyData: stock.gotInfo })),
    );
    if (stock.valid <= 0) return;

    let left = stock.valid;
    TimerManager.addClock(counter.clock, left).registCallBack(this, this.restock, () => this.showTime(--left));
  }

  private drawFrame(counter: Counter, { remainFreshCnt, diamondCnt, valid }: Omit<CoinShopStock, 'gotInfo'>) {
    stopClocks();
    this.drawn = counter;
    this.remainCnt = remainFreshCnt;
    this._diamondCnt = diamondCnt;
    this.money1Node.active = takesCoins(counter);
    this.money2Node.active = !takesCoins(counter);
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
      if (this.wants(SPECIALS)) this.drawSpecials();
    };
    const onFailure = () => {
      this.awaitsSpecials = true;
      if (this.wants(SPECIALS)) this.markChosen(SPECIALS);
    };
    this.restocking.getReq(ServerMsg.shop_show, '', onAnswer, onFailure);
  }

  private refresh(counter: Counter, payment: OfferPayment) {
    // A mode's shop answers with its whole new stock.
    const fields: Fields<Pick<CoinShopStock, 'diamondCnt'>> = takesCoins(counter) ? STOCK : { diamondCnt: amount };
    this.refreshing.postReq(
      counter.refresh,
      payment,
      expecting(fields, (answer) => {
        updateData(answer);
        if (counter === SPECIALS) Data.ShopData.shopDiamondCnt = answer.diamondCnt;
        if (this.wants(counter)) EventCenter.dispatchEvent(EventConst.ABYSS_SHOP_UPDATE, answer);
      }),
    );
  }

  private onRestocked(answer?: object) {
    if (this.chosen === SPECIALS) this.drawSpecials();
    else if (takesCoins(this.chosen) && fits(stock, answer)) this.drawCoinShop(this.chosen, answer);
  }
}

function stopClocks() {
  for (const { clock } of COIN_COUNTERS) TimerManager.getClock(clock)?.dispose();
}

/** Changes with every restock. A dialog that is still open would then buy other goods than it shows. */
const specialsOnOffer = () => (Data.ShopData.shopList ?? []).map(({ uuid, name }) => `${uuid} ${name}`).join();

function closeBuyDialogs() {
  UIView._ins.destroyView(ViewType.AbyssShopSaleView);
  UIView._ins.destroyView(ViewType.AbyssShopSaleExchangeView);
}
