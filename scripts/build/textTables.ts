/** Turns the text files into two tables for each language, fetched on demand, and a small one for the first screen. */
import { join } from 'node:path';
import { normalizePath, type Plugin, runnerImport } from 'vite';
import type * as Tables from '../../src/game/i18n/tables.ts';
import { LANGUAGES, type Language, tableOf } from '../../src/game/i18n/wording.ts';

const TABLE = 'virtual:texts-';
const SPARE_TABLE = `${TABLE}spare-`;
const FOLDER = join(import.meta.dirname, '../../src/game/i18n');
/** Stands for the first screen's texts until its script is complete, and shows which keys it names. */
const AT_START = '__TEXTS_AT_START__';
const imports = (table: string) => LANGUAGES.map((language) => `${language}: () => import('${table}${language}')`);
const SHIPPED = `export const atStart = ${AT_START};
export const onDemand = { ${imports(TABLE)} };
export const spareOnDemand = { ${imports(SPARE_TABLE)} };`;

export function textTables(): Plugin {
  let texts: typeof Tables;

  /** The texts of the login, and all others whose keys stand in the script. */
  function textsFor(script: string) {
    const named = new Set(script.match(/(?<=["'`])[A-Z]\w+(?=["'`])/g));
    const all = Object.values(texts.textFiles).flatMap((file) => Object.entries(file));
    const wanted = { ...texts.textFiles.login, ...Object.fromEntries(all.filter(([key]) => named.has(key))) };
    return Object.fromEntries(LANGUAGES.map((language) => [language, tableOf(wanted, language)]));
  }

  function tableFor(id: string) {
    const language = id.slice(-2) as Language;
    if (!id.includes(SPARE_TABLE)) return texts.tables[language];
    return tableOf(Object.assign({}, ...Object.values(texts.spareFiles)), language);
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
      return `export default ${JSON.stringify(tableFor(id))};`;
    },
    renderChunk: (code) => ({ code: code.replace(AT_START, () => JSON.stringify(textsFor(code))), map: null }),
  };
}
