/** `npm start`: the client and the local game server, as one process on one port. */
import { importTypeScript, prepare } from './prepare.mjs';

prepare();
await importTypeScript('server/main.ts');
