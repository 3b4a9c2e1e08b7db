/** The hot update's downloads: turns the three reports of the native file downloader into calls of one callback. */

export enum DownloadState {
  PROGRESS,
  SUCCESS,
  FAIL,
}

export interface DownloadTask {
  identifier: string;
}

type Progress = [task: DownloadTask, bytesSinceLastReport: number, bytesSoFar: number, bytesExpected: number];
type Failure = [task: DownloadTask, code: number, internalCode: number, text: string];

export type DownloadReport =
  | [DownloadState.PROGRESS, ...Progress]
  | [DownloadState.SUCCESS, task: DownloadTask]
  | [DownloadState.FAIL, ...Failure];

/** What a native host provides; a browser has none. */
export interface FileDownloader {
  /**
   * The folder is there. Each download ends with a success or an error, also if nothing more comes: the login waits. An
   * update starts all its downloads at once: however long one waits for its turn, that is no error.
   */
  start(url: string, storagePath: string, identifier: string): void;
  onProgress?(...report: Progress): void;
  onSuccess?(task: DownloadTask): void;
  onError?(...report: Failure): void;
}

export class HttpDownload {
  private _callback?: (...report: DownloadReport) => void;

  constructor(private readonly _downLoader: FileDownloader) {
    _downLoader.onProgress = (...report) => this._callback?.(DownloadState.PROGRESS, ...report);
    _downLoader.onSuccess = (task) => this._callback?.(DownloadState.SUCCESS, task);
    _downLoader.onError = (...report) => this._callback?.(DownloadState.FAIL, ...report);
  }

  /** Starts one download, without retries. From now on the tasks that still run report to `callback` too. */
  httpDownload(url: string, storagePath: string, identifier: string, callback: (...report: DownloadReport) => void) {
    this._callback = callback;
    this._downLoader.start(url, storagePath, identifier);
  }
}
