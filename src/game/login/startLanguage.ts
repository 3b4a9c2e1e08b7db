/** Which language the game starts in. */
import { storage } from '#engine';
import { Global } from '#game/data/Global';
import { LANGUAGE_KEY } from '#game/i18n/language';
import { isLanguage, type Language } from '#game/i18n/wording';
import { platform } from '#game/platform/Platform';

/** The player's stored choice, else the device's language. Only the Taiwan edition has a choice. */
export function startLanguage(): Language {
  if (!Global.isTW) return 'zh';
  const chosen = storage.get(LANGUAGE_KEY);
  return isLanguage(chosen) ? chosen : platform.deviceLanguage();
}
