/** Texts that the device keeps between sessions. */
import { host } from './host';

export const storage = {
  get: (key: string): string | null => host().storage.getItem(key),
  set: (key: string, value: string) => host().storage.setItem(key, value),
  remove: (key: string) => host().storage.removeItem(key),
};

/** Replaces the device's storage where that cannot be used. */
export function memoryStorage() {
  const texts = new Map<string, string>();
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => void texts.delete(key),
  };
}
