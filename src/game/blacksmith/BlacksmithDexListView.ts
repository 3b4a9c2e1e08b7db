/** The sets of one group: forge all of a set, and its bonus counts for every hero. */

import { EventConst } from '#game/base/EventConst';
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
    this.listen(EventConst.BLACKSMITH_TJ_DOT, this.redraw);
    this.listen(EventConst.UPDATE_MAIN_RED, this.redraw);
  }

  private redraw() {
    this.list.refreshItems(this.data.sets);
  }
}
