/** The codex's sets of one group. A set gives every hero a bonus once all its wares have been forged. */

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
