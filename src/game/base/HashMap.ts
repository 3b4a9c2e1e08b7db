/** A map whose keys are texts, or objects told apart by identity. */

export class HashMap<Key, Value> {
  private readonly content = new Map<Key, Value>();

  put(key: Key, value: Value) {
    this.content.set(key, value);
  }

  remove(key: Key) {
    this.content.delete(key);
  }

  getValue(key: Key): Value | null {
    return this.content.get(key) ?? null;
  }

  values(): Value[] {
    return [...this.content.values()];
  }

  /** An entry removed during the walk is not visited any more; one added during it waits for the next walk. */
  eachValue(visit: (value: Value) => void, receiver?: object) {
    for (const [key, value] of [...this.content]) {
      if (this.content.has(key)) visit.call(receiver, value);
    }
  }

  clear() {
    this.content.clear();
  }
}
