/** Lists that the device keeps until the server has taken what is in them. */
import { guarded, storage, warnOnce } from '#engine';
import { fits, type Shape } from './shapes';

/** Without what cannot be read: it must hold up neither the rest nor the game. */
export function keptList<Entry>(key: string, entry: Shape<Entry>): Entry[] {
  const saved = parsed(key);
  return Array.isArray(saved) ? saved.filter((value) => fits(entry, value)) : [];
}

/** A device without room goes on without it. */
export const keepList = (key: string, list: object[]) =>
  guarded(() => storage.set(key, JSON.stringify(list)), `Keeping ${key}`);

function parsed(key: string): unknown {
  try {
    return JSON.parse(storage.get(key) ?? '[]');
  } catch {
    // Not with its text, which may hold the proof of a payment.
    warnOnce(`What the device keeps as ${key} is no JSON`);
    return undefined;
  }
}
