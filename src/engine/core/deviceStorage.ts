/**
 * The device's storage. What it doesn't take is kept until the game closes: it may be full, or closed to a web page, as
 * in some private windows.
 */
import { warnOnce } from './errors';
import type { Host } from './host';
import { memoryStorage } from './storage';

export function deviceStorage(): Host['storage'] {
  const refused = memoryStorage();

  function attempt<T>(action: () => T): T | undefined {
    try {
      return action();
    } catch (error) {
      warnOnce(`Options will not be kept: ${error}`);
      return undefined;
    }
  }

  return {
    getItem: (key) => refused.getItem(key) ?? attempt(() => localStorage.getItem(key)) ?? null,
    setItem(key, value) {
      refused.setItem(key, value);
      attempt(() => {
        localStorage.setItem(key, value);
        refused.removeItem(key);
      });
    },
    removeItem(key) {
      refused.removeItem(key);
      attempt(() => localStorage.removeItem(key));
    },
  };
}
