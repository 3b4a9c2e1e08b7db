/** A new zone's festival: a tab for each sub-event that runs. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { TabRail } from '#game/common/events';
import { Data } from '#game/data/Data';
import type { NewZoneEventName } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { HubPage } from '../perks/HubPage';
import { isOffered, PerksToggleItem, type TabEntry } from '../perks/PerksToggleItem';
import { getToggleInfo, isSubEvent, SUB_EVENTS } from './subEvents';

/** The page for races shows a lower part of the square than the others, with a stage, and has the time further left. */
const RACE_LAYOUT = { lift: 260, timeShift: -109 };

export class NewZoneView extends ClosableView {
  rail!: TabRail;
  pages: HubPage<NewZoneEventName>[] = [];
  remain!: Label;
  timePlate!: Node;
  ground!: Node;

  private shown?: NewZoneEventName;

  onOpen() {
    this.timePlate.active = false;
    this.switchTo(this.tabEntries().find(isOffered)?.eventType);
  }

  registerEvent() {
    this.listen(EventConst.CYCLE_ACTIVITITY_TOGGLE_INIT, this.switchTo);
    this.follow(['grandInfo'], this.updateTabs);
  }

  onClickClose() {
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    super.onClickClose();
  }

  onClickBtnDate() {
    playClickSound();
    UIView._ins.showView(ViewType.NewZoneDateView, LayerType.uiLayer);
  }

  private switchTo(name?: string | number) {
    if (!isSubEvent(name) || name === this.shown) return;
    if (this.shown) this.pages[SUB_EVENTS[this.shown].page].leave();
    this.shown = name;
    const page = this.pages[SUB_EVENTS[name].page];
    page.data = name;
    page.enter();

    const { lift, timeShift } = page === this.pages[0] ? RACE_LAYOUT : { lift: 0, timeShift: 0 };
    this.ground.y = lift;
    Object.assign(this.timePlate, { active: true, x: timeShift });
    this.updateRemain();
    this.unschedule(this.updateRemain);
    this.schedule(this.updateRemain, 1);
    this.updateTabs();
  }

  private updateRemain() {
    const { shown } = this;
    if (!shown) return;
    const time = () => `<color=#47CAB9>${formatTime(getToggleInfo(shown).countdown * 1000, true)}</color>`;
    const line = () => i18n.t('HERO_BUFF_209', { 1: time() });
    write(this.remain, () => `<b><outline color=#000000 width=2>${line()}</outline></b>`);
  }

  private updateTabs() {
    this.rail.show(PerksToggleItem.tabsOf(this.tabEntries()));
  }

  /** The tabs, in the order of the sub-events. */
  private tabEntries(): TabEntry[] {
    return Object.entries(SUB_EVENTS).flatMap(([name, { mark, text }]) => {
      const row = Data.grandUnlocksConfig.find(({ eventType }) => eventType === name);
      if (!row) return [];
      const { dot, freeDot, hide } = getToggleInfo(row.eventType);
      return {
        ...row,
        mark,
        text,
        dot: dot || freeDot,
        isCheck: name === this.shown,
        _isUnlock: !hide,
        _isEnd: Boolean(hide),
      };
    });
  }
}
