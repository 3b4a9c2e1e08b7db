/** What the scripts use of the language, but older phones lack. It runs before them. */

const lists = {
  at<Item>(this: Item[], index: number) {
    return this[index < 0 ? this.length + index : index];
  },
  findLast<Item>(this: Item[], isWanted: (item: Item, index: number) => boolean) {
    return this[this.findLastIndex(isWanted)];
  },
  findLastIndex<Item>(this: Item[], isWanted: (item: Item, index: number) => boolean) {
    let index = this.length - 1;
    while (index >= 0 && !isWanted(this[index], index)) index--;
    return index;
  },
  toReversed<Item>(this: Item[]) {
    return [...this].reverse();
  },
  toSorted<Item>(this: Item[], compare?: (one: Item, other: Item) => number) {
    return [...this].sort(compare);
  },
  toSpliced<Item>(this: Item[], ...change: [start: number, count: number, ...items: Item[]]) {
    const copy = [...this];
    copy.splice(...change);
    return copy;
  },
};

function add(target: object, functions: object) {
  for (const [name, value] of Object.entries(functions)) {
    if (!(name in target)) Object.defineProperty(target, name, { value, configurable: true, writable: true });
  }
}

add(Array.prototype, lists);
add(String.prototype, { at: lists.at });
add(Object, { hasOwn: (target: object, name: string) => Object.getOwnPropertyDescriptor(target, name) !== undefined });

export {};
