/** The files of a phone: the game's package, what the game keeps, and what it has just downloaded. */
import type { Device } from '#engine/miniGame/device';

export const USER_DATA_PATH = 'usr:/';
const KEPT = 'kept-files';

/** Older phones have only WebGL 1, lack some functions of the language, and have no room for the game's files. */
export const isOld = new URLSearchParams(location.search).has('old');

/** The one site that the app lets the game reach, only over TLS. This page's own server takes its place. */
export const SITE = '//game.test';

/** A test fails if the game asks for something that an app refuses. */
export function refuse(what: string): never {
  console.error(`An app refuses ${what}`);
  throw new Error(what);
}

export const addressOf = (url: string) =>
  /^(http|ws)s:[!-~]+$/.test(url) && url.includes(SITE)
    ? url.replace(`s:${SITE}`, `://${location.host}`)
    : refuse(`the address ${url}`);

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

/** The formats that every phone reads. */
const FORMATS = { picture: /^(\x89PNG|\xff\xd8|RIFF.{4}WEBP)/s, sound: /^(ID3|\xff[\xe2-\xff])/ };

export function blobOf(path: string, kind: keyof typeof FORMATS) {
  const bytes = files.get(path);
  if (!bytes) return undefined;
  const start = String.fromCharCode(...new Uint8Array(bytes, 0, 12));
  return URL.createObjectURL(new Blob([FORMATS[kind].test(start) ? bytes : refuse(`the ${kind} ${path}`)]));
}

let underWay = 0;

export async function load(url: string, options?: RequestInit, onProgress = () => {}) {
  if (underWay >= 10) refuse('more than ten requests at once');
  underWay++;
  try {
    const { status, headers, body } = await fetch(addressOf(url), options);
    const transform = (part: Uint8Array, parts: TransformStreamDefaultController) => {
      onProgress();
      parts.enqueue(part);
    };
    const bytes = await new Response(body?.pipeThrough(new TransformStream({ transform }))).arrayBuffer();
    return { statusCode: status, header: Object.fromEntries(headers), bytes };
  } finally {
    underWay--;
  }
}

let downloads = 0;

export const downloadFile: Device['downloadFile'] = ({ url, success, fail }) => {
  const aborter = new AbortController();
  let noteProgress = (_: { progress: number }) => {};
  load(url, { signal: aborter.signal }, () => noteProgress({ progress: 50 })).then(
    ({ statusCode, bytes }) => {
      const tempFilePath = `tmp://${downloads++}`;
      files.set(tempFilePath, bytes);
      success?.({ statusCode, tempFilePath });
    },
    (error) => fail?.({ errMsg: String(error) }),
  );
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
  if (!path.startsWith(USER_DATA_PATH)) refuse(`to write ${path}`);
  files.set(path, bytes);
  void caches.open(KEPT).then((cache) => cache.put(path.replace(USER_DATA_PATH, ''), new Response(bytes)));
}

function remove(path: string) {
  files.delete(path);
  void caches.open(KEPT).then((cache) => cache.delete(path.replace(USER_DATA_PATH, '')));
}

const FULL = { errMsg: 'The phone has no room' };

export const fileSystem: ReturnType<Device['getFileSystemManager']> = {
  readFile: ({ filePath, success, fail }) =>
    answer(filePath, (bytes) => success?.({ data: new TextDecoder().decode(bytes) }), fail),
  // Not every app looks for files of the package here.
  access: ({ path, success, fail }) => answer(path.startsWith(USER_DATA_PATH) ? path : '', () => success?.({}), fail),
  writeFile({ filePath, data, success, fail }) {
    if (isOld) return fail?.(FULL);
    write(filePath, new TextEncoder().encode(data).buffer);
    success?.({});
  },
  copyFile({ srcPath, destPath, success, fail }) {
    if (isOld) return fail?.(FULL);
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
