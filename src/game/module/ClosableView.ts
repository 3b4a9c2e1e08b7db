/** The base of a screen that the player may simply leave, by its close button or by the back key. */
import { BaseView } from './BaseView';
import { playClickSound } from './clickSound';

export class ClosableView<TData = undefined> extends BaseView<TData> {
  /** The back key calls a screen's method of this name, and does nothing where there is none. */
  onClickClose() {
    playClickSound();
    this.close();
  }
}
