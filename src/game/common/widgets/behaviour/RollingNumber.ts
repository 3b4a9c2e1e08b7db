/** Rolls the number in its node's label from old to new, then bumps it once. */
import { Component, easing, Label, tween } from '#engine';
import { formatNum } from '#game/i18n/numberFormat';

export class RollingNumber extends Component {
  format: (value: number) => string = formatNum;

  readonly #shown = { value: 0 };
  #target?: number;

  /** The first number, and one that nobody would see roll, is shown at once. */
  rollTo(value: number) {
    if (value === this.#target) return;
    if (this.#target === undefined || !this.node.activeInHierarchy) return this.show(value);
    this.aimAt(value);
    tween(this.#shown, this.node)
      .to(0.6, { value }, easing.cubicOut)
      .onUpdate(() => this.write())
      .call(() => tween(this.node).to(0.07, { scale: 1.15 }).to(0.11, { scale: 1 }).start())
      .start();
  }

  show(value: number) {
    this.aimAt(value);
    this.#shown.value = value;
    this.write();
  }

  private aimAt(value: number) {
    this.#target = value;
    this.node.stopTweens();
    this.node.scale = 1;
  }

  private write() {
    const label = this.getComponent(Label);
    if (label) label.string = this.format(Math.round(this.#shown.value));
  }
}
