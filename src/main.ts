/** Starts the engine and loads the first scene. */
import { assets, director, startEngine } from '#engine';
import { loadScenery } from '#game/common/scenery/places';
import { i18n } from '#game/i18n/i18n';
import { startLanguage, useLanguage } from '#game/i18n/language';
import { addScenes } from './game/scenes';

async function start() {
  // The scene's code travels while the engine reads the list of assets.
  await Promise.all([
    startEngine({ assetFolder: 'assets/', background: '#2b1b4d' }),
    import('./game/login/LoadingScene.prefab'),
  ]);
  addScenes();
  const fonts = useLanguage(startLanguage());
  document.title = i18n.t('GAME_TITLE');
  // The first picture appears whole, not piece by piece.
  await Promise.all([fonts, director.preloadScene('LoadingScene'), loadScenery('login'), assets.loadBundle('kit')]);
  await director.loadScene('LoadingScene');
  if (import.meta.env.MODE !== 'production') await import('./game/devHooks');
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
