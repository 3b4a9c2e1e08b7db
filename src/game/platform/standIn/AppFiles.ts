/** An app's package, writable folder and launcher. The files lie in the device's storage, so they must be small. */
import { md5 } from '@noble/hashes/legacy.js';
import { base64, hex, utf8 } from '@scure/base';
import { storage } from '#engine';
import { folderOf, type HostFiles, PROJECT_NAME, SEARCH_PATHS_KEY, VERSION_NAME } from '../update/files';

export const FILES_KEY = 'standIn.files';
const PACKAGE = '/package/';
const PACKAGED_VERSION = '3.0.6';
const PACKAGED: Record<string, string | undefined> = {
  [VERSION_NAME]: JSON.stringify({ version: PACKAGED_VERSION }),
  [PROJECT_NAME]: JSON.stringify({ version: PACKAGED_VERSION, assets: {} }),
};

export class AppFiles implements HostFiles {
  readonly writableFolder = '/data/';
  searchPaths: string[] = JSON.parse(storage.get(SEARCH_PATHS_KEY) ?? 'null') ?? [PACKAGE];
  /** Contents in base 64 by path. A folder is an empty entry. */
  private readonly entries: Record<string, string | undefined> = JSON.parse(storage.get(FILES_KEY) ?? '{}');

  /** The file that the app would load under this name. */
  load(name: string) {
    const read = (folder: string) => (folder === PACKAGE ? this.readPackaged(name) : this.read(folder + name));
    return this.searchPaths.map(read).find((text) => text !== undefined);
  }

  readPackaged(name: string) {
    return PACKAGED[name];
  }

  read(path: string) {
    const bytes = this.bytes(path);
    return bytes && new TextDecoder().decode(bytes);
  }

  write(path: string, content: string | Uint8Array) {
    this.change(
      { [path]: base64.encode(typeof content === 'string' ? utf8.decode(content) : content) },
      folderOf(path),
    );
  }

  move(from: string, to: string) {
    this.change({ [to]: this.entries[from], [from]: undefined }, folderOf(to));
  }

  remove(path: string) {
    this.change({ [path]: undefined });
  }

  makeFolder(folder: string) {
    const slashes = [...folder.matchAll(/\//g)];
    this.change(Object.fromEntries(slashes.map(({ index }) => [folder.slice(0, index + 1), ''])));
  }

  list(folder: string) {
    return Object.keys(this.entries)
      .filter((path) => path.startsWith(folder) && !path.endsWith('/') && this.entries[path] !== undefined)
      .map((path) => path.slice(folder.length));
  }

  size(path: string) {
    return this.bytes(path)?.length;
  }

  md5(path: string) {
    const bytes = this.bytes(path);
    return bytes && hex.encode(md5(bytes));
  }

  private bytes(path: string) {
    const content = this.entries[path];
    return content === undefined ? undefined : base64.decode(content);
  }

  private change(entries: Record<string, string | undefined>, neededFolder?: string) {
    if (neededFolder && !(neededFolder in this.entries)) throw new Error(`There is no folder ${neededFolder}`);
    storage.set(FILES_KEY, JSON.stringify({ ...this.entries, ...entries }));
    Object.assign(this.entries, entries);
  }
}
