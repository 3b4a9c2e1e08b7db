/** What `npm start` runs: the local game server and the client's development server on one port. */
import { resolve } from 'node:path';
import { createServer, loadEnv } from 'vite';
import { areValidKeys } from '#game/network/cipher';
import { GameServer } from './core/GameServer';
import { host } from './core/host';
import { savesInFolder } from './core/saves';

const settings = loadEnv('development', process.cwd(), '');
const wantedPort = Number(settings.PORT || 5173);
const dataFolder = resolve(settings.DATA_DIR || '.data');
const keys = { key: settings.VITE_CIPHER_KEY ?? '', iv: settings.VITE_CIPHER_IV ?? '' };
const cipher = ['1', 'true'].includes(settings.VITE_ENCRYPT) ? keys : undefined;
if (cipher && !areValidKeys(cipher)) {
  console.error('VITE_ENCRYPT needs VITE_CIPHER_KEY and VITE_CIPHER_IV, 16 characters each.');
  process.exit(1);
}

const game = new GameServer({ saves: savesInFolder(dataFolder), cipher });
const { address, port } = await host(game, {
  port: wantedPort,
  async client(http) {
    const vite = await createServer({
      appType: 'mpa',
      clearScreen: false,
      server: { middlewareMode: true, hmr: { server: http } },
    });
    return vite.middlewares;
  },
});

if (wantedPort && port !== wantedPort) console.log(`Port ${wantedPort} is taken: using ${port}.`);
console.log(`
  Play at  ${address}

  The local game server is for development, on this machine only.
  Accounts are kept in ${dataFolder}. Ctrl-C ends it.
`);
