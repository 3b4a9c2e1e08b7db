/** The switch to another language while the game runs. */
import { assets, DownloadFailed, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { hasAllTexts, loadTexts } from './dictionary';
import { i18n } from './i18n';
import type { Language } from './wording';

export const LANGUAGE_KEY = 'language';

let switches = 0;

/** Open screens change as soon as the texts are there. The promise ends when the language's fonts have followed. */
export async function useLanguage(language: Language, onSwitch?: () => void) {
  const turn = ++switches;
  if (!hasAllTexts(language)) await loadTexts(language);
  if (turn !== switches) return;
  i18n.init(language);
  i18n.updateSceneRenderers();
  onSwitch?.();
  // Without them the letters come from the device's own fonts, which is no reason to stop.
  await assets.loadFonts(language).catch((error) => console.warn(`The fonts for "${language}" did not load:`, error));
}

/** The player's own choice, which the next start remembers. If its texts don't come, the language stays. */
export async function chooseLanguage(language: Language) {
  try {
    await useLanguage(language, () => {
      storage.set(LANGUAGE_KEY, language);
      EventCenter.dispatchEvent(EventConst.SELECT_LANG, language);
    });
  } catch (error) {
    if (!(error instanceof DownloadFailed)) throw error;
    console.warn(`The texts for "${language}" did not load:`, error);
  }
}
