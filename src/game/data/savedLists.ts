/** Lists that the device keeps until the server has taken what is in them. */
import { storage, warnOnce } from '#engine';
import { fits, type Shape } from './shapes';

/** Entries that cannot be read are left out, so that the others are not lost with them. */
export function loadList<Entry>(key: string, entry: Shape<Entry>): Entry[] {
  const saved = parsed(key);
  return Array.isArray(saved) ? saved.filter((value) => fits(entry, value)) : [];
}

export const saveList = (key: string, list: object[]) => storage.set(key, JSON.stringify(list));

function parsed(key: string): unknown {
  try {
    return JSON.parse(storage.get(key) ?? '[]');
  } catch {
    // The warning doesn't quote the text, which may hold the proof of a payment.
    warnOnce(`What the device keeps as ${key} is no JSON`);
    return undefined;
  }
}
