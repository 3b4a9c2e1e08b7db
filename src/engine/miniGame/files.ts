/** The game's files: those of the first screen come with the package, all others once from the web. */
import { inAttempts } from '../assets/loading';
import { device } from './device';

/** An app refuses more than ten at once, and requests to the game server count too. */
const MOST_DOWNLOADS = 8;

const files = device.getFileSystemManager();
const keptPath = (file: string) => `${device.env.USER_DATA_PATH}/${file.split('/').at(-1)}`;
const exists = (path: string) =>
  new Promise<boolean>((resolve) => files.access({ path, success: () => resolve(true), fail: () => resolve(false) }));

/** `folder` lies in the package, and `site` is the address of all files. */
export function fileFinder(folder: string, site: string, onFailed?: (address: string) => void) {
  const packed: Promise<string[]> = readText(`${folder}packed.json`).then(JSON.parse);

  async function find(file: string) {
    // Not every app tells by `access` that a file of the package is there.
    if ((await packed).includes(file)) return folder + file;
    if (await exists(keptPath(file))) return keptPath(file);
    const address = site + file;
    const path = await inAttempts(address, () => inTurn(() => download(address))).catch((error) => {
      onFailed?.(address);
      throw error;
    });
    return keep(path, keptPath(file));
  }

  const paths = new Map<string, Promise<string>>();
  /** Where the file lies on the phone. If it does not come, the next call tries again. */
  return function pathOf(file: string) {
    const path = paths.get(file) ?? find(file);
    paths.set(file, path);
    path.catch(() => paths.delete(file));
    return path;
  };
}

export const readText = (filePath: string) =>
  new Promise<string>((resolve, reject) =>
    files.readFile({ filePath, encoding: 'utf8', success: ({ data }) => resolve(data), fail: reject }),
  );

/** For a kept file that cannot be read: perhaps the app ended while it was written. The next start fetches it anew. */
export function removeKept(filePath: string) {
  if (filePath.startsWith(device.env.USER_DATA_PATH)) files.unlink({ filePath });
}

/** Removes the kept files that this list does not name: they belong to an earlier version. */
export function removeOthers(list: string) {
  const dirPath = device.env.USER_DATA_PATH;
  files.readdir({
    dirPath,
    success({ files: names }) {
      for (const name of names) if (!list.includes(name)) files.unlink({ filePath: `${dirPath}/${name}` });
    },
  });
}

let underWay = 0;
const waiting: (() => void)[] = [];

async function inTurn<Result>(load: () => Promise<Result>) {
  if (underWay < MOST_DOWNLOADS) underWay++;
  else await new Promise<void>((resolve) => waiting.push(resolve));
  const passTurn = () => {
    const next = waiting.shift();
    if (next) next();
    else underWay--;
  };
  return load().finally(passTurn);
}

const download = (url: string) =>
  new Promise<string>((resolve, reject) =>
    device.downloadFile({
      url,
      success: ({ statusCode, tempFilePath }) =>
        statusCode === 200 ? resolve(tempFilePath) : reject(new Error(`Status ${statusCode}`)),
      fail: ({ errMsg }) => reject(new Error(errMsg)),
    }),
  );

/** If the phone has no room, the file is used from where it is, until the app removes it. */
const keep = (srcPath: string, destPath: string) =>
  new Promise<string>((resolve) =>
    files.copyFile({ srcPath, destPath, success: () => resolve(destPath), fail: () => resolve(srcPath) }),
  );
