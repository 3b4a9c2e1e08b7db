/** Tells the player why pictures are missing or a screen did not open. Pictures appear once the line is back. */
import { clock, director } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';

const SHOWN_MS = 4000;
/** The least time between notices. Assets are retried all the time; a script is loaded only after a tap. */
const GAP_MS = { asset: 15_000, script: SHOWN_MS };
const PATIENCE_MS = 2000;

let lastTime = Number.NEGATIVE_INFINITY;

export async function showConnectionNotice(kind: keyof typeof GAP_MS, address: string) {
  // The login scene has a message and a retry of its own.
  if (director.scene.name !== 'MainScene' || clock.now() - lastTime < GAP_MS[kind]) return;
  lastTime = clock.now();
  const text = (await isGone(address)) ? 'HERO_BUFF_124' : 'LOGIN_NO_ASSETS';
  Toast.show(i18n.t(text), SHOWN_MS);
}

/** The game has been updated since the page was opened: only a new page finds the new files. */
async function isGone(address: string) {
  try {
    const { ok, status, headers } = await fetch(address, { method: 'HEAD', signal: AbortSignal.timeout(PATIENCE_MS) });
    // Some hosts send their start page instead of a file that they don't have.
    return status === 404 || (ok && headers.get('content-type')?.startsWith('text/html'));
  } catch {
    return false;
  }
}
