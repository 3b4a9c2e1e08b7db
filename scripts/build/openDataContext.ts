/** Builds the program that lists the player's friends: one plain script. */
import { join } from 'node:path';
import { build, type Rolldown } from 'vite';

const PROGRAM = join(import.meta.dirname, '../../src/openDataContext/index.ts');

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
