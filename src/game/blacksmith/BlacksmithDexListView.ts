/** The sets of one group: forge all of a set, and its bonus counts for every hero. */

import type { CodexSetRow } from '#game/data/tables';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import type { CodexGroup } from './codex/BlacksmithDexItem';

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithDexListView: CodexGroup;
  }
}

export class BlacksmithDexListView extends ClosableView<CodexGroup> {
  list!: BaseList<CodexSetRow>;

  onOpen() {
    this.list.setDataProvider(this.data.sets);
  }

  registerEvent() {
    this.follow(['equipGot', 'illustrateRed'], this.redraw);
  }

  private redraw() {
    this.list.refreshItems(this.data.sets);
  }
}
