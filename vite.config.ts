/** Aliases, JSX, and how a build is cut into files. */
import { fileURLToPath } from 'node:url';
import { defineConfig, type Plugin } from 'vite';
import { appManifests } from './scripts/build/appManifests.ts';
import { fontLicences } from './scripts/build/fontLicences.ts';
import { miniGamePackage } from './scripts/build/miniGame.ts';
import { codeSplitting, cutScripts } from './scripts/build/scripts.ts';
import { slimPixi } from './scripts/build/slimPixi.ts';
import { tableList } from './scripts/build/tableList.ts';
import { textTables } from './scripts/build/textTables.ts';

const inRepo = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** Reloads open pages when art was packed again: a page knows only the files in the list that it has read. */
const reloadWithArt: Plugin = {
  name: 'reload-with-art',
  configureServer({ watcher, ws }) {
    watcher.on('change', (file) => file === inRepo('public/assets/manifest.json') && ws.send({ type: 'full-reload' }));
  },
};

/** The folder of a build with the licences of its libraries and fonts. */
const LICENCES = 'licences';

/** A minified build keeps the names of classes, but not those of functions. */
const CLASS_NAMES = { class: true, function: false };

export default defineConfig({
  base: './',
  plugins: [
    reloadWithArt,
    textTables(),
    tableList(),
    cutScripts(),
    slimPixi(),
    fontLicences(LICENCES),
    miniGamePackage(),
    appManifests(),
  ],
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
    license: { fileName: `${LICENCES}/libraries.txt` },
    // So high that no warning comes: tests/browser/loading.test.ts limits the sizes, compressed as players get them.
    chunkSizeWarningLimit: 1500,
    // If a preload fails, later imports of that script fail, too. So only the page preloads what it cannot do without.
    modulePreload: {
      polyfill: false,
      resolveDependencies: (_, files, { hostType }) => (hostType === 'html' ? files : []),
    },
    rolldownOptions: {
      output: {
        // Components are also found by their class name.
        keepNames: true,
        minify: { compress: { keepNames: CLASS_NAMES }, mangle: { keepNames: CLASS_NAMES } },
        codeSplitting,
      },
    },
  },
});
