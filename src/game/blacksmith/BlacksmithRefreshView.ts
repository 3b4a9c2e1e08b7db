/** One scroll for another order. */

import type { Choice } from '#game/common/widgets';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';

export interface RefreshData {
  /** Gets whether the player wants no more such questions today. */
  callback: (notip: boolean) => void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithRefreshView: RefreshData;
    BlacksmithRefreshHighView: RefreshData;
  }
}

export class BlacksmithRefreshView extends ClosableView<RefreshData> {
  noTip!: Choice;

  onClickToggle() {
    playClickSound();
    this.noTip.chosen = !this.noTip.chosen;
  }

  onClickConfirm() {
    playClickSound();
    this.data.callback(this.noTip.chosen);
    this.close();
  }
}
