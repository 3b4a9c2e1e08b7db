/** The game's start, on a web page and inside an app. */
import { assets, director, type EngineOptions } from '#engine';
import { Resource } from '#game/base/Resource';
import { loadScenery } from '#game/common/scenery/places';
import { showConnectionNotice } from '#game/common/utils/connectionNotice';
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';
import { loadTexts } from '#game/i18n/dictionary';
import { i18n } from '#game/i18n/i18n';
import { loadCipher } from '#game/network/encoding';
import { connectHost, isMiniGame, platform } from '#game/platform/Platform';
import { loginPlace, logoOf } from './login/scene/picture';
import { startLanguage } from './login/startLanguage';
import { addScenes } from './scenes';

/** The screens that need no assets but those in `start.json`, and no texts but the first screen's. */
const FIRST_SCREEN = ['login/WXLoadingScene', 'login/LoadingScene', 'common/Toast', 'common/LoadMask'];
const IS_SHIPPED = import.meta.env.MODE !== 'development' && import.meta.env.MODE !== 'test';

export const ENGINE_OPTIONS: EngineOptions = {
  assetFolder: 'assets/',
  list: 'start.json',
  background: '#2b1b4d',
  surround: 'images/surround',
  onDownloadFailed: showConnectionNotice,
};

/** For development and tests: simulates the host of an edition that a web page has none for. */
export async function simulateHost() {
  if (!IS_SHIPPED && (setting('EDITION') || platform.option('edition'))) {
    (await import('#game/platform/standIn/install')).installStandIn();
  }
}

/** Loads the first scene, once the engine runs. */
export async function startGame() {
  Resource.prepare = prepareScreen;
  await connectHost();
  addScenes();
  const scene = isMiniGame() ? 'WXLoadingScene' : 'LoadingScene';
  const language = startLanguage();
  i18n.init(language);
  if (!isMiniGame()) document.title = i18n.t('GAME_TITLE');
  // All parts of the first picture are loaded before it is shown. The full fonts are loaded during the login.
  await Promise.all([
    assets.loadFonts(`${language}-login`),
    Resource.preloadScreen(`login/${scene}`),
    loadScenery(loginPlace()),
    assets.loadBundle('kit-login'),
    assets.loadPicture(logoOf(language)),
    // A game server that is named in the page's address may need the cipher too.
    (Global.isEncryp || platform.option('server')) && loadCipher(),
    // An app's login scene also shows pictures that `start.json` does not list. Its files are on the device already.
    platform.isNative && assets.loadManifest(),
  ]);
  await director.loadScene(scene);
  if (!IS_SHIPPED) await import('./devHooks');
  if (import.meta.env.MODE === 'development') await import('./devPage');
}

async function prepareScreen(path: string) {
  if (FIRST_SCREEN.includes(path)) return;
  // The first screen's fonts have only its own characters, and an agreement may open before the others have loaded.
  const isEarly = director.scene.name === 'LoadingScene';
  const fonts = isEarly && assets.loadFonts(Global.language).catch((error) => console.warn('No fonts came:', error));
  await Promise.all([assets.loadManifest(), loadTexts(Global.language), fonts]);
}
