import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const inRepo = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  base: './',
  resolve: {
    alias: [
      { find: /^#engine$/, replacement: inRepo('src/engine/index.ts') },
      { find: '#engine/jsx-dev-runtime', replacement: inRepo('src/engine/jsx-runtime.ts') },
      { find: '#engine', replacement: inRepo('src/engine') },
      { find: '#game', replacement: inRepo('src/game') },
      { find: '#config', replacement: inRepo('config') },
      { find: '#server', replacement: inRepo('server') },
      { find: '#tests', replacement: inRepo('tests') },
    ],
  },
  oxc: { jsx: { runtime: 'automatic', importSource: '#engine' } },
  build: {
    assetsDir: 'code',
    // Components are also found by their class name.
    rolldownOptions: { output: { keepNames: true } },
  },
});
