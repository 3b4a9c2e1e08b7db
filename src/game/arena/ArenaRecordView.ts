/** The last fights, attacks and defences alike. */
import { clock, type Node } from '#engine';
import type { ArenaFight } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import type { PastFight } from './ArenaRecordItem';

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaRecordView: { record: ArenaFight[] };
  }
}

export class ArenaRecordView extends ClosableView<{ record: ArenaFight[] }> {
  RecordList!: BaseList<PastFight>;
  nobody!: Node;

  onOpen() {
    const fights = this.data.record.toSorted((a, b) => a.c - b.c);
    this.RecordList.setDataProvider(fights.map((fight) => ({ ...fight, at: clock.now() - 1000 * fight.c })));
    this.nobody.active = this.data.record.length === 0;
  }
}
