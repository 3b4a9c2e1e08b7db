/** The base of every list and grid item. */
import { Component } from '#engine';

export class BaseItem<TData = unknown> extends Component {
  /** The index of the entry; the list sets it before `data`. */
  itemID = 0;
  /** True while a list that is built item by item calls `onData` for this new item: see `playAppear`. */
  isAppearing = false;
  #entry!: TData;

  get data() {
    return this.#entry;
  }

  set data(entry: TData) {
    this.#entry = entry;
    this.onData();
  }

  /** Redraws the whole item, leaving nothing of the previous entry. May run before `onLoad`. */
  onData() {}
}
