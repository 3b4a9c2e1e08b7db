/** The tab of one day: ticked when the day is complete, locked until it comes. */
import { easing, tween } from '#engine';
import { type RailTab, RailTabItem } from '#game/common/events';
import type { SevenDayState } from '#game/data/records';

export interface DayTab extends RailTab {
  /** Whether the tick appears with an animation. */
  isAct: boolean;
}

export function dayTab(day: number, { unlock, full, dot }: SevenDayState, selected: number, isAct: boolean): DayTab {
  const isCheck = day === selected;
  const mark = full ? 'check' : unlock ? 'calendar' : 'lock';
  return {
    id: day,
    mark,
    text: 'SIGN_DAY',
    values: { 1: day },
    isCheck,
    dot: unlock && dot,
    isAct: isAct && isCheck && Boolean(full),
  };
}

export class SevenDaysToggleItem extends RailTabItem<DayTab> {
  onData() {
    super.onData();
    for (const { node } of this.marks) {
      node.stopTweens();
      node.scale = this.data.isAct && node.activeInHierarchy ? 0 : 1;
      if (node.scale === 0) tween(node).to(0.2, { scale: 0.2 }).to(0.3, { scale: 1 }, easing.elasticOut).start();
    }
  }
}
