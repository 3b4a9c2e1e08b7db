/** The adapter of the running edition. */
import { Global } from '#game/data/Global';
import type { PlatformAdapter } from './adapter';
import { BrowserPlatform } from './browser/BrowserPlatform';
import { findMiniGameHost } from './miniGame/host';
import { MiniGamePlatform } from './miniGame/MiniGamePlatform';
import { findNativeHost } from './native/host';
import { PublisherPlatform } from './native/PublisherPlatform';
import { TaiwanPlatform } from './native/TaiwanPlatform';

export let platform: PlatformAdapter = choosePlatform();

/** For tests: `usePlatform(new FakePlatform())`. */
export function usePlatform<Adapter extends PlatformAdapter>(adapter: Adapter) {
  platform = adapter;
  return adapter;
}

export function isMiniGame() {
  return Global.isWX || Global.isQQ || Global.isTT;
}

/** While the iOS mini-games are reviewed by the store, screens hide everything that costs money. */
export function isAuditHide() {
  return Global.isAudit && platform.os === 'ios' && (Global.isWX || Global.isQQ);
}

/** Without its host every edition runs as in a browser, which is how it is developed. */
function choosePlatform(): PlatformAdapter {
  const miniGameHost = findMiniGameHost();
  if (miniGameHost) return new MiniGamePlatform(miniGameHost);
  const nativeHost = findNativeHost();
  if (nativeHost) return Global.isTW ? new TaiwanPlatform(nativeHost) : new PublisherPlatform(nativeHost);
  return new BrowserPlatform();
}
