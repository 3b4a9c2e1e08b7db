/** Asked every time before an advanced order is given away. */

import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { RefreshData } from './BlacksmithRefreshView';
import { smithy } from './state';

export class BlacksmithRefreshHighView extends ClosableView<RefreshData> {
  onClickConfirm() {
    playClickSound();
    this.data.callback(Boolean(smithy().smithyOrderInfo.noTip));
    this.close();
  }
}
