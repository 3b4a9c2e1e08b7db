/**
 * Builds the editions that run inside a chat or video app: not a web page, but a folder `package` with the scripts and the
 * first screen's fonts, and a folder `assets` that the package loads all else from.
 */
import { cpSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { loadEnv, type Plugin } from 'vite';
import type { StartList } from '../../src/engine/assets/catalogue.ts';
import * as web from '../../src/engine/miniGame/web.ts';
import { withoutCharacterClasses } from './characterClasses.ts';
import { miniGameFont } from './miniGameFonts.ts';
import { buildProgram, OLDEST_PHONE } from './program.ts';
import { sharePicture } from './sharePicture.ts';

const ROOT = join(import.meta.dirname, '../..');
const PUBLIC = join(ROOT, 'public');
const ASSETS = join(PUBLIC, 'assets');
const LEGAL = 'legal/zh';
const WEB_FONT = '.woff2';
/** The names that such an app lacks, each with the file and the export that take its place. */
const inject = Object.fromEntries(
  Object.keys(web).map((name) => [name, [join(ROOT, 'src/engine/miniGame/web.ts'), name] as [string, string]]),
);

/** PixiJS asks a second WebGL context for it, off the screen, where an app may have none. Phones have high precision. */
const PRECISION = /\/getMaxFragmentPrecision\.mjs$/;

/** The scripts with the texts of the languages in which there is no mini-game. */
const OTHER_LANGUAGES = /texts-.*(en|id|tw)\.js$/;
/** No app takes a larger main package. */
const MOST_BYTES = 4_000_000;
/** Every app packs these files, and leaves out others, such as WebP, without a word. */
export const PACKABLE = /\.(js|json|png|jpg|ttf|mp3|txt|bin)$/;

/** One transparent pixel, for the app's own button that lies over one of the game's. */
const CLEAR_PICTURE = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAQAAAC1HAwCAAAAC0lEQVR42mNgYAAAAAMAASsJTYQAAAAASUVORK5CYII=';

/** The folder of the program that lists the player's friends. */
const FRIENDS = 'openDataContext';
/** What each edition's `game.json` says of its own. Without the flags, iPhones run the scripts some five times slower. */
const CONFIGS: Record<string, object> = {
  wx: { openDataContext: FRIENDS, iOSHighPerformance: true, 'iOSHighPerformance+': true },
  qq: { openDataContext: FRIENDS, supportJIT: true },
  tt: { enableIOSHighPerformanceMode: true, enableIOSHighPerformanceModePlus: true },
};

export function miniGamePackage(): Plugin {
  let env: Record<string, string>;
  return {
    name: 'mini-game-package',
    apply: ({ envDir = ROOT }, { command, mode }) =>
      command === 'build' && loadEnv(mode, envDir).VITE_EDITION in CONFIGS,
    config: ({ build }) => ({
      build: {
        outDir: join(build?.outDir ?? 'dist', 'package'),
        copyPublicDir: false,
        target: OLDEST_PHONE,
        lib: { entry: join(ROOT, 'src/miniGame.ts'), formats: ['cjs'] },
        rolldownOptions: {
          transform: { inject },
          output: { format: 'cjs', strict: true, entryFileNames: 'code/[name].js', chunkFileNames: 'code/[name].js' },
        },
      },
    }),
    configResolved({ env: settings, logger }) {
      env = settings;
      const missing = ['VITE_APP_ID', 'VITE_SERVER', 'VITE_ASSETS'].filter((name) => !env[name]);
      if (missing.length > 0) logger.warn(`This package is not for players yet: set ${missing.join(', ')}.`);
    },
    // A phone without the tables of Unicode refuses a whole script that has such a class.
    transform(code) {
      return code.includes('\\p{') ? { code: withoutCharacterClasses(code, this.parse(code)), map: null } : undefined;
    },
    load: (id) => (PRECISION.test(id) ? "export const getMaxFragmentPrecision = () => 'highp';" : undefined),
    async generateBundle(_, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.type === 'chunk' && OTHER_LANGUAGES.test(file.fileName)) file.code = '"use strict";';
      }
      const emit = (fileName: string, source: string | Uint8Array) =>
        this.emitFile({ type: 'asset', fileName, source });
      const [entry] = Object.values(bundle).filter((file) => file.type === 'chunk' && file.isEntry);
      emit('game.js', `${await buildProgram('engine/core/language.ts')}require('./${entry.fileName}');`);
      const config = CONFIGS[env.VITE_EDITION];
      const list: StartList = JSON.parse(readFileSync(join(ASSETS, 'start.json'), 'utf8'));
      if ('openDataContext' in config) {
        emit(`${FRIENDS}/index.js`, await buildProgram('openDataContext/index.ts'));
        emit(`${FRIENDS}/share.jpg`, await sharePicture(ASSETS, list));
      }
      // QQ opens only the groups that are named here.
      const groupIdList = env.VITE_QQ_GROUP ? [env.VITE_QQ_GROUP] : undefined;
      emit('game.json', JSON.stringify({ deviceOrientation: 'portrait', groupIdList, ...config }));
      // By default the app's tool would compile the finished scripts once more.
      const setting = { es6: false, minified: false };
      const id = env.VITE_APP_ID;
      // QQ calls it `qqappid`.
      emit('project.config.json', JSON.stringify({ appid: id, qqappid: id, compileType: 'game', setting }));
      emit('clear.png', Buffer.from(CLEAR_PICTURE, 'base64'));
      const packed = ['start.json', ...firstFiles(list)];
      for (const file of packed) emit(`assets/${nameInBuild(file)}`, await readAsset(file));
      emit('assets/packed.json', JSON.stringify(packed.map(nameInBuild)));
      for (const file of readdirSync(join(PUBLIC, LEGAL)))
        emit(`${LEGAL}/${file}`, readFileSync(join(PUBLIC, LEGAL, file)));
    },
    async writeBundle({ dir = '' }, bundle) {
      // Source maps lie beside the scripts, but no app packs them.
      const packed = Object.values(bundle).filter(({ fileName }) => !fileName.endsWith('.map'));
      const sizes = packed.map((file) => Buffer.byteLength(file.type === 'chunk' ? file.code : file.source));
      const bytes = sizes.reduce((sum, size) => sum + size);
      if (bytes > MOST_BYTES) this.error(`The package has ${bytes} bytes. No app takes more than ${MOST_BYTES}.`);
      const leftOut = packed.map(({ fileName }) => fileName).filter((name) => !PACKABLE.test(name));
      if (leftOut.length > 0) this.error(`Apps leave these files out of a package: ${leftOut.join(', ')}`);
      const site = join(dir, '../assets');
      cpSync(ASSETS, site, { recursive: true, filter: (path) => !path.endsWith(WEB_FONT) });
      const files = readdirSync(ASSETS, { recursive: true, encoding: 'utf8' });
      const changed = files.filter((file) => file.endsWith(WEB_FONT) || /^(start|manifest).*json$/.test(file));
      for (const file of changed) writeFileSync(join(site, nameInBuild(file)), await readAsset(file));
    },
  };
}

const nameInBuild = (file: string) => file.replace(WEB_FONT, '.ttf');

/** An asset as the apps need it: with other fonts than a browser, and with their names in the lists. */
async function readAsset(file: string) {
  const content = readFileSync(join(ASSETS, file));
  if (file.endsWith(WEB_FONT)) return miniGameFont(content, `f${file.split('.')[1]}`);
  return file.endsWith('.json') ? content.toString().replaceAll(WEB_FONT, '.ttf') : content;
}

function firstFiles({ data, fonts }: StartList) {
  const fontFiles = Object.values(fonts['zh-login']).flatMap((entries) => entries.map(({ file }) => file));
  return [...new Set([...Object.values(data), ...fontFiles])];
}
