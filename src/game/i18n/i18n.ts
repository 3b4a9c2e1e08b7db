/** Looks texts up in the current language and refreshes what shows them after a switch. */
import { Global } from '#game/data/Global';
import { warnMissing } from '#game/data/missing';
import { fetchSpareTexts, wordingOf } from './dictionary';
import { interpolate, type Language, type TextValues } from './wording';

export const i18n = {
  /** All components on the screens that refresh their own text, hidden ones too. They add and remove themselves. */
  labels: new Set<{ isAgo?: boolean; updateLabel(): void }>(),
  sprites: new Set<{ updateSprite(): void }>(),

  t(key: string, values?: TextValues): string {
    const wording = wordingOf(Global.language, key);
    if (wording !== undefined) return interpolate(wording, values);
    if (fetchSpareTexts(Global.language, i18n.updateSceneRenderers)) return '';
    warnMissing('text', key);
    return `${Global.language}.${key}`;
  },

  has: (key: string) => wordingOf(Global.language, key) !== undefined,

  /** Changes the lookups only; `useLanguage` also switches fonts and open screens. */
  init(language: Language) {
    Global.language = language;
  },

  updateSceneRenderers() {
    for (const label of i18n.labels) label.updateLabel();
    for (const sprite of i18n.sprites) sprite.updateSprite();
  },

  /** Brings texts such as "5min ago" up to date. */
  updateAgoTexts() {
    for (const label of i18n.labels) if (label.isAgo) label.updateLabel();
  },
};
