/** Starts the engine and loads the first scene. */
import { assets, director, startEngine } from '#engine';
import { Resource } from '#game/base/Resource';
import { loadScenery } from '#game/common/scenery/places';
import { tellOfBadLine } from '#game/common/utils/badLineNotice';
import { Global } from '#game/data/Global';
import { loadTexts } from '#game/i18n/dictionary';
import { i18n } from '#game/i18n/i18n';
import { startLanguage } from './game/login/startLanguage';
import { addScenes } from './game/scenes';

/** These need no more than the start list and the first screen's texts. */
const FIRST_SCREEN = ['login/LoadingScene', 'common/Toast', 'common/LoadMask'];

async function start() {
  await startEngine({
    assetFolder: 'assets/',
    list: 'start.json',
    background: '#2b1b4d',
    surround: 'images/surround',
    onDownloadFailed: tellOfBadLine,
  });
  Resource.prepare = async (path) => {
    if (!FIRST_SCREEN.includes(path)) await Promise.all([assets.loadManifest(), loadTexts(Global.language)]);
  };
  addScenes();
  const language = startLanguage();
  i18n.init(language);
  document.title = i18n.t('GAME_TITLE');
  // The first picture appears whole, not piece by piece. The full fonts follow behind the bar.
  await Promise.all([
    assets.loadFonts(`${language}-login`),
    Resource.preloadScreen('login/LoadingScene'),
    loadScenery('login'),
    assets.loadBundle('kit-login'),
  ]);
  await director.loadScene('LoadingScene');
  if (import.meta.env.MODE === 'development' || import.meta.env.MODE === 'test') await import('./game/devHooks');
}

/** Without the engine or its first assets, the page itself has to say what happened. */
function showStartFailure(error: unknown) {
  console.error('The game could not start:', error);
  const notice = Object.assign(document.createElement('button'), {
    id: 'start-failed',
    onclick: () => location.reload(),
  });
  notice.textContent = i18n.t('HERO_BUFF_124');
  document.body.replaceChildren(notice);
}

// Until the engine can read the stored choice.
i18n.init('en');
start()
  .catch(showStartFailure)
  .finally(() => document.getElementById('starting')?.remove());
