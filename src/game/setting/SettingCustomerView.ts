/** A conversation with the customer service, which only a button of the host's own can open. */
import type { Node } from '#engine';
import { ClosableView } from '#game/module/ClosableView';
import { platform } from '#game/platform/Platform';
import { screenBoxOf } from './parts/screenBox';

const MARGIN = 5;

export class SettingCustomerView extends ClosableView {
  sureBtn!: Node;

  onEffectComplete() {
    const button = platform.createContactButton?.(screenBoxOf(this.sureBtn, MARGIN));
    this.whenClosed(() => button?.destroy());
  }
}
