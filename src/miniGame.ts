/** The game inside a chat or video app. */
import { startEngine } from '#engine/miniGame/start';
import { LOCAL_SERVER, setting } from '#game/data/settings';
import { i18n } from '#game/i18n/i18n';
import { findMiniGameHost } from '#game/platform/miniGame/host';
import { startLanguage } from './game/login/startLanguage';
import { ENGINE_OPTIONS, startGame } from './game/start';

/** Without the engine or its first assets, the app has to say what happened. */
function showStartFailure(error: unknown) {
  console.error('The game could not start:', error);
  i18n.init(startLanguage());
  const [title, content, confirmText] = ['GAME_TITLE', 'HERO_BUFF_124', 'COMMON_CONFIRM'].map((key) => i18n.t(key));
  findMiniGameHost()?.showModal({ title, content, confirmText });
}

startEngine({ ...ENGINE_OPTIONS, site: setting('ASSETS', `${LOCAL_SERVER}/dist/assets/`) })
  .then(startGame)
  .catch(showStartFailure);
