/** The adapter of the running edition. */
import { Global } from '#game/data/Global';
import type { PlatformAdapter } from './adapter';
import { BrowserPlatform } from './browser/BrowserPlatform';
import { findMiniGameHost } from './miniGame/host';
import { findNativeHost, keepEarlyAnswers } from './native/host';

export let platform: PlatformAdapter = new BrowserPlatform();

if (findNativeHost()) keepEarlyAnswers();

/** To be called once the engine runs. A host's adapter is a script of its own, which a browser never fetches. */
export async function connectHost() {
  const miniGameHost = findMiniGameHost();
  const nativeHost = findNativeHost();
  if (miniGameHost) platform = new (await import('./miniGame/MiniGamePlatform')).MiniGamePlatform(miniGameHost);
  else if (nativeHost) platform = (await import('./native/appAdapter')).appAdapter(nativeHost);
}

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
