/** Builds one plain script from a module in `src` and all that it imports. */
import { join } from 'node:path';
import { build, type Rolldown } from 'vite';

/** Apps run scripts by the system's own means, which are as old as the phone. */
export const OLDEST_PHONE = 'ios15';

export async function buildProgram(module: string) {
  const { output } = (await build({
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    resolve: { tsconfigPaths: true },
    build: {
      write: false,
      target: OLDEST_PHONE,
      rolldownOptions: {
        input: join(import.meta.dirname, '../../src', module),
        output: { format: 'iife', strict: true },
      },
    },
  })) as Rolldown.RolldownOutput;
  return output[0].code;
}
