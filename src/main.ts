/** The game on a web page. */
import { startEngine } from '#engine';
import { setting } from '#game/data/settings';
import { i18n } from '#game/i18n/i18n';
import { platform } from '#game/platform/Platform';
import { startLanguage } from './game/login/startLanguage';
import { ENGINE_OPTIONS, IS_SHIPPED, startGame } from './game/start';

async function start() {
  await startEngine(ENGINE_OPTIONS);
  if (!IS_SHIPPED && (setting('EDITION') || platform.option('edition'))) {
    (await import('#game/platform/standIn/install')).installStandIn();
  }
  await startGame();
}

/** Without the engine or its first assets, the page itself has to say what happened. */
function showStartFailure(error: unknown) {
  console.error('The game could not start:', error);
  i18n.init(startLanguage());
  const notice = Object.assign(document.createElement('button'), {
    id: 'start-failed',
    onclick: () => location.reload(),
  });
  const canDraw = document.createElement('canvas').getContext('webgl');
  notice.textContent = i18n.t(canDraw ? 'HERO_BUFF_124' : 'LOGIN_NO_GRAPHICS');
  document.body.replaceChildren(notice);
}

// Safari keeps a page that the player leaves, and drops for good what that was loading: all later loads wait behind it.
window.addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
start()
  .catch(showStartFailure)
  .finally(() => document.getElementById('starting')?.remove());
