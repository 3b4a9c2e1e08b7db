/** A newer game is out: a page loads it, an app ends and brings it at its next start. */
import { BaseView } from '#game/module/BaseView';
import { platform } from '#game/platform/Platform';

export class UpdateTipView extends BaseView {
  onClickUpdate() {
    if (platform.restart) platform.restart();
    else platform.exit();
  }
}
