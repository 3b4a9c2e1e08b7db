/** The bridge to the Android or iOS app: calls go out through `NativeHost`, answers come in through `NativeToJs`. */
import { clock } from '#engine';
import type { UpdateHost } from '../update/HotUpdate';

export const ACTIVITY = 'AppActivity';
export const APP_CONTROLLER = 'AppController';
export const STORE_BILLING = 'StoreBilling';

/** The host answers while its own screen is still closing; the game reacts once it is in front again. */
const HOST_PAUSE_MS = 100;

/** The app puts this object on the global scope before the game's scripts load. */
export interface NativeHost extends UpdateHost {
  os: 'ios' | 'android';
  /** Calls a static method of one of the app's classes. */
  call(className: string, method: string, ...values: (string | number | boolean)[]): string | undefined;
  /** The device's protected credential storage. */
  secrets: { get(key: string): string | undefined; set(key: string, value: string): void };
  /** Opens the address in the system's browser. */
  openUrl(address: string): void;
  exit(): void;
}

export type HostCallbacks = Record<string, (...values: string[]) => void>;

const scope = globalThis as { NativeHost?: NativeHost; NativeToJs?: HostCallbacks };

export function findNativeHost() {
  return scope.NativeHost;
}

const earlyAnswers: [name: string, values: string[]][] = [];

/** The app may call as soon as the scripts have loaded, which is before its adapter is there. */
export function keepEarlyAnswers() {
  const keeper =
    (name: string) =>
    (...values: string[]) =>
      void earlyAnswers.push([name, values]);
  scope.NativeToJs = new Proxy({}, { get: (_, name) => keeper(String(name)) });
}

/** Sets the functions for the app to call, and gives them the calls that were kept. */
export function setHostCallbacks(callbacks: HostCallbacks) {
  scope.NativeToJs = callbacks;
  for (const [name, values] of earlyAnswers.splice(0)) callbacks[name]?.(...values);
}

export const afterHostPause = (action: () => void) => void clock.setTimeout(action, HOST_PAUSE_MS);

/** What does not parse counts as absent. The text is not logged: it may hold a token. */
export function parseFromHost<Value>(text?: string): Value | undefined {
  try {
    return text ? (JSON.parse(text) ?? undefined) : undefined;
  } catch {
    console.warn('The host app sent a text that is not JSON');
    return undefined;
  }
}
