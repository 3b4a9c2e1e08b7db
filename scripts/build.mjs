/** `npm run build`: the static client in dist/. Server address and edition are settings: see `.env.example`. */
import { npm, prepare } from './prepare.mjs';

await prepare();
const { loadEnv, runnerImport } = await import('vite');

// A client that has to encipher could not send a single request without keys. So the build fails without them.
const { VITE_ENCRYPT, VITE_CIPHER_KEY, VITE_CIPHER_IV } = loadEnv('production', '.');
if (['1', 'true'].includes(VITE_ENCRYPT)) {
  (await runnerImport('./src/game/network/cipher.ts')).module.cipherKeys(VITE_CIPHER_KEY, VITE_CIPHER_IV);
}

process.exitCode = (await npm('exec', '--', 'vite', 'build', ...process.argv.slice(2))) ? 0 : 1;
