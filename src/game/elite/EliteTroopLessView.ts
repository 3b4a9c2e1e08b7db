/** Asked before a fight when a troop still has room. */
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
