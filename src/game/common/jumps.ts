/** Jumps to the main tabs and to the screens behind them. */
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { mainMenu } from '#game/module/services/mainMenu';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { TABS } from './menu/tabs';

const MarketPage = { Packs: 2, BattlePass: 3 };

/** What the jumps ask of `BattleView`. */
export interface HomeScreen {
  onClickSign(): void;
  onClickBarrier(): void;
  onClickOnHookRwd(): void;
  /** Opens waiting news, or the day's offer. */
  firstLoadShow(): void;
}

/** Closes all that lies over the tabs: a screen that stays open under the next tab ignores its next opening. */
export function leaveForTabs() {
  const lasting: ViewType[] = [ViewType.MenuNode, ...TABS.map(({ view }) => view)];
  const layer = UIView._ins.layerMap[LayerType.uiLayer];
  for (const [view, { parent }] of [...UIView._ins.winMap].reverse()) {
    if (parent === layer && !lasting.includes(view)) UIView._ins.destroyView(view);
  }
}

/** Opens the home tab. */
export function jumpToMatch() {
  menuUnlessShown(ViewType.BattleView)?.showBattleView();
}

export function jumpToSign() {
  goHome()?.onClickSign();
}

/** Leads on to the campaign's next fight or chapter. */
export function jumpToBarrier() {
  goHome()?.onClickBarrier();
}

/** Opens the chest with the patrol's pay. */
export function jumpToOnHook() {
  goHome()?.onClickOnHookRwd();
}

export function jumpToShopView(onReady?: () => void) {
  menuUnlessShown(ViewType.ShopView)?.showShopView(onReady);
}

export function jumpToHeroView() {
  menuUnlessShown(ViewType.HeroView)?.showHeroView();
}

/** Opens the hub of the modes that are fought against monsters. */
export function jumpToActivityView() {
  menuUnlessShown(ViewType.ActivityView)?.showActivityView();
}

export function jumpToTaskView() {
  jumpToMatch();
  UIView._ins.showView(ViewType.TaskView, LayerType.uiLayer, { index: 1 });
}

export function jumpToStatueView() {
  jumpToMatch();
  const asker = UIView._ins.getViewComponent(ViewType.BattleView);
  new RequestLock({ opensPage: true, asker }).getReq(
    ServerMsg.statue_show,
    '',
    expecting({}, ({ statueInfo }) => {
      updateData({ statueInfo });
      UIView._ins.showView(ViewType.StatueView, LayerType.uiLayer);
    }),
  );
}

export function jumpToMarketView(onReady?: () => void) {
  jumpToMatch();
  UIView._ins.showView(ViewType.MarketView, LayerType.uiLayer, { first: MarketPage.BattlePass }, false, false, onReady);
}

export function jumpToMarketNormalView(subTab?: number) {
  jumpToMatch();
  UIView._ins.showView(ViewType.MarketView, LayerType.uiLayer, { first: MarketPage.Packs, second: subTab });
}

function goHome() {
  jumpToMatch();
  return UIView._ins.getViewComponent<HomeScreen>(ViewType.BattleView);
}

function menuUnlessShown(tab: ViewType) {
  return UIView._ins.isShow(tab) ? undefined : mainMenu();
}
