/** The rules of merging pets. */
import { BaseView } from '#game/module/BaseView';

export class PetHelpView extends BaseView {
  onClickClose() {
    this.close();
  }
}
