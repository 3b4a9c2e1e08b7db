/** The perks hub, which the players know as "Benefits". It shows one of its pages at a time. */
import { EventConst } from '#game/base/EventConst';
import type { TabRail } from '#game/common/events';
import { isFunctionUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { type HubPage, SHOWN_RECORDS } from './HubPage';
import { isOffered, PerksToggleItem, type TabEntry } from './PerksToggleItem';

/** The index of each page's node. */
export const PerksEventType = { welfareDraw: 0, welfareSign: 1, welfareLevel: 2, welfarePurchase: 3 };

const PAGES = [
  { name: 'welfareDraw', info: 'drawInfo', mark: 'circus', text: 'JC_FL_1' },
  { name: 'welfareSign', info: 'signInfo', mark: 'calendar', text: 'JC_FL_2' },
  { name: 'welfareLevel', info: 'levelInfo', mark: 'chart', text: 'JC_FL_4' },
  { name: 'welfarePurchase', info: 'purchaseInfo', mark: 'moneyBox', text: 'JC_FL_3' },
] as const;

export class PerksView extends ClosableView {
  rail!: TabRail;
  PageNodes: HubPage[] = [];

  private shown?: (typeof PAGES)[number];

  onOpen() {
    UIView._ins.hideView(ViewType.BattleView);
    this.switchTo(this.tabEntries().find(isOffered)?.eventType);
  }

  registerEvent() {
    this.listen(EventConst.CYCLE_ACTIVITITY_TOGGLE_INIT, this.switchTo);
    this.follow(SHOWN_RECORDS, this.updateTabs);
  }

  onClickClose() {
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    super.onClickClose();
  }

  private switchTo(name?: string | number) {
    const page = PAGES.find((one) => one.name === name);
    if (!page || page === this.shown) return;
    if (this.shown) this.PageNodes[PerksEventType[this.shown.name]].leave();
    this.shown = page;
    this.PageNodes[PerksEventType[page.name]].enter();
    this.updateTabs();
  }

  private updateTabs() {
    this.rail.show(PerksToggleItem.tabsOf(this.tabEntries()));
  }

  /** The tabs, in the order of the pages. */
  private tabEntries(): TabEntry[] {
    const moreNews = { levelInfo: Data.VipData.valdorDot, purchaseInfo: Data.PerksData.purchaseInfo.FreeDot };
    return PAGES.flatMap(({ name, info, mark, text }) => {
      const row = Data.welfareUnlocksConfig.find(({ eventType }) => eventType === name);
      if (!row) return [];
      const { Dot, Hide } = Data.PerksData[info];
      const dot = Dot || ((info === 'levelInfo' || info === 'purchaseInfo') && moreNews[info]);
      const _isUnlock = isFunctionUnlock(row.unlockCondition, row.unlockNum);
      return { ...row, mark, text, dot, _isUnlock, _isEnd: Boolean(Hide), isCheck: name === this.shown?.name };
    });
  }
}
