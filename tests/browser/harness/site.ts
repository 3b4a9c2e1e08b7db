/** The game's files and a local game server of its own, on a free port, with accounts in memory. */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import type { Server, ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import sirv from 'sirv';
import { build, createServer, type InlineConfig, type ViteDevServer } from 'vite';
import type { AssetManifest } from '#engine/assets/manifest';
import { seededRandom } from '#engine/core/random';
import { GameServer } from '#server/service/GameServer';
import { startServer } from '#server/service/host';
import { FlakyLine } from '#server/testing/FlakyLine';

export const REPOSITORY = fileURLToPath(new URL('../../..', import.meta.url));
/** The files that a host compresses, and those that a browser has to ask for again each time. */
const TEXT = /\.(js|json|html|atlas)$/;
const UNHASHED = /(\/|index\.html|start\.json)$/;
const TEST_KEYS = { key: 'OnlyForTheTests1', iv: 'OnlyForTheTests2' };
/**
 * Every site starts at this moment: by the server's day Sunday noon, in the island festival. With the real date, the
 * events on the home screen and the rivals would differ from run to run, and a day could end during a test.
 */
export const START_TIME = Date.UTC(2026, 11, 27, 4);

/** The mode "test" gives the page its `window.game`. A developer's own settings stay out. */
export const TEST_CLIENT: InlineConfig = {
  root: REPOSITORY,
  mode: 'test',
  logLevel: 'error',
  envDir: false,
  define: {
    'import.meta.env.VITE_CIPHER_KEY': JSON.stringify(TEST_KEYS.key),
    'import.meta.env.VITE_CIPHER_IV': JSON.stringify(TEST_KEYS.iv),
  },
};

export interface SiteOptions {
  /** The server wants every request enciphered. */
  cipher?: boolean;
}

export type Site = Awaited<ReturnType<typeof startSite>>;

export async function buildTestClient(outDir: string) {
  await build({ ...TEST_CLIENT, logLevel: 'warn', build: { outDir, emptyOutDir: true, reportCompressedSize: false } });
  for (const name of readdirSync(outDir, { recursive: true, encoding: 'utf8' })) {
    if (TEXT.test(name)) writeFileSync(join(outDir, `${name}.gz`), gzipSync(readFileSync(join(outDir, name))));
  }
}

export const readManifest = (): AssetManifest =>
  JSON.parse(
    readFileSync(join(process.env.TEST_CLIENT_BUILD ?? join(REPOSITORY, 'public'), 'assets/manifest.json'), 'utf8'),
  );

/** For a benchmark: the sites that it starts serve the same build as players get, with `window.game` added. */
export async function withTestClient(measure: (folder: string) => Promise<void>) {
  const folder = mkdtempSync(join(tmpdir(), 'game-build-'));
  Object.assign(process.env, { NODE_ENV: 'production', TEST_CLIENT_BUILD: folder });
  try {
    await buildTestClient(folder);
    await measure(folder);
  } finally {
    rmSync(folder, { recursive: true });
  }
}

function setHeaders(response: ServerResponse, path: string) {
  response.setHeader('Cache-Control', UNHASHED.test(path) ? 'no-cache' : 'max-age=31536000, immutable');
}

/** Serves the build that the test run has made; outside a test run, the sources as they are, unwatched. */
export async function startSite({ cipher }: SiteOptions = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'game-site-'));
  const serverLog: string[] = [];
  /** The server's clock showed `time` at the real time `at`, and has run at `pace` since. */
  let serverClock = { time: START_TIME, at: Date.now(), pace: 1 };
  const pageClockLead = START_TIME - serverClock.at;
  const now = () => serverClock.time + (Date.now() - serverClock.at) * serverClock.pace;
  let vite: ViteDevServer | undefined;

  const server = new GameServer({
    now,
    random: seededRandom(1),
    log: (text) => serverLog.push(text),
    cipher: cipher ? TEST_KEYS : undefined,
  });
  const line = new FlakyLine(server, (action, ms) => setTimeout(action, ms).unref());

  async function client(http: Server) {
    if (process.env.TEST_CLIENT_BUILD)
      return sirv(process.env.TEST_CLIENT_BUILD, { etag: true, gzip: true, setHeaders });
    vite = await createServer({
      ...TEST_CLIENT,
      appType: 'mpa',
      cacheDir: join(folder, 'node_modules/.vite'),
      server: { middlewareMode: true, watch: null, forwardConsole: false, hmr: { server: http, overlay: false } },
    });
    return vite.middlewares;
  }
  const updates = join(folder, 'updates');
  const running = await startServer(server, { port: 0, client, line: line.transport, updates });

  return {
    address: running.address,
    server,
    serverLog,
    line,
    /** A folder `<version>/` in here is a hot update. */
    updates,
    /** How far a page's clock is set ahead of the machine's, so that it starts with the server's. */
    pageClockLead,
    /** Moves the server's clock on. */
    passTime(seconds: number) {
      serverClock.time += seconds * 1000;
    },
    setPace(pace: number) {
      serverClock = { time: now(), at: Date.now(), pace };
    },
    async close() {
      line.down = true;
      await vite?.close();
      await running.close();
      rmSync(folder, { recursive: true, force: true });
    },
  };
}
