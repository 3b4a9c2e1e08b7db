/** The market, in which things are sold for money: funds and cards, deals, and the battle pass. */
import { easing, type Node, tween } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { ShopType } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { DealsPage } from './deals/DealsPage';
import { pageDots } from './dots';
import type { FundsPage } from './funds/FundsPage';
import type { MarketPage } from './MarketPage';
import { isMarketFuncUnlock } from './offers';
import type { PassPage } from './pass/PassPage';

/** The page and its tab, each counted from 1. */
type MarketData = { first?: number; second?: number };

declare module '#game/module/ViewType' {
  interface ViewData {
    MarketView: MarketData;
  }
}

const [DEALS_PAGE, PASS_PAGE] = [2, 3];
const SLIDE = { from: -200, seconds: 0.3 };

export class MarketView extends BaseView<MarketData> {
  funds!: FundsPage;
  deals!: DealsPage;
  pass!: PassPage;
  /** The parts that the pages of funds and deals share. */
  commonNode!: Node;
  btns: Choice[] = [];
  dots: Node[] = [];
  passLock!: Node;

  private page?: MarketPage;
  private readonly seen = new Set<MarketPage>();

  onOpen() {
    const { first, second } = this.data;
    this.passLock.active = !isMarketFuncUnlock(ShopType.Pass);
    this.btns[PASS_PAGE - 1].node.grey = this.passLock.active;
    this.updateRed();
    this.deals.isStaggered = first === DEALS_PAGE;
    this.select(first || DEALS_PAGE, second);
    UIView._ins.hideView(ViewType.BattleView);
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_VIP_REMAIN, () => this.page?.showTime());
    this.follow(['vip', 'battlePass', 'tower', 'barrierInfo'], this.refresh);
    this.listen(EventConst.MARKET_NORMAL_SURE_CHANGE, (choice) => {
      // The star swap raises the same event for its own choice, with a record instead of a number.
      if (typeof choice === 'number') this.deals.updateNormalSelHero(choice);
    });
  }

  onClickBottomBtns(_event: unknown, page: string) {
    playClickSound();
    this.select(Number(page));
  }

  onClickBalance(_event: unknown, goods: string) {
    playClickSound();
    showPreviewGoods({ icon: goods, num: 0 });
  }

  onClickClose() {
    playClickSound();
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    this.close();
  }

  private select(number: number, tab?: number) {
    if (number === PASS_PAGE && !isMarketFuncUnlock(ShopType.Pass)) return tellWhenPassOpens();
    const page = [this.funds, this.deals, this.pass][number - 1];
    if (page === this.page) return;
    if (this.page) this.page.node.active = false;
    this.page = page;
    choose(this.btns, number - 1);
    this.commonNode.active = page !== this.pass;
    page.node.active = true;
    page.open(tab);
    if (!this.seen.has(page)) this.slideIn(page);
  }

  private slideIn(page: MarketPage) {
    this.seen.add(page);
    this.blockInput();
    page.node.y = SLIDE.from;
    tween(page.node)
      .to(SLIDE.seconds, { y: 0 }, easing.expoInOut)
      .call(() => this.unblockInput())
      .start();
  }

  private refresh() {
    this.updateRed();
    this.page?.refresh();
  }

  private updateRed() {
    for (const [page, hasDot] of pageDots().entries()) this.dots[page].active = hasDot;
  }
}

function tellWhenPassOpens() {
  const row = Data.payOpenConditionsConfig.findLast(({ shopType }) => shopType === ShopType.Pass);
  const stage = getBarrierCfgById(row?.unlockNum ?? 1);
  Toast.show(i18n.t('UNLOCK_TIP', { 1: stage?.map ?? '?', 2: stage?.largeLevel ?? '?' }));
}
