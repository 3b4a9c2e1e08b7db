/**
 * Where updates lie. Downloads gather in a folder that the app does not search, so the running version stays whole.
 * One write to the storage then puts that folder first, and the new version is whole from there on, however far its
 * files have moved to their final place.
 */
import { guarded, storage } from '#engine';
import { folderOf, type HostFiles, PROJECT_NAME, SEARCH_PATHS_KEY, VERSION_NAME } from './files';
import { type Asset, readPaths } from './manifests';

const PENDING_KEY = 'updateItems';

export class UpdateFolder {
  readonly installed: string;
  readonly staging: string;

  constructor(private readonly files: HostFiles) {
    const root = files.writableFolder ?? '/';
    this.installed = `${root}update_assets/`;
    this.staging = `${root}update_staging/`;
  }

  /**
   * Also finishes an installation that was cut off. The running order tells of it, not the storage: a web view writes that
   * some seconds late, and the app may have ended before.
   */
  open() {
    this.files.makeFolder(this.installed);
    this.files.makeFolder(this.staging);
    if (this.files.searchPaths.includes(this.staging)) this.moveIntoPlace();
  }

  /** Keeps those files of an earlier attempt that are still wanted as they are, and gives their paths. */
  resume(wanted: Map<string, Asset>) {
    const kept = this.pending.filter((path) => this.isStagedAs(path, wanted.get(path)));
    for (const path of this.files.list(this.staging)) if (!kept.includes(path)) this.files.remove(this.staging + path);
    storage.set(PENDING_KEY, JSON.stringify(kept));
    return kept;
  }

  /** Notes a downloaded file if it is the one that the manifest describes. */
  accept(path: string, asset: Asset) {
    if (!this.isStagedAs(path, asset)) return false;
    storage.set(PENDING_KEY, JSON.stringify([...this.pending, path]));
    return true;
  }

  install(manifests: { version: string; project: string }) {
    this.files.write(this.staging + PROJECT_NAME, manifests.project);
    this.files.write(this.staging + VERSION_NAME, manifests.version);
    this.searchFirst(this.staging, this.installed);
    // The new version counts now, so the game must restart even if this fails; the next start tries again.
    guarded(() => this.moveIntoPlace(), 'Moving the update');
  }

  private get pending() {
    return readPaths(storage.get(PENDING_KEY)) ?? [];
  }

  private isStagedAs(path: string, asset?: Asset) {
    const file = this.staging + path;
    return (
      asset !== undefined && this.files.size(file) === asset.size && this.files.md5(file) === asset.md5.toLowerCase()
    );
  }

  private moveIntoPlace() {
    for (const path of this.files.list(this.staging)) {
      this.files.makeFolder(folderOf(this.installed + path));
      this.files.move(this.staging + path, this.installed + path);
    }
    storage.remove(PENDING_KEY);
    this.searchFirst(this.installed);
  }

  private searchFirst(...folders: string[]) {
    const others = this.files.searchPaths.filter((folder) => folder !== this.staging);
    const order = [...new Set([...folders, ...others])];
    storage.set(SEARCH_PATHS_KEY, JSON.stringify(order));
    this.files.searchPaths = order;
  }
}
