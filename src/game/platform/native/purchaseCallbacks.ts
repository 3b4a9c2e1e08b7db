/** What an app reports about purchases, handed on at the right moment. */
import { clock } from '#engine';
import { Global } from '#game/data/Global';
import type { HostWatcher } from '../adapter';
import { afterHostPause, type HostCallbacks, parseFromHost } from './host';

const MAIN_SCENE_CHECK_MS = 1000;

export function purchaseCallbacks(watcher: HostWatcher): HostCallbacks {
  return {
    paySuccess() {
      if (Global.isTTAPP || Global.isONEAPP) afterHostPause(() => watcher.onPaid?.());
    },
    payFail: () => watcher.onPaymentClosed?.(),
    resProductConf(text) {
      const products = parseFromHost<typeof Global.shopProductConf>(text);
      if (Array.isArray(products)) Global.shopProductConf = products;
    },
    googlePaySuccess: (purchase) => inMainScene(() => watcher.onGooglePaid?.(purchase)),
    googleConsumeSuccess(text) {
      const purchase = parseFromHost<{ originalJson: unknown; signature: string }>(text);
      if (purchase) inMainScene(() => watcher.onGoogleConsumed?.(purchase));
    },
    googlePayOver: () => afterHostPause(() => watcher.onPaymentClosed?.()),
    googlePayLog: (message) => inMainScene(() => watcher.onPaymentLog?.(message)),
    twIOSPaySuccess: (order, receipt) => inMainScene(() => watcher.onApplePaid?.(order, receipt)),
  };
}

/** A store reports what was left unfinished as soon as the app starts, when nobody is logged in yet. */
function inMainScene(action: () => void) {
  if (Global.MainSceneOpen) afterHostPause(action);
  else clock.setTimeout(() => inMainScene(action), MAIN_SCENE_CHECK_MS);
}
