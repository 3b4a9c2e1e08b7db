/** Asks before a scroll is spent on swapping an order for another. */

import type { Choice } from '#game/common/widgets';
import { playClickSound } from '#game/module/clickSound';
import { RefreshQuestion } from './orders/RefreshQuestion';

export class BlacksmithRefreshView extends RefreshQuestion {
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
