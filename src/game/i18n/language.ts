/** Which language the game starts in, and the switch to another while it runs. */
import { assets, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { platform } from '#game/platform/Platform';
import { i18n } from './i18n';
import { isLanguage, type Language } from './wording';

const STORAGE_KEY = 'language';

/** The page option `lang`, else the player's stored choice, else the device's language. */
export function startLanguage(): Language {
  if (!platform.deviceLanguage) return 'zh';
  return [platform.option('lang'), storage.get(STORAGE_KEY)].find(isLanguage) ?? platform.deviceLanguage();
}

/** Open screens change at once. The promise ends when the language's fonts have followed. */
export async function useLanguage(language: Language) {
  i18n.init(language);
  i18n.updateSceneRenderers();
  // Without them the letters come from the device's own fonts, which is no reason to stop.
  await assets.loadFonts(language).catch((error) => console.warn(`The fonts for "${language}" did not load:`, error));
}

/** The player's own choice, which the next start remembers. */
export function chooseLanguage(language: Language) {
  storage.set(STORAGE_KEY, language);
  const fontsLoaded = useLanguage(language);
  EventCenter.dispatchEvent(EventConst.SELECT_LANG, language);
  return fontsLoaded;
}
