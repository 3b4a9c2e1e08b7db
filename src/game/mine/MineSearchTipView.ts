/** Asked before a search while something minable is still on the map. */
import { ClosableView } from '#game/module/ClosableView';

interface SearchTip {
  callback(): void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    MineSearchTipView: SearchTip;
  }
}

export class MineSearchTipView extends ClosableView<SearchTip> {
  onClickSure() {
    this.data.callback();
    this.onClickClose();
  }
}
