/** The look of a candy button: its paint, the face that sinks under the finger, the slow pulse of the main button. */
import { Component, easing, type Label, type Node, type Sprite, tween, watch } from '#engine';
import { refuseTap } from '#game/module/effects/motions';
import type { ButtonPaint } from '../kitSizes';
import { color, mix, shade } from '../palette';

/** The colour of the letters' outline on a button of that paint. */
export const inkOn = (paint: ButtonPaint) => mix(shade(color[paint], 0.5), color.ink, 0.55);

/** Whether the node or a parent is grey, such as a row that is sold out. */
const isGreyedOut = (node: Node | null): boolean => node !== null && (node.grey || isGreyedOut(node.parent));

export class Candy extends Component {
  /** A grey button still takes taps: it wobbles, and the screen may say why it can't be done. */
  paint: ButtonPaint = 'yellow';
  breathes = false;

  /** The picture is `images/kit/<shape>-<paint>-<drawnSize>`. */
  shape: 'button' | 'round' = 'button';
  drawnSize = 0;
  /** How far the face sinks. */
  travel = 0;
  body!: Node;
  face!: Sprite;
  /** What stands on the face; it rests at y = 0. */
  content!: Node;
  /** The paint decides the outline of the `titles` and the colour of the `notes`. */
  titles: Label[] = [];
  notes: Label[] = [];

  /** Whether it was grey when the press began: the tap itself may turn it grey. */
  private wasGrey = false;

  override onAttach() {
    watch<Candy>(this, ['paint'], () => this.repaint());
    watch<Candy>(this, ['breathes'], () => this.rest());
    this.node.on('press', this.onPress, this);
    this.node.on('release', this.onRelease, this);
    this.node.on('click', this.onClick, this);
    this.repaint();
  }

  override onEnable() {
    this.rest();
  }

  private onPress() {
    this.wasGrey = this.paint === 'grey' || isGreyedOut(this.node);
    this.body.stopTweens();
    this.body.scale = 1;
    this.showFace('-down');
    this.content.y = -this.travel;
  }

  private onRelease() {
    this.showFace();
    this.content.y = 0;
    this.body.scale = 1.04;
    tween(this.body)
      .to(0.14, { scale: 1 }, easing.backOut)
      .call(() => this.rest())
      .start();
  }

  private onClick() {
    if (!this.wasGrey || !this.node.activeInHierarchy) return;
    this.rest();
    refuseTap(this.body);
  }

  private rest() {
    this.body.stopTweens();
    Object.assign(this.body, { scale: 1, angle: 0 });
    if (!this.breathes || this.paint === 'grey') return;
    tween(this.body)
      .to(0.8, { scale: 1.03 }, easing.sineInOut)
      .to(0.8, { scale: 1 }, easing.sineInOut)
      .repeatForever()
      .start();
  }

  private repaint() {
    this.showFace();
    for (const title of this.titles) title.outlineColor = inkOn(this.paint);
    for (const note of this.notes) note.color = inkOn(this.paint);
    if (this.node.activeInHierarchy) this.rest();
  }

  private showFace(state = '') {
    this.face.path = `images/kit/${this.shape}-${this.paint}-${this.drawnSize}${state}`;
  }
}
