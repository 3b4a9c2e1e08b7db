/**
 * How the texts reach the client. From the sources, all of them come at once. A build replaces this module
 * (scripts/build/textTables.ts): only the first screen's come at once, and each language's tables on demand.
 */
import { LANGUAGES, type Language, type Table, type Texts, tableOf } from './wording';

const files = import.meta.glob<Texts>(['./spare/*.ts', './texts/*.ts'], { eager: true, import: 'default' });
const texts: Texts = Object.assign({}, ...Object.values(files));

export const atStart = Object.fromEntries(LANGUAGES.map((language) => [language, tableOf(texts, language)]));

type OnDemand = Partial<Record<Language, () => Promise<{ default: Table }>>>;

export const onDemand: OnDemand = {};
export const spareOnDemand: OnDemand = {};
