/** The files of a phone: the game's package, what the game keeps, and what it has just downloaded. */
import type { Device } from '#engine/miniGame/device';

export const USER_DATA_PATH = 'usr:/';
const KEPT = 'kept-files';

/** A package for tests is built for this server. The page's own takes its place. */
export const SERVER = '//game.test';
export const here = (url: string) => url.replace(SERVER, `//${location.host}`);

const files = new Map<string, ArrayBuffer>();

/** `names` are those of the package's files. */
export async function readPackage(names: string[]) {
  const read = async (path: string, address: string) => files.set(path, await (await fetch(address)).arrayBuffer());
  await Promise.all(names.map((name) => read(name, `package/${name}`)));
  const cache = await caches.open(KEPT);
  for (const { url } of await cache.keys()) {
    const name = new URL(url).pathname.slice(1);
    files.set(`${USER_DATA_PATH}/${name}`, await ((await cache.match(url)) as Response).arrayBuffer());
  }
}

export const bytesOf = (path: string) => files.get(path);

let downloads = 0;
let underWay = 0;

export const downloadFile: Device['downloadFile'] = ({ url, success, fail }) => {
  if (++underWay > 10) console.error('An app refuses more than ten downloads at once');
  const aborter = new AbortController();
  let noteProgress = () => {};
  const load = async () => {
    const { status, body } = await fetch(here(url), { signal: aborter.signal });
    const transform = (part: Uint8Array, parts: TransformStreamDefaultController) => {
      noteProgress();
      parts.enqueue(part);
    };
    const tempFilePath = `tmp://${downloads++}`;
    files.set(tempFilePath, await new Response(body?.pipeThrough(new TransformStream({ transform }))).arrayBuffer());
    return { statusCode: status, tempFilePath };
  };
  load()
    .finally(() => underWay--)
    .then(success, (error) => fail?.({ errMsg: String(error) }));
  return {
    abort: () => aborter.abort(),
    onProgressUpdate(listener) {
      noteProgress = listener;
    },
  };
};

/** Runs later, as all answers of a host do. */
const answer = (path: string, act: (bytes: ArrayBuffer) => void, fail?: (error: { errMsg: string }) => void) =>
  queueMicrotask(() => {
    const bytes = files.get(path);
    if (bytes) act(bytes);
    else fail?.({ errMsg: `no such file ${path}` });
  });

function write(path: string, bytes: ArrayBuffer) {
  files.set(path, bytes);
  void caches.open(KEPT).then((cache) => cache.put(path.replace(USER_DATA_PATH, ''), new Response(bytes)));
}

function remove(path: string) {
  files.delete(path);
  void caches.open(KEPT).then((cache) => cache.delete(path.replace(USER_DATA_PATH, '')));
}

export const fileSystem: ReturnType<Device['getFileSystemManager']> = {
  readFile: ({ filePath, success, fail }) =>
    answer(filePath, (bytes) => success?.({ data: new TextDecoder().decode(bytes) }), fail),
  // Not every app looks for files of the package here.
  access: ({ path, success, fail }) => answer(path.startsWith(USER_DATA_PATH) ? path : '', () => success?.({}), fail),
  writeFile({ filePath, data, success }) {
    write(filePath, new TextEncoder().encode(data).buffer);
    success?.({});
  },
  copyFile({ srcPath, destPath, success, fail }) {
    const copy = (bytes: ArrayBuffer) => {
      write(destPath, bytes);
      success?.({});
    };
    answer(srcPath, copy, fail);
  },
  rename({ oldPath, newPath, success, fail }) {
    const move = (bytes: ArrayBuffer) => {
      write(newPath, bytes);
      remove(oldPath);
      success?.({});
    };
    answer(oldPath, move, fail);
  },
  unlink({ filePath, success }) {
    remove(filePath);
    success?.({});
  },
  readdir({ dirPath, success }) {
    const paths = [...files.keys()].filter((path) => path.startsWith(`${dirPath}/`));
    success?.({ files: paths.map((path) => path.slice(dirPath.length + 1)) });
  },
};
