/** Aliases, JSX, and how a build is cut into files. */
import { fileURLToPath } from 'node:url';
import { defineConfig, type Plugin } from 'vite';

const inRepo = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** With all that they import, these make the first screen. */
const FIRST_SCREEN = /src[\\/]main\.ts$|(LoadingScene|Toast|LoadMask)\.prefab\.tsx$/;

/** An open page knows only the files of the list that it has read. */
const reloadWithArt: Plugin = {
  name: 'reload-with-art',
  configureServer({ watcher, ws }) {
    watcher.on('change', (file) => file === inRepo('public/assets/manifest.json') && ws.send({ type: 'full-reload' }));
  },
};

export default defineConfig({
  base: './',
  plugins: [reloadWithArt],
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
    // The budget is in bytes over the wire, and tests/browser/loading.test.ts holds it.
    chunkSizeWarningLimit: 1500,
    rolldownOptions: {
      output: {
        // Components are also found by their class name.
        keepNames: true,
        // A browser never fetches a script again that has failed once. So the code of all other screens comes as one
        // file behind the login's bar, where a restart costs the player nothing, and none is fetched during play.
        codeSplitting: {
          groups: [
            { name: 'start', test: FIRST_SCREEN, priority: 1 },
            { name: 'screens', test: /\.prefab\.tsx$/ },
          ],
        },
      },
    },
  },
});
