// Fits a toast's plate around its text.

import { Component, type Label } from '#engine';

/** Even a short toast covers the middle of an earlier one. */
const NARROWEST = 380;
const WIDEST_TEXT = 560;
const SIDE_MARGIN = 44;
const TOP_MARGIN = 24;
const NARROWING_STEP = 20;

export class ToastPlate extends Component {
  label!: Label;

  setText(text: string) {
    const box = this.label.node;
    box.width = WIDEST_TEXT;
    this.label.string = text;
    // The narrowest box with no more lines gives lines of even length.
    const { height } = box;
    while (box.width > NARROWEST && box.height === height) box.width -= NARROWING_STEP;
    if (box.height !== height) box.width += NARROWING_STEP;
    this.node.setSize(Math.max(NARROWEST, this.label.textWidth + 2 * SIDE_MARGIN), height + 2 * TOP_MARGIN);
  }
}
