/** The page of deals: one list per tab. The specials hold a hero of the player's choice. */
import { Component, type Label, type Node, type Sprite } from '#engine';
import type { HostFigure } from '#game/common/HostFigure';
import { repaintRibbon } from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { dealDots } from '../dots';
import type { MarketPage } from '../MarketPage';
import type { SideTabs } from '../MarketSheet';
import { isMarketFuncUnlock } from '../offers';
import { chosenHero, optionsOnOffer, storedChoice } from './choice';
import { DEAL_TABS, GEM_PACKS, SPECIALS, STARTER } from './dealTabs';
import type { ListedDeal } from './MarketNormalItem';

const [MINUTE, HOUR, DAY] = [60, 3600, 86_400];

export class DealsPage extends Component implements MarketPage {
  sideTabs!: SideTabs;
  host!: HostFigure;
  normalList!: BaseList<ListedDeal>;
  heading!: Node;
  ribbon!: Sprite;
  title!: Label;
  clock!: Node;
  /** The labels of the time that is left: one under the heading, one over the specials' buttons. */
  times: Label[] = [];
  normalSpecialNode!: Node;
  normalSelHeroName!: Label;

  /** Whether the starter deals appear one by one. They do when the page opens with them. */
  isStaggered = false;

  /** The shown tab, from 0; -1 before the first. */
  private index = -1;
  private choice = storedChoice();

  override onLoad() {
    this.sideTabs.showTabs(DEAL_TABS.map(({ shopType }) => shopType !== undefined && isMarketFuncUnlock(shopType)));
  }

  open(tab = 1) {
    const index = tab - 1;
    if (index === this.index) return this.refresh();
    this.index = index;
    this.sideTabs.choose(index);
    // The heading is hidden for a moment, so that its ribbon unrolls again with each tab.
    this.heading.active = false;
    this.heading.active = this.tab !== SPECIALS;
    this.normalSpecialNode.active = this.tab === SPECIALS;
    this.clock.active = this.tab.secondsLeft !== undefined;
    i18nUtil.t(this.title, this.tab.text);
    repaintRibbon(this.ribbon, this.tab === GEM_PACKS ? 'red' : 'blue');
    if (this.isStaggered && this.tab === STARTER) this.normalList.setDataProviderDelay(this.deals());
    else this.normalList.setDataProvider(this.deals());
    this.isStaggered = false;
    this.showSurroundings();
  }

  refresh() {
    this.normalList.refreshItems(this.deals());
    this.showSurroundings();
  }

  showTime() {
    const seconds = this.tab.secondsLeft?.() ?? 0;
    const [days, hours, minutes] = [seconds / DAY, (seconds % DAY) / HOUR, (seconds % HOUR) / MINUTE].map(Math.floor);
    for (const label of this.times) {
      if (days > 0) i18nUtil.t(label, 'SHOP_FUFEI12', { 1: days, 2: hours });
      else if (hours > 0) i18nUtil.t(label, 'SHOP_FUFEI13', { 1: hours, 2: minutes });
      else i18nUtil.t(label, 'SHOP_FUFEI14', { 1: minutes });
    }
  }

  updateNormalSelHero(choice: number) {
    this.choice = choice;
    this.refresh();
  }

  onClickNormalBtns(_event: unknown, tab: string) {
    playClickSound();
    if (Number(tab) - 1 !== this.index) this.open(Number(tab));
  }

  onClickNormalChange() {
    playClickSound();
    const data = { choiceArr: optionsOnOffer(), curSelIndex: this.choice };
    UIView._ins.showView(ViewType.MarketSelHeroView, LayerType.uiLayer, data);
  }

  onClickNormalGift() {
    playClickSound();
    UIView._ins.showView(ViewType.MarketNormalGiftView, LayerType.uiLayer, { curSelIndex: this.choice });
  }

  private get tab() {
    return DEAL_TABS[this.index];
  }

  private deals(): ListedDeal[] {
    const { tab, choice } = this;
    return tab.rows().map((row) => ({ tab, row, choice }));
  }

  private showSurroundings() {
    this.sideTabs.showDots(dealDots());
    this.showTime();
    const heroId = this.tab.host ?? chosenHero(this.tab.rows(), this.choice);
    const hero = heroId === undefined ? undefined : getHeroInfoById(heroId);
    this.host.show(heroId);
    if (hero && this.tab === SPECIALS) write(this.normalSelHeroName, () => i18n.t('HERO_BUFF_535') + i18n.t(hero.name));
  }
}
