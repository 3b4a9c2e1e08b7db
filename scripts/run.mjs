/** Runs one TypeScript file as the tests would: game code needs Vite's aliases, settings and `import.meta.glob`. */
import { resolve } from 'node:path';
import { createServer, createServerModuleRunner } from 'vite';
import { root } from './prepare.mjs';

const [file] = process.argv.splice(2, 1);
const vite = await createServer({
  root,
  logLevel: 'warn',
  server: { middlewareMode: true, watch: null, ws: false },
  optimizeDeps: { noDiscovery: true },
});
await createServerModuleRunner(vite.environments.ssr, { hmr: false }).import(resolve(file));
await vite.close();
