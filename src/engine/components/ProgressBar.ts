/** Sets the width of a bar node from a share. */
import { Component } from '../core/Component';
import { clamp } from '../core/geometry';
import type { Node } from '../core/Node';
import { watch } from '../core/watch';

export class ProgressBar extends Component {
  /** Anchored at the end from which it grows. */
  bar?: Node;
  /** 0 to 1; more or less is drawn as full or empty. */
  progress = 0;
  /** The bar's width when full; the width it is built with if left out. */
  totalLength?: number;
  /** A bar that is not empty is at least this wide, so that its round ends keep their shape. */
  minLength = 0;

  override onAttach() {
    watch<ProgressBar>(this, ['bar', 'progress', 'totalLength', 'minLength'], () => this.refresh());
    this.refresh();
  }

  private refresh() {
    if (!this.bar) return;
    this.totalLength ??= this.bar.width;
    const share = clamp(this.progress || 0, 0, 1);
    this.bar.width = share > 0 ? Math.max(this.minLength, this.totalLength * share) : 0;
  }
}
