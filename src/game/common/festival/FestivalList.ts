/** A dialog over a hub that lists the rows of one table. Its items draw themselves from the record. */
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import type { Themed } from '#game/data/tables';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { festivalRows } from './record';

export abstract class FestivalList<Row extends Themed> extends ClosableView {
  list!: BaseList<Row>;

  protected abstract readonly table: Row[];

  onOpen() {
    this.list.setDataProvider(festivalRows(this.table));
  }

  registerEvent() {
    this.follow(['snow', 'backpack', 'diamond'], this.initList);
  }

  initList() {
    this.list.refreshItems(festivalRows(this.table));
  }
}

/** Handles the answer to a claimed present or a trade. */
export const takeGoods = expecting({ rewards }, (answer) => {
  updateData(answer);
  showRewardCommon(answer.rewards);
});
