/** The form of a file in `texts/`. Free of the engine: the server and the build tools read the texts too. */
import type { Language } from '#game/data/Const';

export type { Language };

/** `zh` is simplified, `tw` traditional Chinese, `id` Indonesian. */
export const LANGUAGES = ['en', 'zh', 'tw', 'id'] as const satisfies Language[];

/** One text in all languages. `%{1}`, `%{2}` … stand for the caller's values. */
export type Wordings = Record<Language, string>;

export type Texts = Record<string, Wordings>;

/** Placeholder name → value: `{ 1: level }`. */
export type TextValues = Record<string | number, string | number>;

export function isLanguage(name: unknown): name is Language {
  return LANGUAGES.includes(name as Language);
}

/** Fills each `%{name}`; one without a value stays. A single pass, so a value is never read as a template. */
export function interpolate(template: string, values?: TextValues) {
  if (!values) return template;
  return template.replace(/%\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? placeholder) : placeholder,
  );
}
