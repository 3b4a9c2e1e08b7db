/** Asks every time before an advanced order is swapped for another. */

import { playClickSound } from '#game/module/clickSound';
import { RefreshQuestion } from './orders/RefreshQuestion';
import { smithy } from './state';

export class BlacksmithRefreshHighView extends RefreshQuestion {
  onClickConfirm() {
    playClickSound();
    this.data.callback(smithy().smithyOrderInfo.noTip ?? false);
    this.close();
  }
}
