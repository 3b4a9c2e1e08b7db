/** Three kinds of tests: headless units, server and tools, and the browser. */
import { readdirSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { defineConfig, mergeConfig } from 'vitest/config';
import viteConfig from './vite.config.ts';

const units = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.test\.tsx?$/.test(file))
  .map((file) => `src/${file.replaceAll('\\', '/')}`);
/** Files that replace or reset modules, and so must not share them with others. */
const mocking = units.filter((file) => /\bvi\.(mock|doMock|resetModules)\(/.test(readFileSync(file, 'utf8')));

/** Modules that look for files by their place. They are transformed anew in each run, or they would miss new files. */
const FINDS_BY_PLACE = /import\.meta\.glob|\bimport\(`/;
const findsNewFiles: Plugin = {
  name: 'finds-new-files',
  configureVitest({ experimental_defineCacheKeyGenerator: keepBy }) {
    keepBy(({ sourceCode }) => (FINDS_BY_PLACE.test(sourceCode) ? false : undefined));
  },
};

const headless = { setupFiles: ['tests/headless/setup.ts'] };

export default mergeConfig(
  viteConfig,
  defineConfig({
    plugins: [findsNewFiles],
    // A developer's own settings stay out.
    envDir: false,
    test: {
      // The time limits only end what hangs: on a busy machine a test may take ten times as long.
      testTimeout: 600_000,
      hookTimeout: 600_000,
      // Ends before the test, or a failure would not say what was expected.
      expect: { poll: { timeout: 60_000 } },
      // Modules that one project has transformed are reused by the others and by later runs.
      experimental: { fsModuleCache: true },
      // The game makes many short-lived objects. With little room for them, the garbage collector runs too often.
      // Tests that look for what stays in memory call it themselves.
      execArgv: ['--min-semi-space-size=64', '--max-semi-space-size=64', '--expose-gc'],
      projects: [
        // Projects start by name, so the long tests of the whole game come first. To load it costs several seconds.
        { extends: true, test: { ...headless, name: 'game', include: ['tests/headless/*.test.ts'], isolate: false } },
        { extends: true, test: { ...headless, name: 'mocking', include: mocking } },
        {
          extends: true,
          test: {
            name: 'server',
            include: ['{server,config,art,tools,scripts}/**/*.test.ts'],
            isolate: false,
          },
        },
        {
          extends: true,
          // To load the game for each file would take half of the time.
          test: { ...headless, name: 'unit', include: ['src/**/*.test.{ts,tsx}'], exclude: mocking, isolate: false },
        },
        {
          extends: true,
          test: {
            name: 'browser',
            isolate: false,
            include: ['tests/browser/**/*.test.ts'],
            globalSetup: ['tests/browser/harness/globalSetup.ts'],
            // Without a graphics card, a page takes up to a whole core. `npm test` runs these tests beside the others.
            maxWorkers: '50%',
            sequence: { groupOrder: 1 },
          },
        },
      ],
    },
  }),
);
