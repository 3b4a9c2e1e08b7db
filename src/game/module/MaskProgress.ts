/** A bar whose picture is cut by a mask instead of being stretched. */
import { Component, clamp, type Node, type Tween, tween } from '#engine';

/** The edge from which the bar grows. */
export enum ProgressEdge {
  Left,
  Right,
  Top,
  Bottom,
}

const ANCHORS = {
  [ProgressEdge.Left]: [0, 0.5],
  [ProgressEdge.Right]: [1, 0.5],
  [ProgressEdge.Top]: [0.5, 1],
  [ProgressEdge.Bottom]: [0.5, 0],
};

export class MaskProgress extends Component {
  Mask?: Node;
  /** The node that gives the full size, centred on the origin of the mask's parent. By default the component's own. */
  Bar?: Node;

  private direction = ProgressEdge.Left;
  private share = 0;
  #glide?: Tween<{ share: number }>;

  get Direction() {
    return this.direction;
  }

  set Direction(edge) {
    if (edge === this.direction) return;
    this.direction = edge;
    this.layOut();
  }

  /** The share that the bar shows, or to which it glides. It is not clamped. */
  get Progress() {
    return this.share;
  }

  set Progress(share) {
    this.#glide = undefined;
    this.share = share;
    this.show(share);
  }

  /** Draws the bar only now: a prefab sets the edge and the share before `Mask` and `Bar` are bound. */
  override onLoad() {
    if (this.direction === ProgressEdge.Left) this.show(this.share);
    else this.layOut();
  }

  /** Clamps the share. The callback comes even if the bar has been destroyed meanwhile. */
  updateProgress(share: number, seconds = 0, onDone?: () => void) {
    const target = clamp(share, 0, 1);
    if (seconds <= 0) {
      this.Progress = target;
      onDone?.();
      return;
    }
    // An earlier glide runs on to its callback, but no longer draws.
    const glide = tween({ share: this.share })
      .to(seconds, { share: target })
      .onUpdate((now) => this.#glide === glide && this.show(now.share))
      .call(() => onDone?.());
    this.#glide = glide.start();
    this.share = target;
  }

  private layOut() {
    const { Mask, Bar = this.node } = this;
    if (!Mask) return;
    const [x, y] = ANCHORS[this.direction];
    Mask.setAnchor(x, y);
    Mask.setPosition((x - 0.5) * Bar.width, (y - 0.5) * Bar.height);
    Mask.setSize(Bar.width, Bar.height);
    this.show(this.share);
  }

  private show(share: number) {
    const { Mask, Bar = this.node, direction } = this;
    if (!Mask || !this.isValid) return;
    // A count of 0 out of 0 is an empty bar.
    const shown = Math.max(0, share || 0);
    if (direction === ProgressEdge.Left || direction === ProgressEdge.Right) Mask.width = shown * Bar.width;
    else Mask.height = shown * Bar.height;
  }
}
