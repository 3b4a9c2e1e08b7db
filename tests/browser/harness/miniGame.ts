/** Builds a mini-game's package, and beside it the page that runs it. */
import { readdirSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { build } from 'vite';
import { PACKABLE } from '../../../scripts/build/miniGame';
import { REPOSITORY, TEST_CLIENT } from './site';

/** The page sends to its own server what the package sends to this one. */
const SERVER = 'https://game.test';

export async function buildMiniGame(folder: string, edition = 'wx') {
  const client = {
    ...TEST_CLIENT,
    configFile: join(REPOSITORY, 'vite.config.ts'),
    define: { ...TEST_CLIENT.define, 'window.game': 'GameGlobal.game' },
  };
  const options = { emptyOutDir: true, copyPublicDir: false, reportCompressedSize: false };
  await build({ ...client, root: join(REPOSITORY, 'tests/browser/miniGame'), build: { ...options, outDir: folder } });
  const settings = { VITE_EDITION: edition, VITE_SERVER: SERVER, VITE_ASSETS: `${SERVER}/${basename(folder)}/assets/` };
  Object.assign(process.env, settings);
  await build({ ...client, build: { ...options, outDir: folder } });
  for (const name of Object.keys(settings)) delete process.env[name];
  const packed = join(folder, 'package');
  const names = readdirSync(packed, { recursive: true, encoding: 'utf8' }).filter((name) => PACKABLE.test(name));
  writeFileSync(join(packed, 'files.json'), JSON.stringify(names.map((name) => name.replaceAll('\\', '/'))));
}
