/** The idle chest, which swallows what the troop earns and gets fuller with the idle time. */
import { Component, easing, type Node, type Sprite, tween } from '#engine';

/** The idle seconds after which the chest glows and has a heap behind it, and those after which it is full. */
const RICH_FROM = 1800;
const STUFFED_FROM = 3600;
/** How far the lid moves down for a bite. */
const BITE = 26;

export class IdleChest extends Component {
  /** The part that is squashed, from its feet. */
  body!: Node;
  lid!: Node;
  belly!: Sprite;
  /** The glow and the heap behind the chest. */
  riches!: Node;

  override onLoad() {
    this.breathe();
  }

  showTime(seconds: number) {
    const fullness = 1 + Number(seconds >= RICH_FROM) + Number(seconds >= STUFFED_FROM);
    this.belly.path = `images/home/chest-${fullness}`;
    this.riches.active = seconds >= RICH_FROM;
  }

  gulp() {
    const { body, lid } = this;
    body.stopTweens();
    lid.stopTweens();
    tween(lid).to(0.07, { y: -BITE }, easing.quadIn).delay(0.08).to(0.25, { y: 0 }, easing.quadOut).start();
    tween(body)
      .to(0.09, { scaleX: 1.1, scaleY: 0.88 }, easing.quadOut)
      .to(0.34, { scaleX: 1, scaleY: 1 }, easing.backOut)
      .call(() => this.breathe())
      .start();
  }

  spit() {
    const { body, lid } = this;
    body.stopTweens();
    lid.stopTweens();
    tween(lid).to(0.1, { y: BITE }, easing.quadOut).delay(0.4).to(0.2, { y: 0 }, easing.quadIn).start();
    tween(body)
      .to(0.1, { scaleX: 0.86, scaleY: 1.24 }, easing.quadOut)
      .to(0.6, { scaleX: 1, scaleY: 1 }, easing.backOut)
      .call(() => this.breathe())
      .start();
  }

  private breathe() {
    const loop = (node: Node, out: object, back: object) =>
      tween(node).to(0.9, out, easing.sineInOut).to(0.9, back, easing.sineInOut).repeatForever().start();
    loop(this.body, { scaleX: 1.02, scaleY: 0.975 }, { scaleX: 1, scaleY: 1 });
    loop(this.lid, { y: -6 }, { y: 0 });
  }
}
