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

export interface SignsInUse {
  all: Signs;
  /** Those that the first screen can show. */
  login: Signs;
}

const LOGIN_TEXTS = 'login.ts';

/** A quoted text, with the language before it if it is a Chinese wording. */
const WORDING = /(?:\b(zh|tw):\s*)?('(?:\\.|[^'\\\n])*'|"(?:\\.|[^"\\\n])*"|`[^`]*`)/g;

/** The tables are read as text, not run, which keeps a run with nothing to do fast. Nothing without the folder. */
export function signsInTexts(folder: string): SignsInUse | undefined {
  if (!existsSync(folder)) return undefined;
  const files = filesIn(folder).filter((file) => !file.includes('.test.'));
  const loginFiles = files.filter((file) => file === LOGIN_TEXTS);
  return { all: signsIn(folder, files), login: signsIn(folder, loginFiles) };
}

function signsIn(folder: string, files: string[]): Signs {
  const found: Signs = { zh: '', tw: '', common: '' };
  for (const file of files) {
    for (const [, language, wording] of readFileSync(join(folder, file), 'utf8').matchAll(WORDING)) {
      found[language === 'zh' || language === 'tw' ? language : 'common'] += wording;
    }
  }
  const distinct = (text: string) => [...new Set(text.replace(/\p{ASCII}/gu, ''))].sort().join('');
  return { zh: distinct(found.zh), tw: distinct(found.tw), common: distinct(found.common) };
}
