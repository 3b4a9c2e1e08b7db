/** Adds the program that lists the player's friends to the editions whose hosts run it: one plain script. */
import { join } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';

const PROGRAM = join(import.meta.dirname, '../../src/openDataContext/index.ts');

export function openDataContext(): Plugin {
  let isWanted = false;
  return {
    name: 'open-data-context',
    apply: 'build',
    configResolved({ env }) {
      isWanted = ['wx', 'qq'].includes(env.VITE_EDITION);
    },
    async generateBundle() {
      if (!isWanted) return;
      this.emitFile({ type: 'asset', fileName: 'openDataContext/index.js', source: await buildProgram() });
    },
  };
}

export async function buildProgram() {
  const { output } = (await build({
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    resolve: { tsconfigPaths: true },
    build: { write: false, rolldownOptions: { input: PROGRAM, output: { format: 'iife' } } },
  })) as Rolldown.RolldownOutput;
  return output[0].code;
}
