import { defineConfig, mergeConfig } from 'vitest/config';
import viteConfig from './vite.config';

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      projects: [
        {
          extends: true,
          test: {
            name: 'unit',
            include: ['src/**/*.test.{ts,tsx}'],
            setupFiles: ['src/engine/headless/setup.ts'],
            testTimeout: 60_000,
          },
        },
        {
          extends: true,
          test: { name: 'server', include: ['{server,config,art,tools}/**/*.test.ts'], testTimeout: 60_000 },
        },
      ],
    },
  }),
);
