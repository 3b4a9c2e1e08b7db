/** The game on a web page. */
import { startEngine } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { startLanguage } from './game/login/startLanguage';
import { ENGINE_OPTIONS, simulateHost, startGame } from './game/start';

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
startEngine(ENGINE_OPTIONS)
  .then(simulateHost)
  .then(startGame)
  .catch(showStartFailure)
  .finally(() => document.getElementById('starting')?.remove());
