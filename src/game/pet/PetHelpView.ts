/** How merging works. */
import { BaseView } from '#game/module/BaseView';

export class PetHelpView extends BaseView {
  onClickClose() {
    this.close();
  }
}
