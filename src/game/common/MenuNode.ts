/** The frame of the main scene: the top bar, and the tabs that switch between the main screens. */
import { Component, type Node, type Point, type TouchEvent } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { Rewards } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { MainMenu } from '#game/module/services/mainMenu';
import { tutorial } from '#game/module/services/tutorial';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import { isAuditHide } from '#game/platform/Platform';
import { jumpToMarketNormalView } from './jumps';
import { burstCoins } from './menu/coinBurst';
import { forgetGuild, updateCorpsShow } from './menu/guild';
import { ARTIFACT_UNLOCK, addHand, handOfTab, handOfUnlock } from './menu/hands';
import { RewardFlights } from './menu/RewardFlights';
import { hasRedDot } from './menu/redDots';
import type { TabButton } from './menu/TabButton';
import { TopBar } from './menu/TopBar';
import { indexOfTab, isLocked, lockedText, type MenuTab, requirementOf, TABS, TabId, tabOf } from './menu/tabs';
import { fitLiuhaiping, fitSafeArea } from './utils/nodes';
import { slideIn } from './widgets';

/** The hand that points at a tab is small and comes from below, or it would cover the home screen's buttons above. */
const HAND = { rise: 12, scale: 0.7 };

/** Whether the plus signs beside gold and diamonds lead to the market. */
export const isMoneyForSale = () => !isAuditHide();

export class MenuNode extends Component implements MainMenu {
  topNode!: Node;
  bottom!: Node;
  /** All seven, also those that are hidden. */
  tabs: TabButton[] = [];

  private current?: MenuTab;
  /** The tab asked for last. A screen that has loaded only after another tab was chosen is not shown. */
  private wanted?: MenuTab;
  private readonly flights = new RewardFlights();

  /** The tabs' nodes, at which the tutorial points. */
  get bottomNode() {
    return this.tabs.map(({ node }) => node);
  }

  get isSwitching() {
    return this.wanted !== this.current;
  }

  onLoad() {
    fitLiuhaiping(this.topNode);
    fitSafeArea(this.bottom);
    EventCenter.onEvent(EventConst.UPDATE_MAIN_RED, this.updateRedDot, this);
    EventCenter.onEvent(EventConst.UPDATE_ACIVITY_RED, this.updateRedDot, this);
    EventCenter.onEvent(EventConst.PLAY_UNLOCK_FUNC, this.playUnlockAni, this);
    EventCenter.onEvent(EventConst.VIEW_CHANGED, this.makeWayForHome, this);
    for (const event of [EventConst.UPDATE_USER_NAME, EventConst.CHANGE_HEAD, EventConst.STATE_RESYNCED]) {
      EventCenter.onEvent(event, this.updateUnlockFunc, this);
    }
    // Nothing in the game raises these two events. `scripts/idleNames.ts` says why they stay.
    for (const event of [EventConst.SHOW_EQUIP_QUICK_BATTLE, EventConst.SHOW_EQUIP_MATCH_BATTLE]) {
      EventCenter.onEvent(event, this.showBattleView, this);
    }
  }

  start() {
    this.updateUnlockFunc();
    this.updateRedDot();
    if (!this.wanted) this.showBattleView();
  }

  onDisable() {
    this.flights.cancelBagFlights();
  }

  onDestroy() {
    EventCenter.offOwner(this);
  }

  /** Choosing the current tab hides its screen and shows it again, with all its hooks. */
  onClickBottomBtn(tap: TouchEvent | undefined, id: TabId, onReady?: () => void) {
    if (tap) playClickSound();
    const tab = tabOf(id);
    if (isLocked(tab)) return Toast.show(lockedText(tab));
    const awaitsGuild = id === TabId.Guild && Object.keys(Data.CorpsData).length === 0;
    void this.switchTo(awaitsGuild ? (this.current ?? tabOf(TabId.Home)) : tab, onReady);
  }

  showBattleView() {
    this.onClickBottomBtn(undefined, TabId.Home);
  }

  showShopView(onReady?: () => void) {
    this.onClickBottomBtn(undefined, TabId.Shop, onReady);
  }

  showHeroView() {
    this.onClickBottomBtn(undefined, TabId.Heroes);
  }

  showActivityView() {
    const hub = tabOf(TabId.PvE);
    if (!isLocked(hub)) return this.onClickBottomBtn(undefined, hub.id);
    this.showBattleView();
    Toast.show(requirementOf(hub));
  }

  onClickSetting() {
    playClickSound();
    UIView._ins.showView(ViewType.SettingView, LayerType.uiLayer);
    tutorial.endArtUnlockGuide();
  }

  onClickCoinAdd() {
    if (!isMoneyForSale()) return;
    playClickSound();
    this.showBottom();
    jumpToMarketNormalView();
    tutorial.endArtUnlockGuide();
  }

  onClickDiamondAdd() {
    this.onClickCoinAdd();
  }

  onClickEneygyAdd() {
    playClickSound();
    this.showBottom();
    UIView._ins.showView(ViewType.EnergyGetView, LayerType.uiLayer);
    tgaLog('energy', { energy_click: 1 });
    tutorial.endArtUnlockGuide();
  }

  show() {
    this.node.active = true;
  }

  hide() {
    this.node.active = false;
  }

  showTop() {
    this.topNode.active = true;
  }

  hideTop() {
    this.topNode.active = false;
  }

  showBottom() {
    this.bottom.active = true;
  }

  hideBottom() {
    this.bottom.active = false;
  }

  updateRedDot() {
    for (const [index, tab] of TABS.entries()) {
      this.tabs[index].isLocked = isLocked(tab);
      this.tabs[index].red.active = hasRedDot(tab);
    }
  }

  updateUnlockFunc() {
    this.updateRedDot();
    const guild = tabOf(TabId.Guild);
    if (!isLocked(guild)) updateCorpsShow();
    else forgetGuild();
  }

  playUnlockAni(unlockType: number) {
    this.updateUnlockFunc();
    const hand = handOfUnlock(unlockType);
    const { x, y, active } = this.bottomNode[indexOfTab(hand.tab)];
    const added = active && addHand(this.bottom, hand, { x, y: y + HAND.rise });
    if (!added) return;
    added.scaleX *= HAND.scale;
    added.scaleY = HAND.scale;
    if (unlockType !== ARTIFACT_UNLOCK) return;
    Global.ArtUnlockGuide = true;
    Global.ArtUnlockGuideStep = 0;
  }

  showRewardsFly1({ type }: { type: string }) {
    this.flights.swarm(type);
  }

  showRewardsFly2(rewards: Rewards) {
    this.topBar?.awaitFlight(rewards);
    this.flights.flyUp(rewards);
  }

  showRewardsFlyToBag(rewards: Rewards, showBag = true, onDone?: () => void) {
    this.topBar?.awaitFlight(rewards);
    this.flights.flyToBag(rewards, showBag, onDone);
  }

  showCoinBurst(amount: number, from: Point) {
    if (this.topBar) burstCoins(amount, from, this.topBar.coinLab.node.toWorld());
  }

  /** Undefined while the bar is hidden. */
  private get topBar() {
    return this.node.getComponentsInChildren(TopBar).find(({ node }) => node.activeInHierarchy);
  }

  /** The old screen stays until the new one has loaded, so the player never looks at an empty page. */
  private async switchTo(tab: MenuTab, onReady?: () => void) {
    const views = UIView._ins;
    this.choose(tab);
    if (!views.getView(tab.view) && !(await this.load(tab))) return;
    const previous = this.current;
    if (previous) views.hideView(previous.view);
    this.current = tab;
    this.dismissHand(tab);
    views.showView(tab.view, LayerType.uiLayer, undefined, false, false, () => {
      views.changeViewOrder(ViewType.MenuNode, LayerType.uiLayer);
      onReady?.();
    });
    if (previous && previous !== tab) slideIn(views.getView(tab.view));
    if (tab.id === TabId.Shop) tgaLog('shop', { shop_click: 1 });
  }

  /** Some pages replace the home screen and show it again when they close. A tab that is open by then has to go. */
  private makeWayForHome() {
    const [home, left] = [tabOf(TabId.Home), this.current];
    if (!left || left === home || !UIView._ins.isShow(home.view)) return;
    if (!this.isSwitching) this.choose(home);
    this.current = home;
    UIView._ins.hideView(left.view);
  }

  /** Loads the tab's screen. The result says whether it has come and is still wanted. */
  private async load(tab: MenuTab) {
    const views = UIView._ins;
    views.showLoading();
    const [{ status }] = await Promise.allSettled([views.preloadView(tab.view, LayerType.uiLayer)]);
    if (!this.isValid) return false;
    views.hideLoading();
    if (this.wanted !== tab) return false;
    if (status === 'fulfilled') return true;
    this.choose(this.current);
    Toast.show(i18n.t('ERROR_2'));
    return false;
  }

  private choose(chosen?: MenuTab) {
    this.wanted = chosen;
    for (const [index, tab] of TABS.entries()) this.tabs[index].isCurrent = tab === chosen;
  }

  /** Call it before the screen opens: the shop and the hero screen read the artifact guide's step. */
  private dismissHand({ id }: MenuTab) {
    const name = handOfTab(id)?.name;
    const hand = name && this.bottom.getChildByName(name);
    if (!hand) return;
    hand.destroy();
    if (id === TabId.Shop || id === TabId.Heroes) Global.ArtUnlockGuideStep++;
  }
}
