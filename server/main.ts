/** What `npm start` runs: the local game server and the client's development server on one port. */
import { resolve } from 'node:path';
import { createServer, loadEnv, type ViteDevServer } from 'vite';
import { cipherKeys } from '#game/network/cipher';
import { GameServer } from './core/GameServer';
import { host } from './core/host';
import { savesInFolder } from './core/saves';

const settings = loadEnv('development', process.cwd(), '');
const isEnciphered = ['1', 'true'].includes(settings.VITE_ENCRYPT);
const cipher = isEnciphered ? cipherKeys(settings.VITE_CIPHER_KEY, settings.VITE_CIPHER_IV) : undefined;

export const wantedPort = Number(settings.PORT || 5173);
export const dataFolder = resolve(settings.DATA_DIR || '.data');

/** `onChange` hears of every file of the project that is edited. */
export async function serve(port: number, onChange: (file: string) => void) {
  const game = new GameServer({ saves: savesInFolder(dataFolder), cipher });
  let vite: ViteDevServer;
  const running = await host(game, {
    port,
    async client(http) {
      vite = await createServer({
        appType: 'mpa',
        clearScreen: false,
        server: { middlewareMode: true, hmr: { server: http } },
      });
      vite.watcher.on('change', onChange);
      return vite.middlewares;
    },
  });
  return { ...running, close: () => Promise.all([vite.close(), running.close()]) };
}
