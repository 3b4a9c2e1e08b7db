/** The texts that the client has at hand. */
import type { Language, Texts } from './wording';

const files = import.meta.glob<Texts>('./texts/*.ts', { eager: true, import: 'default' });
const texts = new Map(Object.values(files).flatMap((file) => Object.entries(file ?? {})));

export const wordingOf = (language: Language, key: string) => texts.get(key)?.[language];
