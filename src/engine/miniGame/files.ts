/** The game's files: a few come with the package, all others once from the web. */
import { abortIfStalled, awaitFirstArrival, inAttempts, noteArrival } from '../assets/loading';
import { device, readText, resultOf } from './device';
import { KEPT_ANSWER } from './keptAnswer';

/** An app refuses more than ten at once, and requests to the game server count too. */
const MOST_DOWNLOADS = 8;

const files = device.getFileSystemManager();
const keptPath = (file: string) => `${device.env.USER_DATA_PATH}/${file.split('/').at(-1)}`;

const exists = (path: string) =>
  resultOf((report) => files.access({ path, ...report })).then(
    () => true,
    () => false,
  );

/** `folder` lies in the package, and `site` is the address of all files. */
export function fileFinder(folder: string, site: string, onFailed?: (address: string) => void) {
  awaitFirstArrival();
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
  abortIfStalled(async (signal) => {
    const { statusCode, tempFilePath } = await resultOf<{ statusCode: number; tempFilePath: string }>((report) => {
      const task = device.downloadFile({ url, ...report });
      // Some apps may report only the end, which does not tell a slow download from a stalled one.
      task.onProgressUpdate(({ progress }) => progress < 100 && noteArrival());
      signal.onabort = () => task.abort();
    });
    if (statusCode !== 200) throw new Error(`Status ${statusCode}`);
    // Some hosts send their start page instead of a file that they don't have. The phone would keep that.
    if ((await firstSign(tempFilePath)) === '<') throw new Error('A web page came');
    return tempFilePath;
  });

/** Nothing if the app does not read a part of a file. */
const firstSign = (filePath: string) =>
  resultOf<{ data: string }>((report) => files.readFile({ filePath, encoding: 'latin1', length: 1, ...report })).then(
    ({ data }) => data[0],
    () => undefined,
  );

/**
 * The app may end while it copies the file: so that is not found under its name before it is whole. If the phone has no
 * room, the file is used from where it is, until the app removes it.
 */
async function keep(tempPath: string, path: string) {
  const part = `${path}.part`;
  try {
    await resultOf((report) => files.copyFile({ srcPath: tempPath, destPath: part, ...report }));
    await resultOf((report) => files.rename({ oldPath: part, newPath: path, ...report }));
    return path;
  } catch {
    return tempPath;
  }
}

/** Removes the kept files that the manifest does not name: they belong to an earlier version, or were cut off. */
export function removeOthers(manifest: string, content: string) {
  const dirPath = device.env.USER_DATA_PATH;
  const names = new Set([manifest, KEPT_ANSWER, ...content.split(/["/]/)]);
  files.readdir({
    dirPath,
    success({ files: kept }) {
      for (const name of kept) if (!names.has(name)) files.unlink({ filePath: `${dirPath}/${name}` });
    },
  });
}
