/** Lets the player choose the portrait that others see. */
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';

/** Rows from this id on are monsters, whose portraits cannot be chosen. */
const FIRST_MONSTER = 500;

const heads = () => Data.heroCfg.filter(({ uuid }) => uuid < FIRST_MONSTER);

export class SettingHeadView extends ClosableView {
  list!: BaseList;

  onOpen() {
    this.list.setDataProvider(heads());
  }

  registerEvent() {
    this.listen(EventConst.CHANGE_HEAD, this.redraw);
    this.follow(['heroes'], this.redraw);
  }

  private redraw() {
    this.list.refreshItems(heads());
  }
}
