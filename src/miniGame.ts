/** The game inside a chat or video app. */
import { startEngine } from '#engine/miniGame/start';
import { LOCAL_SERVER, setting } from '#game/data/settings';
import { i18n } from '#game/i18n/i18n';
import { endGame, findMiniGameHost } from '#game/platform/miniGame/host';
import { startLanguage } from './game/login/startLanguage';
import { ENGINE_OPTIONS, startGame } from './game/start';

/** Without its first assets or the graphics card, the game has to be started anew: the app says so, and ends it. */
function giveUp(error: unknown) {
  console.error('The game cannot go on:', error);
  i18n.init(startLanguage());
  const [title, content, confirmText] = ['GAME_TITLE', 'HERO_BUFF_124', 'COMMON_CONFIRM'].map((key) => i18n.t(key));
  const host = findMiniGameHost();
  const leave = () => host && endGame(host);
  host?.showModal({ title, content, confirmText, success: leave, fail: leave });
}

const onCardLost = () => giveUp(new Error('The graphics card did not come back'));
startEngine({ ...ENGINE_OPTIONS, site: setting('ASSETS', `${LOCAL_SERVER}/dist/assets/`), onCardLost })
  .then(startGame)
  .catch(giveUp);
