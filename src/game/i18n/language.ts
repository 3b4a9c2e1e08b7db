/** The switch to another language while the game runs. */
import { assets, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { i18n } from './i18n';
import type { Language } from './wording';

export const LANGUAGE_KEY = 'language';

/** Open screens change at once. The promise ends when the language's fonts have followed. */
export async function useLanguage(language: Language) {
  i18n.init(language);
  i18n.updateSceneRenderers();
  // Without them the letters come from the device's own fonts, which is no reason to stop.
  await assets.loadFonts(language).catch((error) => console.warn(`The fonts for "${language}" did not load:`, error));
}

/** The player's own choice, which the next start remembers. */
export function chooseLanguage(language: Language) {
  storage.set(LANGUAGE_KEY, language);
  const fontsLoaded = useLanguage(language);
  EventCenter.dispatchEvent(EventConst.SELECT_LANG, language);
  return fontsLoaded;
}
