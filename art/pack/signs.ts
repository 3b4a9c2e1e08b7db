/** Finds the non-ASCII characters in the texts of the game and of the server. */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesIn } from './files';
import type { Places } from './places';

export interface Signs {
  zh: string;
  tw: string;
  /** Characters of the other languages, and of texts that are the same in every language. */
  common: string;
}

/** Each of these sets contains the one before. */
export interface SignsInUse {
  /** The characters that the first screen can show. */
  login: Signs;
  /** The characters that the home screen shows, with the features' entries on it. */
  home: Signs;
  all: Signs;
}

const LOGIN_TEXTS = ['login'];
const HOME_TEXTS = [...LOGIN_TEXTS, 'network', 'home', 'menu', 'chapters', 'idle', 'unlock', 'time', 'common'];

/** A quoted text, with the language before it if it is a Chinese wording. */
const WORDING = /(?:\b(zh|tw):\s*)?('(?:\\.|[^'\\\n])*'|"(?:\\.|[^"\\\n])*"|`[^`]*`)/g;
const KEY_WITH_WORDINGS = /^ {2}(\w+): \{.*?\},$/gms;

/**
 * The characters that the text tables use, or undefined without their folder. The tables are read as text and not run,
 * so that a run of the packer with nothing to do stays fast.
 */
export function signsInTexts({ texts: folder, features, further = [] }: Places): SignsInUse | undefined {
  if (!existsSync(folder)) return undefined;
  const read = (names?: string[]) =>
    sourcesIn(folder, (file) => (names ? names.includes(file.replace(/\.ts$/, '')) : !file.includes('.test.')));
  const all = read();
  const entries = features ? sourcesIn(features, (file) => /\.entry\.tsx?$/.test(file)) : '';
  const onEntries = [...all.matchAll(KEY_WITH_WORDINGS)].filter(([, key]) => entries.includes(key)).map(([one]) => one);
  const furtherSources = further.map((place) => sourcesIn(place, (file) => /(?<!\.test)\.ts$/.test(file)));
  const { zh, tw } = signsIn([all, ...furtherSources].join('\n'));
  return {
    login: signsIn(read(LOGIN_TEXTS)),
    home: signsIn([read(HOME_TEXTS), ...onEntries].join('\n')),
    all: { ...signsIn(all), zh, tw },
  };
}

function sourcesIn(folder: string, isWanted: (file: string) => boolean) {
  return filesIn(folder)
    .filter(isWanted)
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('\n');
}

function signsIn(source: string): Signs {
  const found: Signs = { zh: '', tw: '', common: '' };
  for (const [, language, wording] of withoutComments(source).matchAll(WORDING)) {
    found[language === 'zh' || language === 'tw' ? language : 'common'] += wording;
  }
  const distinct = (text: string) => [...new Set(text.replace(/\p{ASCII}/gu, ''))].sort().join('');
  return { zh: distinct(found.zh), tw: distinct(found.tw), common: distinct(found.common) };
}

/** An apostrophe or a backtick in a comment would be taken for the start of a text. */
const withoutComments = (source: string) => source.replace(/^\s*(\/\/|\/?\*).*$/gm, '');
