/** Turns the text files into one table a language, fetched on demand, and a small one for the first screen. */
import { join } from 'node:path';
import { normalizePath, type Plugin, runnerImport } from 'vite';
import type * as Tables from '../../src/game/i18n/tables.ts';
import { LANGUAGES, type Language, tableOf } from '../../src/game/i18n/wording.ts';

const TABLE = 'virtual:texts-';
const FOLDER = join(import.meta.dirname, '../../src/game/i18n');
/** Stands in the script until it is known which keys that names. */
const AT_START = '__TEXTS_AT_START__';
const SHIPPED = `export const atStart = ${AT_START};
export const onDemand = { ${LANGUAGES.map((language) => `${language}: () => import('${TABLE}${language}')`)} };`;

export function textTables(): Plugin {
  let texts: typeof Tables;

  /** Those of the login, and any other whose key the script names. */
  function textsFor(script: string) {
    const named = new Set(script.match(/(?<=["'`])[A-Z]\w+(?=["'`])/g));
    const all = Object.values(texts.textFiles).flatMap((file) => Object.entries(file));
    const wanted = { ...texts.textFiles.login, ...Object.fromEntries(all.filter(([key]) => named.has(key))) };
    return Object.fromEntries(LANGUAGES.map((language) => [language, tableOf(wanted, language)]));
  }

  return {
    name: 'text-tables',
    apply: 'build',
    enforce: 'pre',
    async buildStart() {
      const options = { resolve: { tsconfigPaths: true } };
      texts = (await runnerImport<typeof Tables>(join(FOLDER, 'tables.ts'), options)).module;
    },
    resolveId: (id) => (id.startsWith(TABLE) ? `\0${id}` : undefined),
    load(id) {
      if (id === normalizePath(join(FOLDER, 'shipped.ts'))) return SHIPPED;
      if (!id.startsWith(`\0${TABLE}`)) return undefined;
      return `export default ${JSON.stringify(texts.tables[id.slice(TABLE.length + 1) as Language])};`;
    },
    renderChunk: (code) => code.replace(AT_START, () => JSON.stringify(textsFor(code))),
  };
}
