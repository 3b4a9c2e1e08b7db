/** An app's hot update, as the login scene's bar shows it. */
import { ServerMsg } from '#game/network/ServerMsg';
import type { Updater } from '#game/platform/adapter';
import type { LoadingBar } from '../scene/LoadingBar';

const getSizeStr = (bytes: number) => `${Math.ceil(bytes / 1024)}K`;

export async function runUpdate(updater: Updater, bar: LoadingBar) {
  bar.way = { step: 'start', progress: 0 };
  const outcome = await updater.run(ServerMsg.updatePath, {
    onComparing() {
      bar.way = { step: 'compare', progress: 0 };
    },
    onDownloading(done, total) {
      const amounts = { 1: getSizeStr(done), 2: getSizeStr(total) };
      bar.way = { step: 'download', progress: total > 0 ? done / total : 1, amounts };
    },
  });
  if (outcome === 'failed') bar.way = { step: 'noUpdate', progress: 0 };
  return outcome;
}
