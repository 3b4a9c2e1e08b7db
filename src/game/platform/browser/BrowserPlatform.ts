/** Stands in for a host in a browser: login by name, free videos and purchases, prices from the configuration. */
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isSettingOn } from '#game/data/settings';
import type { VideoOutcome } from '../adapter';
import { BasePlatform } from '../BasePlatform';

/** Who plays when the address names nobody. */
const DEFAULT_NAME = 'valdor001';

/** Whether any name logs in, and videos and purchases are free. The server decides if it grants that. */
const standsIn = isSettingOn('BROWSER_STAND_IN', '1');

export class BrowserPlatform extends BasePlatform {
  readonly os = 'other';
  readonly entry = 'atOnce';
  readonly payments = standsIn ? ({ kind: 'pretended' } as const) : undefined;

  option(name: string) {
    return new URLSearchParams(globalThis.location?.search).get(name) ?? undefined;
  }

  signIn() {
    const debug = this.option('uname') || DEFAULT_NAME;
    if (standsIn) this.watcher?.signedIn({ fields: { debug, imei: '', channel: '' } });
    else this.watcher?.failed();
  }

  /** Chrome reports the back key of Android like this, and the Escape key. Elsewhere the back key leaves the page. */
  override watchBackKey(onPressed: () => void) {
    let watcher: CloseWatcher | undefined;
    const watch = () => {
      watcher = globalThis.CloseWatcher && new CloseWatcher();
      // Each one reports a single press.
      watcher?.addEventListener('close', () => {
        watch();
        onPressed();
      });
    };
    watch();
    return () => watcher?.destroy();
  }

  queryProducts() {
    Global.shopProductConf = Data.commodityConfig.map(({ productKey, commodityPrice }) => ({
      productKey,
      formattedPrice: `$${commodityPrice.toFixed(2)}`,
      priceAmountMicros: Math.round(commodityPrice * 1_000_000),
      priceCurrencyCode: 'USD',
    }));
  }

  async showVideo(): Promise<VideoOutcome> {
    return standsIn ? 'watched' : 'failed';
  }

  openPage(address: string) {
    window.open(address, '_blank', 'noopener');
  }

  restart() {
    location.reload();
  }

  /** A browser closes only tabs that a script opened, so the page is emptied first. */
  exit() {
    location.replace('about:blank');
    window.close();
  }
}
