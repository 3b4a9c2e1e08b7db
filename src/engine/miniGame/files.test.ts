import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Device } from './device';

const FOLDER = 'usr:/';
const SITE = 'https://files.example/';

/** What the phone has by path, and what the web has by address. */
let files: Map<string, string>;
let site: Record<string, string>;
/** The requests in turn, each with the version that the phone says it has. */
let asked: string[];
/** Whether the app reports the answer "not modified" as a failure. */
let unmodifiedFails: boolean;
let copy: (content: string) => string | undefined;
let onDownload: (task: { finish(): void; progress(percent: number): void }) => void;

const phone = {
  env: { USER_DATA_PATH: FOLDER },
  getFileSystemManager: () => ({
    readFile({ filePath, success, fail }) {
      const data = files.get(filePath);
      if (data === undefined) fail?.({});
      else success?.({ data });
    },
    writeFile: ({ filePath, data }) => void files.set(filePath, data),
    access: ({ path, success, fail }) => (files.has(path) ? success?.({}) : fail?.({})),
    copyFile({ srcPath, destPath, success, fail }) {
      const content = files.get(srcPath) as string;
      const copied = copy(content);
      if (copied === undefined) return fail?.({});
      files.set(destPath, copied);
      if (copied === content) success?.({});
    },
    rename({ oldPath, newPath, success }) {
      files.set(newPath, files.get(oldPath) as string);
      files.delete(oldPath);
      success?.({});
    },
    unlink: ({ filePath }) => void files.delete(filePath),
    readdir: ({ dirPath, success }) => success?.({ files: keptFiles(dirPath) }),
  }),
  downloadFile({ url, success }) {
    asked.push(url);
    const tempFilePath = `tmp:/${asked.length}`;
    let progress = (_: number) => {};
    const finish = () => {
      files.set(tempFilePath, site[url]);
      progress(100);
      success?.({ statusCode: 200, tempFilePath });
    };
    queueMicrotask(() => onDownload({ finish, progress }));
    return {
      abort() {},
      onProgressUpdate(listener) {
        progress = (percent) => listener({ progress: percent });
      },
    };
  },
  request({ url, header, success, fail }) {
    const known = (header as Record<string, string> | undefined)?.['If-None-Match'];
    const tag = `"${site[url].length}"`;
    asked.push(`${url} ${known}`);
    if (known !== tag) success?.({ statusCode: 200, data: site[url], header: { Etag: tag } });
    else if (unmodifiedFails) fail?.({});
    else success?.({ statusCode: 304, data: '', header: {} });
    return { abort() {} };
  },
} satisfies Partial<Device>;

const keptFiles = (folder = FOLDER) =>
  [...files.keys()].filter((path) => path.startsWith(`${folder}/`)).map((path) => path.slice(folder.length + 1));

/** What the app has in memory and in its temporary folder is gone. */
async function startApp() {
  for (const path of files.keys()) if (path.startsWith('tmp:')) files.delete(path);
  vi.resetModules();
  const { fileFinder, removeOthers } = await import('./files');
  const { fetch } = await import('./web');
  return { pathOf: fileFinder('assets/', SITE), removeOthers, fetch };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('wx', phone);
  files = new Map([['assets/packed.json', '["first.png"]']]);
  site = { [`${SITE}pages/map.png`]: 'a map', [`${SITE}tables`]: '{"heroes":1}' };
  asked = [];
  unmodifiedFails = false;
  copy = (content) => content;
  onDownload = ({ finish }) => finish();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('fetches a file once, and takes one from the package from there', async () => {
  const path = await (await startApp()).pathOf('pages/map.png');
  expect([path, files.get(path)]).toEqual([`${FOLDER}/map.png`, 'a map']);
  const { pathOf } = await startApp();
  expect(await pathOf('pages/map.png')).toBe(path);
  expect(await pathOf('first.png')).toBe('assets/first.png');
  expect(asked).toHaveLength(1);
});

it('fetches a file anew if the app ended while it was kept', async () => {
  copy = (content) => content.slice(0, 2);
  void (await startApp()).pathOf('pages/map.png');
  await vi.waitUntil(() => keptFiles().length > 0);
  copy = (content) => content;
  const path = await (await startApp()).pathOf('pages/map.png');
  expect(files.get(path)).toBe('a map');
});

it('keeps no web page that a host sends instead of a file', async () => {
  const { pathOf } = await startApp();
  const address = `${SITE}pages/map.png`;
  const map = site[address];
  site[address] = '<!doctype html>';
  await expect(Promise.all([pathOf('pages/map.png'), vi.advanceTimersByTimeAsync(5000)])).rejects.toThrow();
  site[address] = map;
  expect(files.get(await pathOf('pages/map.png'))).toBe('a map');
});

it('uses a file from where it is if the phone is full', async () => {
  copy = () => undefined;
  const path = await (await startApp()).pathOf('pages/map.png');
  expect(files.get(path)).toBe('a map');
});

it('asks again for a file that has stalled for eight seconds, but only if the app reports what arrives', async () => {
  site[`${SITE}pages/sky.png`] = 'the sky';
  const { pathOf } = await startApp();
  await pathOf('pages/sky.png');
  const tasks: Parameters<typeof onDownload>[0][] = [];
  onDownload = (task) => tasks.push(task);
  const path = pathOf('pages/map.png');
  await vi.advanceTimersByTimeAsync(30_000);
  tasks[0].progress(50);
  await vi.advanceTimersByTimeAsync(6000);
  expect(tasks).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(4000);
  expect(tasks).toHaveLength(2);
  tasks[1].finish();
  expect(files.get(await path)).toBe('a map');
});

it('removes what the new version does not have, and keeps the tables', async () => {
  const { fetch, removeOthers } = await startApp();
  await fetch(`${SITE}tables`, { cache: 'no-cache' });
  const [tables] = keptFiles();
  for (const name of ['old.png', 'map.png', 'new.json', 'half.png.part']) files.set(`${FOLDER}/${name}`, '');
  removeOthers('new.json', '{"pages":["pages/map.png"]}');
  expect(keptFiles()).toEqual([tables, 'map.png', 'new.json']);
});

/** Fetches the tables at a new start of the app. */
const tablesAt = async (address: string) => (await (await startApp()).fetch(address, { cache: 'no-cache' })).text();

it('keeps the tables for as long as the server calls them current', async () => {
  const address = `${SITE}tables`;
  const texts = [await tablesAt(address), await tablesAt(address)];
  site[address] = '{"heroes":20}';
  texts.push(await tablesAt(address), await tablesAt(address));
  expect(texts).toEqual(['{"heroes":1}', '{"heroes":1}', '{"heroes":20}', '{"heroes":20}']);
  expect(asked.map((line) => line.split(' ')[1])).toEqual(['undefined', '"12"', '"12"', '"13"']);
});

it('fetches the tables anew if it cannot use those on the phone', async () => {
  const [address, other] = [`${SITE}tables`, `${SITE}other/tables`];
  const tables = site[address];
  // They were cut off on their way.
  site[address] = '{"heroes":1,';
  await tablesAt(address);
  site[address] = tables;
  expect(await tablesAt(address)).toBe(tables);
  // They belong to another server.
  site[other] = '{"heroes":2}';
  expect(await tablesAt(other)).toBe(site[other]);
  // The app ended while it wrote them.
  const [kept] = keptFiles();
  files.set(`${FOLDER}/${kept}`, files.get(`${FOLDER}/${kept}`)?.slice(0, 40) as string);
  expect(await tablesAt(other)).toBe(site[other]);
  unmodifiedFails = true;
  expect(await tablesAt(other)).toBe(site[other]);
});
