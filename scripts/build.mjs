/** `npm run build`: the static client in dist/. Server address and edition are settings: see `.env.example`. */
import { npm, prepare } from './prepare.mjs';

prepare();
process.exitCode = npm('exec', '--', 'vite', 'build', ...process.argv.slice(2)) ? 0 : 1;
