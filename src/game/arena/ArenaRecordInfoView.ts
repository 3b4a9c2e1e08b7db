/** One past fight in detail. */
import type { ArenaFight } from '#game/data/records';
import { ClosableView } from '#game/module/ClosableView';
import type { ArenaRecordInfoItem } from './ArenaRecordInfoItem';

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaRecordInfoView: ArenaFight;
  }
}

export class ArenaRecordInfoView extends ClosableView<ArenaFight> {
  SelfItem!: ArenaRecordInfoItem;
  OtherItem!: ArenaRecordInfoItem;

  onOpen() {
    const { w, m, o } = this.data;
    this.SelfItem.data = { ...m, w: Boolean(w) };
    this.OtherItem.data = { ...o, w: !w };
  }
}
