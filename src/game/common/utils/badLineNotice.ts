/** Tells the player why pictures are missing. They appear by themselves once the line is back. */
import { clock, director } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';

const GAP_MS = 15_000;
const SHOWN_MS = 4000;

let lastTime = Number.NEGATIVE_INFINITY;

export function tellOfBadLine() {
  // The login scene has a message and a retry of its own.
  if (director.scene.name !== 'MainScene' || clock.now() - lastTime < GAP_MS) return;
  lastTime = clock.now();
  Toast.show(i18n.t('LOGIN_NO_ASSETS'), SHOWN_MS);
}
