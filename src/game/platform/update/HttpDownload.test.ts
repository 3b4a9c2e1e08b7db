import { expect, test, vi } from 'vitest';
import { DownloadState, type FileDownloader, HttpDownload } from './HttpDownload';

test('every report of every task reaches the latest callback, unchanged', () => {
  const native: FileDownloader = { start: vi.fn() };
  const download = new HttpDownload(native);
  const [first, second] = [vi.fn(), vi.fn()];
  const [a, b] = [{ identifier: 'a' }, { identifier: 'b' }];

  download.httpDownload('https://files/a', 'update/a', 'a', first);
  native.onProgress?.(a, 10, 30, 100);
  download.httpDownload('https://files/b', 'update/b', 'b', second);
  native.onSuccess?.(a);
  native.onError?.(b, -3, 404, 'Not found');

  expect(native.start).toHaveBeenLastCalledWith('https://files/b', 'update/b', 'b');
  expect(first.mock.calls).toEqual([[DownloadState.PROGRESS, a, 10, 30, 100]]);
  expect(second.mock.calls).toEqual([
    [DownloadState.SUCCESS, a],
    [DownloadState.FAIL, b, -3, 404, 'Not found'],
  ]);
});
