/** The account of the device's store, by which the Taiwan edition knows a player who is no guest. */
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';

export function storeAccount() {
  return platform.os === 'ios'
    ? ({ way: 'apple', name: 'Apple', bindPath: ServerMsg.account_apple_bind } as const)
    : ({ way: 'google', name: 'Google', bindPath: ServerMsg.account_google_bind } as const);
}
