/** The last fights, attacks and defences alike. */
import type { Node } from '#engine';
import type { ArenaFight } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaRecordView: { record: ArenaFight[] };
  }
}

export class ArenaRecordView extends ClosableView<{ record: ArenaFight[] }> {
  RecordList!: BaseList<ArenaFight>;
  nobody!: Node;

  onOpen() {
    this.RecordList.setDataProvider(this.data.record.toSorted((a, b) => a.c - b.c));
    this.nobody.active = this.data.record.length === 0;
  }
}
