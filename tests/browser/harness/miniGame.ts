/** Builds a mini-game's package, and beside it the page that runs it. */
import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { REPOSITORY, TEST_CLIENT } from './site';

/** The page sends to its own server what the package sends to this one. */
const SERVER = 'http://game.test';

export async function buildMiniGame(folder: string, edition = 'wx') {
  const client = { ...TEST_CLIENT, configFile: join(REPOSITORY, 'vite.config.ts') };
  const options = { emptyOutDir: true, copyPublicDir: false, reportCompressedSize: false };
  await build({ ...client, root: join(REPOSITORY, 'tests/browser/miniGame'), build: { ...options, outDir: folder } });
  const settings = { VITE_EDITION: edition, VITE_SERVER: SERVER, VITE_ASSETS: `${SERVER}/assets/` };
  Object.assign(process.env, settings);
  const outDir = join(folder, 'package');
  await build({ ...client, build: { ...options, outDir } });
  for (const name of Object.keys(settings)) delete process.env[name];
  const files = readdirSync(outDir, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  const names = files.map(({ parentPath, name }) => join(parentPath, name).slice(outDir.length + 1));
  writeFileSync(join(outDir, 'files.json'), JSON.stringify(names.map((name) => name.replaceAll('\\', '/'))));
}
