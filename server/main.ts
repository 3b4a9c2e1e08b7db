/** What `npm start` runs: the local game server and the client's development server on one port. */
import { join } from 'node:path';
import { createServer, normalizePath, type Plugin, type ViteDevServer } from 'vite';
import { cipherKeys } from '#game/network/cipher';
import { Store } from './core/Store';
import { dataFolder, settings } from './core/settings';
import { GameServer } from './service/GameServer';
import { startServer } from './service/host';

const isEnciphered = ['1', 'true'].includes(settings.VITE_ENCRYPT);
const cipher = isEnciphered ? cipherKeys(settings.VITE_CIPHER_KEY, settings.VITE_CIPHER_IV) : undefined;

export const wantedPort = Number(settings.PORT || 5173);
/** Phones and other machines in the network may play, too. */
export const isShared = ['1', 'true'].includes(settings.LAN);
export { dataFolder };

/** Files that Vite must not serve: its own list, which this one replaces, and the accounts. */
const NEVER_SERVED = ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', `${normalizePath(dataFolder)}/**`, '**/.data/**'];

/** Calls `onChange` with each file of the project that is edited. */
export async function serve(port: number, onChange: (file: string) => void) {
  const store = new Store(dataFolder);
  const game = new GameServer({ store, cipher });
  let vite: ViteDevServer;
  const running = await startServer(game, {
    port,
    isShared,
    updates: join(dataFolder, 'updates'),
    async client(http) {
      // Vite starts itself anew when its settings are edited, with another watcher.
      const follow: Plugin = { name: 'follow', configureServer: ({ watcher }) => void watcher.on('change', onChange) };
      vite = await createServer({
        plugins: [follow],
        appType: 'mpa',
        clearScreen: false,
        server: { middlewareMode: true, hmr: { server: http }, fs: { deny: NEVER_SERVED } },
      });
      return vite.middlewares;
    },
  });
  return { ...running, close: () => Promise.all([vite.close(), running.close()]).then(() => store.close()) };
}
