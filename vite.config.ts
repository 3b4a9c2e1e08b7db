/** Aliases, JSX, and how a build is cut into files. */
import { existsSync, readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import sirv from 'sirv';
import { defineConfig, type Plugin } from 'vite';
import { fontLicences } from './scripts/build/fontLicences.ts';
import { codeSplitting, cutScripts } from './scripts/build/scripts.ts';
import { slimPixi } from './scripts/build/slimPixi.ts';
import { tableList } from './scripts/build/tableList.ts';
import { textTables } from './scripts/build/textTables.ts';

const inRepo = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** An open page knows only the files of the list that it has read. The first packing writes that when it ends. */
const followArt: Plugin = {
  name: 'follow-art',
  configureServer({ watcher, ws, middlewares }) {
    const manifest = inRepo('public/assets/manifest.json');
    watcher.on('change', (file) => file === manifest && ws.send({ type: 'full-reload' }));
    middlewares.use('/assets/manifest.json', async (_, answer, next) => {
      if (existsSync(manifest)) return next();
      answer.setHeader('Content-Type', 'application/json');
      // The game gives up a download that is silent for long. Blanks before the list do no harm.
      for (; !existsSync(manifest); await pause(200)) answer.write(' ');
      answer.end(readFileSync(manifest));
    });
    // Vite itself misses what is packed while it starts: it serves only the files that it has listed.
    middlewares.use('/assets', sirv(inRepo('public/assets'), { dev: true, etag: true }));
  },
};

/** The folder of a build with the licences of its libraries and fonts. */
const LICENCES = 'licences';

/** What a minified build keeps. */
const CLASS_NAMES = { class: true, function: false };

export default defineConfig({
  base: './',
  plugins: [followArt, textTables(), tableList(), cutScripts(), slimPixi(), fontLicences(LICENCES)],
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
    license: { fileName: `${LICENCES}/libraries.md` },
    // The budget is in bytes over the wire, and tests/browser/loading.test.ts holds it.
    chunkSizeWarningLimit: 1500,
    // A hint that fails counts as a failed import, for good. The page's own are for scripts that it cannot do without.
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
