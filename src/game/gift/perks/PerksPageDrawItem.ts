/** A day of a calendar. Each calendar draws it in its own way, with some of the parts below. */
import type { Label, Node } from '#engine';
import type { CommonRewardItem } from '#game/common/CommonRewardItem';
import type { MarkedGoods } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import type { CalendarState } from '#game/data/records';
import type { DayRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';

export interface DayEntry extends DayRow {
  _got: boolean;
  _canGot: boolean;
}

export const dayEntries = (rows: DayRow[], { Day, TodayGot }: Pick<CalendarState, 'Day' | 'TodayGot'>): DayEntry[] =>
  rows.map((row) => ({ ...row, _got: row.id <= Day, _canGot: row.id === Day + 1 && !TodayGot }));

export class PerksPageDrawItem extends BaseItem<DayEntry> {
  reward?: CommonRewardItem;
  /** Shows the reward's count, which `reward` then leaves out. */
  count?: Label;
  rewards?: BaseContent<MarkedGoods>;
  gotMark?: Node;
  canGotMark!: Node;
  dayLabel!: Label;

  onData() {
    const { id, rewardType, rewardNum, showNum, _got, _canGot } = this.data;
    const goods = rewardDataToList(rewardType, rewardNum);
    const num = showNum ?? goods[0]?.num;
    this.node.name = `day${id}`;
    if (this.reward && goods.length > 0) {
      this.reward.data = { icon: goods[0].icon, num: this.count ? 0 : num, _isHideBg: showNum !== undefined };
    }
    if (this.count) this.count.string = String(num);
    this.rewards?.setData(goods.map((one) => ({ ...one, geted: _got })));
    if (this.gotMark) this.gotMark.active = _got;
    this.canGotMark.active = _canGot;
    i18nUtil.t(this.dayLabel, 'SIGN_DAY', { 1: id });
  }
}
