/** What the two dialogs have in common that ask before an order is swapped for another. */
import { ClosableView } from '#game/module/ClosableView';
import { smithy } from '../state';

export interface RefreshData {
  /** The order's row. */
  uuid: number;
  /** Called with whether the player wants no more such questions today. */
  callback: (notip: unknown) => void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithRefreshView: RefreshData;
    BlacksmithRefreshHighView: RefreshData;
  }
}

export class RefreshQuestion extends ClosableView<RefreshData> {
  registerEvent() {
    this.follow(['smithyOrderInfo'], this.closeWithOrder);
  }

  /** Closes the question when a new day has brought other orders. */
  private closeWithOrder() {
    if (!smithy().smithyOrderInfo.order.some(({ uuid }) => uuid === this.data.uuid)) this.close();
  }
}
