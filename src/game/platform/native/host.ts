/** The bridge to the Android or iOS app: calls go out through `NativeHost`, answers come in through `NativeToJs`. */

export const ACTIVITY = 'AppActivity';
export const APP_CONTROLLER = 'AppController';
export const STORE_BILLING = 'StoreBilling';

/** The app puts this object on the global scope before the game's scripts load. */
export interface NativeHost {
  os: 'ios' | 'android';
  /** Calls a static method of one of the app's classes. */
  call(className: string, method: string, ...values: (string | number | boolean)[]): string | undefined;
  /** The device's protected credential storage. */
  secrets: { get(key: string): string | undefined; set(key: string, value: string): void };
  exit(): void;
}

export type HostCallbacks = Record<string, (...values: string[]) => void>;

const scope = globalThis as { NativeHost?: NativeHost; NativeToJs?: HostCallbacks };

export function findNativeHost() {
  return scope.NativeHost;
}

/** Adds functions for the app to call. */
export function answerHost(callbacks: HostCallbacks) {
  scope.NativeToJs = { ...scope.NativeToJs, ...callbacks };
}

/** What does not parse counts as absent. The text is not logged: it may hold a token. */
export function parseFromHost<Value>(text?: string): Value | undefined {
  try {
    return text ? (JSON.parse(text) ?? undefined) : undefined;
  } catch {
    console.warn('The host app sent a text that is not JSON');
    return undefined;
  }
}
