/**
 * The app's file system, as far as the hot update uses it. Folders end with "/". Their names are the app's own, such as
 * "/data/": the game keeps them, and on iPhones the real folders move with each release.
 */
export interface HostFiles {
  /** No cache that the system may empty. Absent where the host has no folder of its own for the game to write into. */
  readonly writableFolder?: string;
  /**
   * The folders in which the app looks for a script or asset, in order; at first only its package, under any name. What
   * the game sets here must be on the device when the call returns, and count at the next start before a script is loaded.
   */
  searchPaths: string[];
  /** A file as it came with the app, whatever the search order says. */
  readPackaged(name: string): string | undefined;
  read(path: string): string | undefined;
  write(path: string, text: string): void;
  /** Replaces what is there. The target's folder must exist. */
  move(from: string, to: string): void;
  /** A file that is not there is no fault. */
  remove(path: string): void;
  /** Also makes the folders above it. */
  makeFolder(folder: string): void;
  /** All files below the folder, by their paths from it. */
  list(folder: string): string[];
  size(path: string): number | undefined;
  /** In lower case. */
  md5(path: string): string | undefined;
}

export const SEARCH_PATHS_KEY = 'UpdateSearchPaths';
export const VERSION_NAME = 'version.manifest';
export const PROJECT_NAME = 'project.manifest';

export const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/') + 1);
