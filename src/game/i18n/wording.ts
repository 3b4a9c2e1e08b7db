/** The form of a file in `texts/`. Free of the engine: the server and the build tools read the texts too. */
import type { Language } from '#game/data/Const';

export type { Language };

/** `zh` is simplified, `tw` traditional Chinese, `id` Indonesian. */
export const LANGUAGES = ['en', 'zh', 'tw', 'id'] as const satisfies Language[];

/** One text in all languages. `%{1}`, `%{2}` … stand for the caller's values. */
export type Wordings = Record<Language, string>;

export type Texts = Record<string, Wordings>;

/** Key → text, in one language. */
export type Table = Record<string, string>;

/** What a dialog is given to show. As a function it is asked again after a language switch; a string stays as it is. */
export type ShownText = string | (() => string);

/** Placeholder name → value: `{ 1: level }`. Functions are called at each lookup, so names follow a language switch. */
export type TextValues = Record<string | number, number | ShownText>;

export function isLanguage(name: unknown): name is Language {
  return LANGUAGES.includes(name as Language);
}

export function tableOf(texts: Texts, language: Language): Table {
  return Object.fromEntries(Object.entries(texts).map(([key, wordings]) => [key, wordings[language]]));
}

/** Fills each `%{name}`; one without a value stays. A single pass, so a value is never read as a template. */
export function interpolate(template: string, values?: TextValues) {
  if (!values) return template;
  return template.replace(/%\{(\w+)\}/g, (placeholder, name: string) => {
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    return typeof value === 'function' ? value() : String(value ?? placeholder);
  });
}
