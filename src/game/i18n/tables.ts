/** The four text tables, derived from the files in `texts/`. Free of the engine. */
import * as files from './texts';
import { LANGUAGES, type Language, type Texts, type TextValues } from './wording';

const texts: Texts = Object.assign({}, ...Object.values(files));

/** Language → key → text. */
export const tables = Object.fromEntries(LANGUAGES.map((language) => [language, tableOf(language)])) as Record<
  Language,
  Record<string, string>
>;

export function hasText(key: string) {
  return Object.hasOwn(texts, key);
}

/** The text of a key; an unknown key gives "<language>.<key>", so that it can be read off the screen. */
export function translate(language: Language, key: string, values?: TextValues) {
  return hasText(key) ? interpolate(tables[language][key], values) : `${language}.${key}`;
}

/** Fills each `%{name}`; one without a value stays. A single pass, so a value is never read as a template. */
export function interpolate(template: string, values?: TextValues) {
  if (!values) return template;
  return template.replace(/%\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? placeholder) : placeholder,
  );
}

function tableOf(language: Language) {
  return Object.fromEntries(Object.entries(texts).map(([key, wordings]) => [key, wordings[language]]));
}
