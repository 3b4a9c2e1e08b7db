/**
 * Builds the editions that run inside a chat or video app: not a web page, but a package of scripts and the files of the
 * first screen.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { loadEnv, type Plugin } from 'vite';
import type { StartList } from '../../src/engine/assets/catalogue.ts';
import * as web from '../../src/engine/miniGame/web.ts';
import { buildProgram } from './openDataContext.ts';

const ROOT = join(import.meta.dirname, '../..');
const PUBLIC = join(ROOT, 'public');
const LEGAL = 'legal/zh';
/** The names that such an app lacks, each with the file and the export that take its place. */
const inject = Object.fromEntries(
  Object.keys(web).map((name) => [name, [join(ROOT, 'src/engine/miniGame/web.ts'), name] as [string, string]]),
);

/** The texts of the languages in which there is no mini-game. The main package may have 4 MB. */
const OTHER_LANGUAGES = /texts-.*(en|id|tw)\.js$/;

const EDITIONS = ['wx', 'qq', 'tt'];
/** The folder of the program that lists the player's friends. */
const FRIENDS = 'openDataContext';

export function miniGamePackage(): Plugin {
  let edition: string;
  return {
    name: 'mini-game-package',
    apply: ({ envDir = ROOT }, { command, mode }) =>
      command === 'build' && EDITIONS.includes(loadEnv(mode, envDir).VITE_EDITION),
    config: () => ({
      build: {
        copyPublicDir: false,
        lib: { entry: join(ROOT, 'src/miniGame.ts'), formats: ['cjs'] },
        rolldownOptions: {
          transform: { inject },
          output: { format: 'cjs', entryFileNames: 'code/[name].js', chunkFileNames: 'code/[name].js' },
        },
      },
    }),
    configResolved({ env }) {
      edition = env.VITE_EDITION;
    },
    async generateBundle(_, bundle) {
      for (const name of Object.keys(bundle)) if (OTHER_LANGUAGES.test(name)) delete bundle[name];
      const emit = (fileName: string, source: string | Uint8Array) =>
        this.emitFile({ type: 'asset', fileName, source });
      const [entry] = Object.values(bundle).filter((file) => file.type === 'chunk' && file.isEntry);
      emit('game.js', `require('./${entry.fileName}');`);
      const listsFriends = edition !== 'tt';
      if (listsFriends) emit(`${FRIENDS}/index.js`, await buildProgram());
      emit(
        'game.json',
        JSON.stringify({ deviceOrientation: 'portrait', ...(listsFriends && { openDataContext: FRIENDS }) }),
      );
      const list = readFileSync(join(PUBLIC, 'assets/start.json'), 'utf8');
      const assets = firstFiles(JSON.parse(list)).map((file) => `assets/${file}`);
      const texts = readdirSync(join(PUBLIC, LEGAL)).map((file) => `${LEGAL}/${file}`);
      for (const file of ['assets/start.json', ...assets, ...texts]) emit(file, readFileSync(join(PUBLIC, file)));
    },
  };
}

function firstFiles({ pages, data, fonts }: StartList) {
  const fontFiles = Object.values(fonts['zh-login']).flatMap((entries) => entries.map(({ file }) => file));
  return [...new Set([...pages, ...Object.values(data), ...fontFiles])];
}
