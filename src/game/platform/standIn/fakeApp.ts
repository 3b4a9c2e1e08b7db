/** An app for unit tests, which answers nothing by itself. */
import type { HostCallbacks, NativeHost } from '../native/host';
import { AppFiles } from './AppFiles';
import { appDownloader } from './appDownloader';

export function fakeApp(os: NativeHost['os'], call: NativeHost['call'] = () => undefined) {
  const files = new AppFiles();
  const secrets = new Map<string, string>();
  return {
    os,
    call,
    secrets,
    files,
    downloader: appDownloader(files),
    openUrl() {},
    restart() {},
    exit() {},
  } satisfies NativeHost;
}

/** Calls the game as the app would. */
export function callFromApp(callback: string, ...values: string[]) {
  (globalThis as { NativeToJs?: HostCallbacks }).NativeToJs?.[callback](...values);
}
