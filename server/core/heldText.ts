/** The JSON of a player is asked for many times in a request, and costs more than most handlers. */
const held = new WeakMap<object, string>();

/** Makes the text once for all who ask while nothing changes the object. `release` it before something may. */
export function hold(object: object): string {
  const text = JSON.stringify(object);
  held.set(object, text);
  return text;
}

export const release = (object: object) => void held.delete(object);

export const textOf = (object: object) => held.get(object) ?? JSON.stringify(object);
