/** Says that the server's answer is still to come, for as long as anybody waits for one. It takes no touches. */
import { instantiate, type Node, tween } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '../Toast';
import { ToastPlate } from '../ToastPlate';

/** Its distance from the top. There it covers no question that the player is asked meanwhile. */
const PLACE = 380;
const FADE_IN_SECONDS = 0.2;

export class WaitNote {
  private readonly holders = new Set<object>();
  private plate?: Node;

  constructor(private readonly layer: Node) {}

  raise(holder: object) {
    this.holders.add(holder);
    if (this.plate || !Toast.prefab) return;
    this.plate = this.layer.addChild(instantiate(Toast.prefab));
    Object.assign(this.plate, { name: 'waitNote', y: this.layer.height / 2 - PLACE, opacity: 0 });
    this.plate.getComponent(ToastPlate)?.setText(i18n.t('WAIT_SERVER'));
    tween(this.plate).to(FADE_IN_SECONDS, { opacity: 255 }).start();
  }

  lower(holder: object) {
    this.holders.delete(holder);
    if (this.holders.size > 0) return;
    this.plate?.destroy();
    this.plate = undefined;
  }
}
