/** The look of a `MaskProgress`: its paint, an ink line at the end of the fill, and a pale rest that follows a loss. */
import { Component, easing, type Node, type Sprite, tween, watch } from '#engine';
import type { BarPaint } from '../kitSizes';

export class BarLook extends Component {
  paint: BarPaint = 'green';

  drawnHeight = 0;
  /** The window whose width the `MaskProgress` sets. */
  filled!: Node;
  picture!: Sprite;
  edge!: Node;
  ghost?: Node;

  override onAttach() {
    watch<BarLook>(this, ['paint'], () => this.repaint());
    this.filled.on('resize', this.follow, this);
    this.repaint();
    this.follow();
  }

  private repaint() {
    this.picture.path = `images/kit/bar-${this.paint}-${this.drawnHeight}`;
  }

  private follow() {
    const { node, edge, ghost } = this;
    const width = Math.min(this.filled.width, node.width);
    const radius = node.height / 2;
    const intoRoundEnd = Math.max(0, radius - Math.min(width, node.width - width));
    edge.x = node.left + width;
    edge.height = Math.max(0, 2 * Math.sqrt(Math.max(0, radius ** 2 - intoRoundEnd ** 2)) - 4);
    if (!ghost) return;
    ghost.stopTweens();
    if (width >= ghost.width || !node.activeInHierarchy) ghost.width = width;
    else tween(ghost).delay(0.2).to(0.4, { width }, easing.quadOut).start();
  }
}
