/** Tells the player why pictures are missing or a screen did not open. Pictures appear once the line is back. */
import { clock, director } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';

const SHOWN_MS = 4000;
/** Assets are asked for again and again; a script only by a tap, which wants its answer. */
const GAP_MS = { asset: 15_000, script: SHOWN_MS };

let lastTime = Number.NEGATIVE_INFINITY;

export function tellOfBadLine(kind: keyof typeof GAP_MS) {
  // The login scene has a message and a retry of its own.
  if (director.scene.name !== 'MainScene' || clock.now() - lastTime < GAP_MS[kind]) return;
  lastTime = clock.now();
  Toast.show(i18n.t('LOGIN_NO_ASSETS'), SHOWN_MS);
}
