/** The update against the local server's manifests and files, on the stand-in's file system. */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { storage } from '#engine';
import { createStage, takeErrors } from '#engine/headless/stage';
import { Global } from '#game/data/Global';
import { GameServer } from '#server/service/GameServer';
import { type RunningServer, startServer } from '#server/service/host';
import { UPDATE_PATH } from '#server/service/updateFiles';
import { AppFiles, FILES_KEY } from '../standIn/AppFiles';
import { fakeApp } from '../standIn/fakeApp';
import { SEARCH_PATHS_KEY } from './files';
import { HotUpdate } from './HotUpdate';

const FIRST = { 'main.js': 'one', 'art/hero 1.png': 'knight', 'art/same.png': 'same' };
const SECOND = { 'main.js': 'two', 'art/hero 1.png': 'wizard', 'art/same.png': 'same', 'new/pet.png': 'cat' };
const DEVICE_KEYS = [FILES_KEY, SEARCH_PATHS_KEY, 'updateItems'];
const realFetch = fetch;

let folder: string;
let server: RunningServer;
let asked: string[];
/** Changes what the server hands out under a name. */
let tamper: Record<string, (text: string) => string>;

beforeEach(async () => {
  createStage();
  folder = mkdtempSync(join(tmpdir(), 'game-updates-'));
  server = await startServer(new GameServer({}), { port: 0, updates: folder });
  tamper = {};
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('fetch', async (address: string) => {
    const name = address.split(UPDATE_PATH)[1];
    asked.push(name);
    const response = await realFetch(address);
    return tamper[name] ? new Response(tamper[name](await response.text())) : response;
  });
  publish('3.0.9', FIRST);
  expect(await start()).toBe('installed');
  publish('3.0.10', SECOND);
});

afterEach(async () => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  await server.close();
  rmSync(folder, { recursive: true });
});

function publish(version: string, files: Record<string, string>) {
  for (const [name, content] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, version, name)), { recursive: true });
    writeFileSync(join(folder, version, name), content);
  }
}

/** A cold start of the app, as far as its update. */
function start(onDownloading = (_done: number, _total: number) => {}, app = fakeApp('android')) {
  asked = [];
  return new HotUpdate(app).run(server.address + UPDATE_PATH, { onComparing() {}, onDownloading });
}

/** What a cold start would load. */
function installed() {
  const files = new AppFiles();
  const contents = Object.fromEntries(Object.keys(SECOND).map((name) => [name, files.load(name)]));
  return { version: JSON.parse(files.load('version.manifest') ?? '').version, ...contents };
}

const OLD = { version: '3.0.9', ...FIRST, 'new/pet.png': undefined };
const NEW = { version: '3.0.10', ...SECOND };

it('an update fetches the changed files, and the next start finds nothing newer', async () => {
  const progress = vi.fn();
  expect(await start(progress)).toBe('installed');
  expect(asked.slice(2).sort()).toEqual(['3.0.10/art/hero%201.png', '3.0.10/main.js', '3.0.10/new/pet.png']);
  expect(progress).toHaveBeenLastCalledWith(12, 12);
  expect(installed()).toEqual(NEW);
  expect(storage.get(SEARCH_PATHS_KEY)).toBe('["/data/update_assets/","/package/"]');

  expect([await start(), asked, Global.version]).toEqual(['current', ['version.manifest'], '3.0.10']);
  expect(storage.get('updateItems')).toBeNull();
});

it('an update that is cut off after any write leaves one version whole, and completes at the next start', async () => {
  const { set } = storage;
  const moments: (string | null)[][] = [];
  const spy = vi.spyOn(storage, 'set').mockImplementation((key, value) => {
    set(key, value);
    moments.push(DEVICE_KEYS.map(storage.get));
  });
  await start();
  spy.mockRestore();

  const seen = new Set<string>();
  for (const moment of moments) {
    for (const [index, key] of DEVICE_KEYS.entries()) {
      const value = moment[index];
      if (value === null) storage.remove(key);
      else storage.set(key, value);
    }
    expect([OLD, NEW]).toContainEqual(installed());
    seen.add(installed().version);
    await start();
    expect(installed()).toEqual(NEW);
    expect(new AppFiles().list('/data/update_staging/')).toEqual([]);
  }
  expect(seen.size).toBe(2);
});

it('an installation that was cut off is finished even if the web view has lost its newest notes', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(AppFiles.prototype, 'move').mockImplementationOnce(() => {
    throw new Error('The app has ended');
  });
  await start();
  expect(takeErrors()).toHaveLength(1);
  const app = fakeApp('android');
  for (const key of [SEARCH_PATHS_KEY, 'updateItems']) storage.remove(key);
  expect([await start(undefined, app), Global.version, app.files.load('main.js')]).toEqual([
    'current',
    '3.0.10',
    'two',
  ]);
  expect(app.files.list('/data/update_staging/')).toEqual([]);
});

it('an update refuses a file with a wrong checksum, and later fetches only that one', async () => {
  tamper['3.0.10/main.js'] = () => 'bad';
  expect([await start(), installed()]).toEqual(['failed', OLD]);
  expect(asked.filter((name) => name.endsWith('main.js'))).toHaveLength(3);

  tamper = {};
  expect([await start(), asked.slice(2), installed()]).toEqual(['installed', ['3.0.10/main.js'], NEW]);
});

it('an update whose manifest names no address for its files finds them on the update server', async () => {
  tamper['project.manifest'] = (json) => json.replace('packageUrl', 'unused');
  expect([await start(), installed()]).toEqual(['installed', NEW]);
});

it('files of an abandoned update are not used for the next one', async () => {
  tamper['3.0.10/main.js'] = () => 'bad';
  await start();
  publish('3.1', { ...FIRST, 'new/pet.png': 'dog' });
  await start();
  expect(installed()).toEqual({ ...OLD, version: '3.1', 'new/pet.png': 'dog' });
});

it('a version in which no file has changed is taken over without a restart', async () => {
  publish('3.1', FIRST);
  expect([await start(), Global.version, installed()]).toEqual(['current', '3.1', { ...OLD, version: '3.1' }]);
  expect([await start(), asked]).toEqual(['current', ['version.manifest']]);
});

it.each([
  ['"main.js"', '"../main.js"'],
  ['"main.js"', '"art/../../main.js"'],
  ['"main.js"', '"/main.js"'],
  ['"main.js"', '"..\\\\main.js"'],
  ['http://127.0.0.1', 'http://files.example.com'],
])('an update fetches nothing for a manifest in which %s is %s', async (sound, unsound) => {
  tamper['project.manifest'] = (json) => json.replace(sound, unsound);
  expect([await start(), asked.slice(2), installed()]).toEqual(['failed', [], OLD]);
});

it('an update asks three times for a manifest that does not parse', async () => {
  tamper['version.manifest'] = () => '<h1>Bad gateway</h1>';
  expect([await start(), asked.length, installed()]).toEqual(['failed', 3, OLD]);
});
