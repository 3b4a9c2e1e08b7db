/** Writes the list of all tables out as one literal, so that the first script carries nothing else of their files. */
import { join } from 'node:path';
import { normalizePath, type Plugin, runnerImport } from 'vite';

const LIST = join(import.meta.dirname, '../../src/game/data/tableList.ts');

export function tableList(): Plugin {
  return {
    name: 'table-list',
    apply: 'build',
    enforce: 'pre',
    async load(id) {
      if (id !== normalizePath(LIST)) return undefined;
      const { module } = await runnerImport<object>(LIST, { resolve: { tsconfigPaths: true } });
      return Object.entries(module)
        .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};`)
        .join('\n');
    },
  };
}
