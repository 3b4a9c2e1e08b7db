/** Fits a toast's plate around its text. */
import { Component, type Label } from '#engine';

/** Even a short toast covers the middle of an earlier one. */
const NARROWEST = 380;
const SIDE_MARGIN = 44;
const TOP_MARGIN = 24;

export class ToastPlate extends Component {
  label!: Label;

  setText(text: string) {
    this.label.string = text;
    const width = Math.max(NARROWEST, this.label.textWidth + 2 * SIDE_MARGIN);
    this.node.setSize(width, this.label.node.height + 2 * TOP_MARGIN);
  }
}
