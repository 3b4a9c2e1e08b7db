/** Replaces an app's changed scripts and assets before the login, without a new release in the store. */
import { compareVersion } from '#game/base/version';
import { Global } from '#game/data/Global';
import type { UpdateOutcome, Updater, UpdateWatcher } from '../adapter';
import { folderOf, type HostFiles, PROJECT_NAME, VERSION_NAME } from './files';
import { type DownloadReport, DownloadState, type FileDownloader, HttpDownload } from './HttpDownload';
import {
  type Asset,
  isTrustedAddress,
  type ProjectManifest,
  readProject,
  readVersion,
  staysInside,
  type VersionManifest,
} from './manifests';
import { UpdateFolder } from './UpdateFolder';

const REMOTE_NAMES = { version: 'versionR.manifest', project: 'projectR.manifest' };
/** For each manifest and each file. */
const MAX_ATTEMPTS = 3;

export interface UpdateHost {
  files: HostFiles;
  downloader: FileDownloader;
  /** Starts the game anew from its first scene, with the files of the present search order. */
  restart(): void;
}

export class HotUpdate implements Updater {
  private readonly files: HostFiles;
  private readonly folder: UpdateFolder;
  private readonly downloader: HttpDownload;
  /** The running downloads by identifier: the downloader has one callback for all of them. */
  private readonly tasks = new Map<string, (report: DownloadReport) => void>();
  private watcher?: UpdateWatcher;
  private running?: Promise<UpdateOutcome>;

  constructor(private readonly host: UpdateHost) {
    this.files = host.files;
    this.folder = new UpdateFolder(host.files);
    this.downloader = new HttpDownload(host.downloader);
  }

  /** A login scene that opens while an update runs joins it. */
  run(defaultServer: string, watcher: UpdateWatcher) {
    this.watcher = watcher;
    this.running ??= this.update(defaultServer)
      .catch((error): UpdateOutcome => {
        console.warn('The update was given up:', error);
        return 'failed';
      })
      .finally(() => {
        this.running = undefined;
      });
    return this.running;
  }

  restart() {
    this.host.restart();
  }

  private async update(defaultServer: string): Promise<UpdateOutcome> {
    this.folder.open();
    const localVersion = this.readLocal(VERSION_NAME, readVersion);
    Global.version = localVersion.version;
    // From the app's own package, so that no update can lead later ones elsewhere.
    const server = readVersion(this.files.readPackaged(VERSION_NAME))?.packageUrl || defaultServer;

    const version = await this.fetchManifest(server + VERSION_NAME, 'version', readVersion);
    if (!isNewer(version.manifest, localVersion)) return 'current';
    this.watcher?.onComparing();
    const localProject = this.readLocal(PROJECT_NAME, readProject);
    const project = await this.fetchManifest(server + PROJECT_NAME, 'project', readProject);
    if (!isNewer(project.manifest, localProject)) return 'current';

    const changed = changedFiles(localProject, project.manifest);
    const needsRestart = changed.size > 0;
    const store = `${project.manifest.packageUrl || server}${project.manifest.version}/`;
    await this.fetchFiles(store, changed);
    this.folder.install({ version: version.json, project: project.json });
    if (needsRestart) return 'installed';
    Global.version = version.manifest.version;
    return 'current';
  }

  private readLocal<Manifest>(name: string, read: (json?: string) => Manifest | undefined) {
    const manifest = read(this.files.read(this.folder.installed + name)) ?? read(this.files.readPackaged(name));
    if (!manifest) throw new Error(`The app has no ${name}`);
    return manifest;
  }

  private async fetchManifest<Manifest>(
    address: string,
    kind: keyof typeof REMOTE_NAMES,
    read: (json?: string) => Manifest | undefined,
  ) {
    const path = this.folder.installed + REMOTE_NAMES[kind];
    for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt++) {
      const json = (await this.download(address, path, kind)) ? this.files.read(path) : undefined;
      this.files.remove(path);
      const manifest = read(json);
      if (json && manifest) return { json, manifest };
    }
    throw new Error(`${address} did not come, or is no manifest`);
  }

  private async fetchFiles(store: string, wanted: Map<string, Asset>) {
    for (const path of this.folder.resume(wanted)) wanted.delete(path);
    const total = [...wanted.values()].reduce((sum, { size }) => sum + size, 0);
    let done = 0;
    const count = (bytes: number) => {
      done += bytes;
      this.watcher?.onDownloading(Math.min(done, total), total);
    };
    if (total > 0) count(0);
    // All are waited for: what has come is kept for the next start, and nothing is written during the login.
    const results = await Promise.allSettled([...wanted].map((file) => this.fetchFile(store, ...file, count)));
    for (const result of results) if (result.status === 'rejected') throw result.reason;
  }

  private async fetchFile(store: string, path: string, asset: Asset, count: (bytes: number) => void) {
    const target = this.folder.staging + path;
    const address = store + path.split('/').map(encodeURIComponent).join('/');
    this.files.makeFolder(folderOf(target));
    for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt++) {
      let received = 0;
      const hasCome = await this.download(address, target, path, (bytes) => {
        received += bytes;
        count(bytes);
      });
      if (hasCome && this.folder.accept(path, asset)) return;
      this.files.remove(target);
      count(-received);
    }
    throw new Error(`${path} did not come as the manifest describes it`);
  }

  /** Says whether the file has come. */
  private download(address: string, path: string, identifier: string, onBytes?: (bytes: number) => void) {
    if (!isTrustedAddress(address)) throw new Error(`${address} is not a secure address`);
    return new Promise<boolean>((resolve) => {
      this.tasks.set(identifier, (report) => {
        if (report[0] === DownloadState.PROGRESS) return onBytes?.(report[2]);
        this.tasks.delete(identifier);
        resolve(report[0] === DownloadState.SUCCESS);
      });
      this.downloader.httpDownload(address, path, identifier, (...report) =>
        this.tasks.get(report[1].identifier)?.(report),
      );
    });
  }
}

const isNewer = (remote: VersionManifest, local: VersionManifest) => compareVersion(local.version, remote.version) < 0;

/** A manifest with one path that leaves the folder is refused whole. */
function changedFiles(local: ProjectManifest, remote: ProjectManifest) {
  const listed = Object.entries(remote.assets).filter(([path]) => path !== '');
  const stray = listed.find(([path]) => !staysInside(path));
  if (stray) throw new Error(`The path "${stray[0]}" leaves the update's folder`);
  return new Map(listed.filter(([path, { md5 }]) => local.assets[path]?.md5 !== md5));
}
