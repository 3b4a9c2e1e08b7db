/** `npm start`: the client and the local game server, as one process on one port. */
import { networkInterfaces } from 'node:os';
import { relative, resolve } from 'node:path';
import { install, needArt, packArt } from './prepare.mjs';

/** Changed texts count too, since the packed fonts hold only the characters that the texts use. */
const ART_SOURCES = /^(art|src[\\/]game[\\/]i18n[\\/]texts)[\\/]/;

await install();
const art = needArt();
const { runnerImport } = await import('vite');
const loadServer = () => runnerImport(resolve('server/main.ts'), { resolve: { tsconfigPaths: true } });

let server = await loadServer();
await art;
let restarts = Promise.resolve();
const { wantedPort, dataFolder, isShared, serve } = server.module;
let running = await serve(wantedPort, onChange);

if (wantedPort && running.port !== wantedPort) console.log(`Port ${wantedPort} is taken: using ${running.port}.`);
const addresses = [running.address, ...(isShared ? networkAddresses() : [])];
console.log(`
  Play at  ${addresses.join('\n       or  ')}

  The local game server is for development. Its purchases move no money.
  ${isShared ? 'Anybody in this network can play, under any name, and read the source.' : 'Only this machine can reach it.'}
  Accounts are kept in ${dataFolder}. Ctrl-C stops it.
`);

function networkAddresses() {
  const all = Object.values(networkInterfaces()).flat();
  const others = all.filter(({ family, internal }) => family === 'IPv4' && !internal);
  return others.map(({ address }) => `http://${address}:${running.port}`);
}

/** Packs changed art again, and restarts the server when its files change. Vite updates the page by itself. */
function onChange(file) {
  if (ART_SOURCES.test(relative('.', file))) void packArt();
  if (!server.dependencies.some((path) => resolve(path) === resolve(file))) return;
  restarts = restarts.then(restart).catch((error) => console.error('The change could not be applied:', error));
}

/** Loads first, so that a file with a mistake in it leaves the running server alone. */
async function restart() {
  server = await loadServer();
  await running.close();
  running = await server.module.serve(running.port, onChange);
  console.log('The game server has restarted with the change.');
}
