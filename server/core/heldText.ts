/** The JSON of a player and of its parts is asked for many times in a request, and costs more than most handlers. */
let held = new WeakMap<object, string>();

/** Makes the texts once for all who ask while nothing changes the object. `release` before something may. */
export function hold(whole: object): string {
  const parts: string[] = [];
  for (const [key, part] of Object.entries(whole)) {
    const text = JSON.stringify(part);
    if (text === undefined) continue;
    if (typeof part === 'object' && part) held.set(part, text);
    parts.push(`${JSON.stringify(key)}:${text}`);
  }
  const text = `{${parts.join()}}`;
  held.set(whole, text);
  return text;
}

export function release() {
  held = new WeakMap();
}

/** Of any value: what is not an object is not worth holding. */
export const textOf = (value: unknown): string =>
  (typeof value === 'object' && value && held.get(value)) || JSON.stringify(value);
