/** A newer game is out; this one ends here. */
import { BaseView } from '#game/module/BaseView';
import { platform } from '#game/platform/Platform';

export class UpdateTipView extends BaseView {
  onClickUpdate() {
    platform.exit();
  }
}
