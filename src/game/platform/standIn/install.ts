/** Puts a stand-in for the edition's host on the page. For development and tests: no shipped build has this folder. */
import { editionFlags, Global } from '#game/data/Global';
import { readEdition, setting } from '#game/data/settings';
import { appHost } from './appHost';
import { channelKit } from './channelKit';
import { miniGameCheckout } from './checkout';
import type { Device } from './Device';
import { miniGameHost } from './miniGameHost';

declare global {
  interface Window {
    /** What the game has asked of the stand-in, oldest first. */
    hostCalls: [call: string, ...values: unknown[]][];
  }
}

export function installStandIn() {
  const options: Device['options'] = Object.fromEntries(new URLSearchParams(location.search));
  const edition = readEdition(options.edition);
  Object.assign(Global, editionFlags(edition));
  window.hostCalls = [];
  const device: Device = {
    os: (options.os ?? setting('STAND_IN_OS')) === 'ios' ? 'ios' : 'android',
    account: options.uname || 'player',
    options,
    note: (...call) => void window.hostCalls.push(call),
  };
  if (edition === 'wx' || edition === 'qq' || edition === 'tt') {
    Object.assign(globalThis, { [edition]: miniGameHost(device, miniGameCheckout), PexaMiniSDK: channelKit(device) });
  } else Object.assign(globalThis, { NativeHost: appHost(device) });
}
