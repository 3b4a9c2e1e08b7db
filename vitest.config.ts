/** Three kinds of tests: headless units, server and tools, and the browser. */
import { defineConfig, mergeConfig } from 'vitest/config';
import viteConfig from './vite.config.ts';

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      projects: [
        {
          extends: true,
          test: {
            name: 'unit',
            include: ['src/**/*.test.{ts,tsx}', 'tests/headless/*.test.ts'],
            setupFiles: ['src/engine/headless/setup.ts'],
            testTimeout: 60_000,
          },
        },
        {
          extends: true,
          test: { name: 'server', include: ['{server,config,art,tools,scripts}/**/*.test.ts'], testTimeout: 60_000 },
        },
        {
          extends: true,
          test: {
            name: 'browser',
            include: ['tests/browser/**/*.test.ts'],
            globalSetup: ['tests/browser/harness/globalSetup.ts'],
            testTimeout: 180_000,
            hookTimeout: 60_000,
            // Software rendering takes more than a core for each page: three at a time, after all other tests.
            maxWorkers: 3,
            sequence: { groupOrder: 1 },
          },
        },
      ],
    },
  }),
);
