/** Asks for confirmation before a search while the map still has a cave that can be mined. */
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
