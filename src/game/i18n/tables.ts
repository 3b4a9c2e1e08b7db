/** All texts in all languages, for Node.js: the build, tools and tests. The client reads through `i18n`. */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { interpolate, LANGUAGES, type Language, type Table, type Texts, type TextValues, tableOf } from './wording';

async function filesIn(folder: string) {
  const names = readdirSync(join(import.meta.dirname, folder)).flatMap((file) => /^(\w+)\.ts$/.exec(file)?.[1] ?? []);
  const files: Record<string, Texts> = {};
  for (const name of names) files[name] = (await import(`./${folder}/${name}.ts`)).default;
  return files;
}

/** The name of a file → what it holds. */
export const textFiles = await filesIn('texts');
/** Texts that only other servers' tables name. Where `textFiles` has the same key, its wording counts. */
export const spareFiles = await filesIn('spare');

const texts: Texts = Object.assign({}, ...Object.values(textFiles));

/** Language → key → text. */
export const tables = Object.fromEntries(LANGUAGES.map((language) => [language, tableOf(texts, language)])) as Record<
  Language,
  Table
>;

export function hasText(key: string) {
  return Object.hasOwn(texts, key);
}

/** The text of a key; an unknown key gives "<language>.<key>", so that it can be read off the screen. */
export function translate(language: Language, key: string, values?: TextValues) {
  return hasText(key) ? interpolate(tables[language][key], values) : `${language}.${key}`;
}
