/** Stands in for a host in a browser: login by name, free videos and purchases, prices from the configuration. */
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isSettingOn } from '#game/data/settings';
import type { VideoOutcome } from '../adapter';
import { BasePlatform } from '../BasePlatform';

/** Who plays when the address names nobody. */
const DEFAULT_NAME = 'valdor001';
/** The state of the history entry that lies on top of the page's own. */
const ON_TOP = 'game';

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

  /**
   * A phone's back key and gesture go back in the browser's history. So that they don't leave the page, another entry
   * lies on top of it.
   */
  override watchBackKey(onPressed: () => void) {
    coverHistory();
    globalThis.onpopstate = () => {
      // During a login the key leaves the page.
      if (!this.onBackKey) return;
      coverHistory();
      this.onBackKey();
    };
    return super.watchBackKey(onPressed);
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

  /** A browser closes only tabs that a script opened, so the page is emptied first. The back key then doesn't lead here. */
  exit() {
    const leave = () => {
      location.replace('about:blank');
      window.close();
    };
    if (history.state !== ON_TOP) return leave();
    globalThis.onpopstate = leave;
    history.back();
  }
}

/** A page that was reloaded still has the entry. */
function coverHistory() {
  if (globalThis.history?.state !== ON_TOP) globalThis.history?.pushState(ON_TOP, '');
}
