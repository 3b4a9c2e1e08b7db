/** Asks before a precious ware is sold. */
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithHighSaleView: { callback: () => void };
  }
}

export class BlacksmithHighSaleView extends ClosableView<{ callback: () => void }> {
  onClickConfirm() {
    playClickSound();
    this.data.callback();
    this.close();
  }
}
