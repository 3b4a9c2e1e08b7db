/** Announces a newer version: a page reloads with it, an app quits and has it at its next start. */
import { BaseView } from '#game/module/BaseView';
import { platform } from '#game/platform/Platform';

export class UpdateTipView extends BaseView {
  onClickUpdate() {
    if (platform.restart) platform.restart();
    else platform.exit();
  }
}
