/** Asks before a fight whether to begin although a troop has empty places. */
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';

interface Answers {
  yes?(): void;
  no?(): void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    EliteTroopLessView: Answers;
  }
}

export class EliteTroopLessView extends BaseView<Answers> {
  onClickSure() {
    playClickSound();
    this.data.yes?.();
    this.close();
  }

  onClickClose() {
    playClickSound();
    this.data.no?.();
    this.close();
  }
}
