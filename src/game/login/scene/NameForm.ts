/** Asks for the name to play under, where no store knows the player. The next visit finds it filled in. */
import { Component, type EditBox, storage } from '#engine';
import type { Candy } from '#game/common/widgets';
import { playClickSound } from '#game/module/clickSound';

const STORAGE_KEY = 'loginName';

export class NameForm extends Component {
  nameBox!: EditBox;
  button!: Candy;
  onSubmit?: (name: string) => void;

  private get typedName() {
    return this.nameBox.string.trim();
  }

  /** A frame later, when the box stands in its place. */
  override onEnable() {
    this.scheduleOnce(() => this.nameBox.focus(), 0);
  }

  fill(name?: string) {
    this.nameBox.string = name ?? storage.get(STORAGE_KEY) ?? '';
    this.onNameChanged();
  }

  onNameChanged() {
    this.button.paint = this.typedName ? 'yellow' : 'grey';
  }

  onClickLogin() {
    playClickSound();
    if (this.typedName) this.onReturnKey();
    else this.nameBox.focus();
  }

  onReturnKey() {
    if (!this.typedName) return;
    storage.set(STORAGE_KEY, this.typedName);
    this.onSubmit?.(this.typedName);
  }
}
