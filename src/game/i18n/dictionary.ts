/** The texts that the client has at hand. */
import { atStart, onDemand } from './shipped';
import type { Language } from './wording';

const tables = { ...atStart };
const missing = { ...onDemand };

export const wordingOf = (language: Language, key: string) =>
  Object.hasOwn(tables[language], key) ? tables[language][key] : undefined;

export const hasAllTexts = (language: Language) => !missing[language];

/** Until it has ended, only the first screen's texts are there. */
export async function loadTexts(language: Language) {
  const load = missing[language];
  if (!load) return;
  tables[language] = (await load()).default;
  delete missing[language];
}
