/** The page of offers that are paid for once and pay back over time: two funds and the month cards. */
import { Component, type Label, type Node } from '#engine';
import type { HostFigure } from '#game/common/HostFigure';
import { getPriceLabById } from '#game/common/utils/prices';
import { WXPayManager } from '#game/common/WXPayManager';
import { ShopType } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { intToRoman } from '#game/i18n/numberFormat';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { fundDots } from '../dots';
import type { MarketPage } from '../MarketPage';
import type { SideTabs } from '../MarketSheet';
import { isMarketFuncUnlock } from '../offers';
import { FUNDS, type Fund, isPackageCurRoundShow, rowsOfRound } from './funds';
import type { Milestone } from './MarketGiftItem';
import type { MonthCard } from './MonthCard';

/** The heroes who present the tabs, in their order. */
const HOSTS = [105, 106, 408];
const CARDS_TAB = 3;

export class FundsPage extends Component implements MarketPage {
  sideTabs!: SideTabs;
  host!: HostFigure;
  fundNode!: Node;
  promise!: Label;
  buyButton!: Node;
  price!: Label;
  list!: BaseList<Milestone>;
  cardsNode!: Node;
  cards: MonthCard[] = [];

  /** The shown tab, from 0; -1 before the first. */
  private index = -1;
  /** The round that each fund shows. The last one stays on the screen when it is finished. */
  private readonly shownRounds = FUNDS.map((fund) => fund.state().round ?? 1);

  override onLoad() {
    const funds = FUNDS.map((fund) => isMarketFuncUnlock(fund.shopType) && isPackageCurRoundShow(fund));
    this.sideTabs.showTabs([...funds, isMarketFuncUnlock(ShopType.MonthCards)]);
  }

  open(tab = CARDS_TAB) {
    const index = tab - 1;
    const isOther = index !== this.index;
    this.index = index;
    this.sideTabs.choose(index);
    this.host.show(HOSTS[index]);
    this.fundNode.active = this.fund !== undefined;
    this.list.node.active = this.fund !== undefined;
    this.cardsNode.active = this.fund === undefined;
    if (isOther && this.fund) this.list.setDataProvider(this.milestones(this.fund));
    this.refresh();
  }

  refresh() {
    this.sideTabs.showDots(fundDots());
    this.followRounds();
    const { fund } = this;
    if (!fund) {
      for (const card of this.cards) card.redraw();
      return;
    }
    const price = () => `${i18n.t('SHOP_FUFEI10')} ${getPriceLabById(fund.product)}`;
    i18nUtil.t(this.promise, fund.texts.promise);
    i18nUtil.t(this.price, 'COMMON_NULL', { 1: price });
    this.buyButton.active = fund.state().paidRound !== this.shownRounds[this.index];
    this.list.refreshItems(this.milestones(fund));
  }

  showTime() {
    for (const card of this.cards) card.showTime();
  }

  onClickTimeBtns(_event: unknown, tab: string) {
    playClickSound();
    if (Number(tab) - 1 !== this.index) this.open(Number(tab));
  }

  onClickGiftBuy() {
    playClickSound();
    if (this.fund) WXPayManager._ins.pay({ purchaseId: this.fund.product });
  }

  onClickBtnMonthInfo() {
    playClickSound();
    const data = { title: () => i18n.t('SHOP_FUFEI17'), des: () => i18n.t('HERO_BUFF_223') };
    UIView._ins.showView(ViewType.MCHelpView, LayerType.uiLayer, data);
  }

  private get fund() {
    return FUNDS.at(this.index);
  }

  private milestones(fund: Fund): Milestone[] {
    return rowsOfRound(fund, this.shownRounds[this.index]).map((row) => ({ fund, row }));
  }

  private followRounds() {
    for (const [index, fund] of FUNDS.entries()) {
      this.shownRounds[index] = rowsOfRound(fund)[0]?.round ?? this.shownRounds[index];
      this.sideTabs.rename(index, () => i18n.t(fund.texts.name) + intToRoman(this.shownRounds[index] - 1));
    }
  }
}
