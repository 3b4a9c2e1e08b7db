/** The signs beyond ASCII that the text tables use. */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesIn } from './files';

export interface Signs {
  zh: string;
  tw: string;
  /** Of all other wordings, and of texts that are the same in every language. */
  common: string;
}

/** A quoted text, with the language before it if it is a Chinese wording. */
const WORDING = /(?:\b(zh|tw):\s*)?('(?:\\.|[^'\\\n])*'|"(?:\\.|[^"\\\n])*"|`[^`]*`)/g;

/** The tables are read as text, not run, which keeps a run with nothing to do fast. Nothing without the folder. */
export function signsInTexts(folder: string): Signs | undefined {
  if (!existsSync(folder)) return undefined;
  const found: Signs = { zh: '', tw: '', common: '' };
  for (const file of filesIn(folder).filter((one) => !one.includes('.test.'))) {
    for (const [, language, wording] of readFileSync(join(folder, file), 'utf8').matchAll(WORDING)) {
      found[language === 'zh' || language === 'tw' ? language : 'common'] += wording;
    }
  }
  const distinct = (text: string) => [...new Set(text.replace(/\p{ASCII}/gu, ''))].sort().join('');
  return { zh: distinct(found.zh), tw: distinct(found.tw), common: distinct(found.common) };
}
