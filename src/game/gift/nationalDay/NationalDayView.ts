/** The holiday event's hub: four pages, one shown at a time. */
import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { RailTabItem, type TabRail } from '#game/common/events';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { NationalPageType, PAGES } from './pages';

export class NationalTitleItem extends RailTabItem {}

export class NationalDayView extends ClosableView {
  /** The pages, by their type. */
  PageList: Node[] = [];
  Toggles!: TabRail;

  private shown = NationalPageType.Lottery;

  onOpen() {
    this.initPageToggle(this.shown);
    UIView._ins.hideView(ViewType.BattleView);
  }

  registerEvent() {
    this.listen(EventConst.CYCLE_ACTIVITITY_TOGGLE_INIT, this.initPageToggle);
    // This event also comes when the next reward for time online is due.
    this.listen(EventConst.UPDATE_MAIN_RED, this.refreshDot);
  }

  /** Opens the home screen. Not in `onClose`, which also runs when a new login closes all screens. */
  onClickClose() {
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    super.onClickClose();
  }

  private initPageToggle(tab: unknown) {
    const page = PAGES.find(({ id }) => id === tab);
    if (!page) return;
    this.PageList[this.shown].active = false;
    this.shown = page.id;
    this.PageList[this.shown].active = true;
    this.refreshDot();
  }

  private refreshDot() {
    const hasDot = (dots: (typeof PAGES)[number]['dots']) => dots.some((dot) => Data.PracticeData[dot]);
    this.Toggles.show(PAGES.map(({ dots, ...tab }) => ({ ...tab, isCheck: tab.id === this.shown, dot: hasDot(dots) })));
  }
}
