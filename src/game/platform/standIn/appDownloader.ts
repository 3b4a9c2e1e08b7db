/** An app's downloader. Like a real one it empties the file first, so a download that fails leaves a broken file. */
import type { DownloadTask, FileDownloader } from '../update/HttpDownload';
import type { AppFiles } from './AppFiles';

const TIMEOUT_MS = 30_000;

export function appDownloader(files: AppFiles): FileDownloader {
  async function download(url: string, path: string, task: DownloadTask) {
    files.write(path, '');
    const response = await fetch(url, { cache: 'no-store', signal: AbortSignal.timeout(TIMEOUT_MS) });
    if (!response.ok) throw new Error(`Status ${response.status}`);
    const bytes = new Uint8Array(await response.arrayBuffer());
    files.write(path, bytes);
    downloader.onProgress?.(task, bytes.length, bytes.length, bytes.length);
  }

  const downloader: FileDownloader = {
    start(url, path, identifier) {
      download(url, path, { identifier }).then(
        () => downloader.onSuccess?.({ identifier }),
        (error) => downloader.onError?.({ identifier }, -1, 0, String(error)),
      );
    },
  };
  return downloader;
}
