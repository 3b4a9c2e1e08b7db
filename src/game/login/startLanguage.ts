/** Which language the game starts in. */
import { storage } from '#engine';
import { LANGUAGE_KEY } from '#game/i18n/language';
import { isLanguage, type Language } from '#game/i18n/wording';
import { platform } from '#game/platform/Platform';

/** The page option `lang`, else the player's stored choice, else the device's language. */
export function startLanguage(): Language {
  if (!platform.deviceLanguage) return 'zh';
  return [platform.option('lang'), storage.get(LANGUAGE_KEY)].find(isLanguage) ?? platform.deviceLanguage();
}
