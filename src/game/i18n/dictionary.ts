/** The texts that the client has at hand. */
import { atStart, onDemand, spareOnDemand } from './shipped';
import type { Language } from './wording';

const tables = { ...atStart };
const missing = { ...onDemand };
const missingSpares = { ...spareOnDemand };
const sparesOnTheWay = new Set<Language>();

export const wordingOf = (language: Language, key: string) =>
  Object.hasOwn(tables[language], key) ? tables[language][key] : undefined;

export const hasAllTexts = (language: Language) => !missing[language];

/** Until it has ended, only the first screen's texts are there. */
export async function loadTexts(language: Language) {
  const load = missing[language];
  if (!load) return;
  tables[language] = { ...tables[language], ...(await load()).default };
  delete missing[language];
}

/**
 * Fetches the spare texts, which only other servers' tables name, when the first of them is looked up. Returns whether
 * they are on their way; `onArrival` is called when they are there.
 */
export function fetchSpareTexts(language: Language, onArrival: () => void) {
  const load = missingSpares[language];
  if (load && !sparesOnTheWay.has(language)) {
    sparesOnTheWay.add(language);
    load()
      .then(({ default: spares }) => {
        tables[language] = { ...spares, ...tables[language] };
        delete missingSpares[language];
        onArrival();
      })
      .catch((error) => console.warn(`The spare texts for "${language}" did not load:`, error))
      .finally(() => sparesOnTheWay.delete(language));
  }
  return load !== undefined;
}
