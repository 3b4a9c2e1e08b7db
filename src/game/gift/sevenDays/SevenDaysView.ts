/** A new player's seven days of tasks; their points open one row of prizes. */
import { easing, type Node, tween } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { TabRail } from '#game/common/events';
import type { Countdown } from '#game/common/widgets';
import type { SevenDayRecord, SevenDayTaskState } from '#game/data/records';
import { fits, isRecord, optional } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { PointTrack } from './PointTrack';
import { type SevenDaysData, sevenDay } from './record';
import type { ListedTask } from './SevenDaysTaskItem';
import { type DayTab, dayTab } from './SevenDaysToggleItem';

const PANEL_HEIGHT = 900;
const turnOf = ({ canGot, hasGot }: SevenDayTaskState) => (canGot ? 0 : hasGot ? 2 : 1);

export class SevenDaysView extends BaseView<SevenDaysData> {
  rail!: TabRail<DayTab>;
  tasks!: BaseList<ListedTask>;
  track!: PointTrack;
  countdown!: Countdown;
  timePanel!: Node;
  panel!: Node;
  title!: Node;
  hero!: Node;
  back!: Node;

  private day = 1;

  onOpen() {
    UIView._ins.hideView(ViewType.BattleView);
    const record = this.data.sevenDay;
    if (!record) return this.leave();
    this.day = Number(Object.entries(record.days).find(([, { unlock, full }]) => unlock && !full)?.[0] ?? 1);
    this.showTime(record.valid ?? 0);
    this.showDay(record);
    this.track.show(record);
    this.actShow();
  }

  registerEvent() {
    this.listen(EventConst.SEVENDAYS_UPDATE, this.takeAnswer);
    this.listen(EventConst.CYCLE_ACTIVITITY_TOGGLE_INIT, this.selectDay);
    // A claim whose answer was lost may have been granted.
    this.listen(EventConst.STATE_RESYNCED, this.fetchAgain);
  }

  onClickClose() {
    playClickSound();
    this.leave();
  }

  private leave() {
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    this.close();
  }

  private fetchAgain() {
    const onWeek = expecting({ sevenDay: optional(sevenDay) }, (answer) => {
      if (this.isOpen) this.takeAnswer(answer);
    });
    Http._ins.getReq(ServerMsg.seven_show, '', onWeek, undefined, { quiet: true });
  }

  private selectDay(day: number | string) {
    const record = this.data.sevenDay;
    if (!record?.days[day]) return;
    if (!record.days[day].unlock) return Toast.show(i18n.t('HERO_BUFF_220', { 1: day }));
    this.day = Number(day);
    this.showDay(record);
  }

  /** Shows the record of an answer. The privilege page raises the same event, with answers that have no such record. */
  private takeAnswer(answer: unknown) {
    if (!isRecord(answer) || !fits(sevenDay, answer.sevenDay)) return;
    this.data = { sevenDay: answer.sevenDay };
    this.showDay(answer.sevenDay, { isAct: true });
    this.track.moveTo(answer.sevenDay);
  }

  private showDay({ days }: SevenDayRecord, { isAct = false } = {}) {
    this.rail.show(Object.entries(days).map(([day, state]) => dayTab(Number(day), state, this.day, isAct)));
    const tasks = (days[this.day]?.tasks ?? []).map((task) => ({ ...task, day: this.day }));
    this.tasks.setDataProvider(tasks.sort((a, b) => turnOf(a) - turnOf(b) || a.id - b.id));
  }

  private showTime(seconds: number) {
    this.timePanel.active = seconds > 0;
    this.countdown.run(seconds, () => {
      this.timePanel.active = false;
    });
  }

  private actShow() {
    const { panel, hero, title, back } = this;
    const [y, x] = [panel.y, back.x];
    tween(Object.assign(panel, { y: y - PANEL_HEIGHT }))
      .to(0.3, { y }, easing.expoInOut)
      .start();
    tween(Object.assign(hero, { scale: 0, angle: -30 }))
      .delay(0.3)
      .to(0.3, { scale: 1, angle: 0 }, easing.backOut)
      .start();
    tween(Object.assign(title, { scale: 0 }))
      .delay(0.5)
      .to(0.3, { scale: 1 }, easing.backOut)
      .start();
    tween(Object.assign(back, { x: x - back.width - 24 }))
      .delay(0.8)
      .to(0.2, { x }, easing.expoInOut)
      .start();
    this.track.prizes.actBaseListShow(true, 0.5);
  }
}
