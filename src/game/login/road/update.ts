/** An app's hot update, as the login scene's bar shows it. */
import { ServerMsg } from '#game/network/ServerMsg';
import type { Updater } from '#game/platform/adapter';
import type { LoadingBar } from '../scene/LoadingBar';

const getSizeStr = (bytes: number) => `${Math.ceil(bytes / 1024)}K`;

export async function runUpdate(updater: Updater, bar: LoadingBar) {
  bar.progress = 0;
  const outcome = await updater.run(ServerMsg.updatePath, {
    onComparing: () => bar.tell('UPDATE_ANALYSIS'),
    onDownloading(done, total) {
      bar.tell('UPDATE_DOWNLOADING', { 1: getSizeStr(done), 2: getSizeStr(total) });
      bar.progress = total > 0 ? done / total : 1;
    },
  });
  if (outcome === 'failed') bar.tell('UPDATE_LOAD_FAILED');
  return outcome;
}
