/** Small motions that a node plays by itself. */
import { Component, easing, type Node, tween } from '#engine';

/** Hops once every four seconds, as the red dot does. */
export class Hop extends Component {
  override onLoad() {
    tween(this.node)
      .delay(3.6)
      .to(0.14, { y: 9, scaleY: 1.1 }, easing.quadOut)
      .to(0.12, { y: 0, scaleY: 0.86 }, easing.quadIn)
      .to(0.14, { scaleY: 1 }, easing.backOut)
      .repeatForever()
      .start();
  }
}

/** Turns clockwise for ever. */
export class Spin extends Component {
  degreesPerSecond = 5;

  override update(dt: number) {
    this.node.angle -= this.degreesPerSecond * dt;
  }
}

/** Lets its node grow or fade, and come back, again and again. */
export class Pulse extends Component {
  seconds = 1.6;
  /** The factor for the scale, and the opacity, where the motion turns back. */
  swell = 1;
  fadeTo = 255;
  /** The factor for the scale to which it comes back. */
  ebb = 1;
  /** So that neighbours don't pulse in step. */
  delay = 0;

  override onLoad() {
    this.scheduleOnce(this.begin, this.delay);
  }

  private begin() {
    const { scale, opacity } = this.node;
    tween(this.node)
      .to(this.seconds / 2, { scale: scale * this.swell, opacity: this.fadeTo }, easing.sineInOut)
      .to(this.seconds / 2, { scale: scale * this.ebb, opacity }, easing.sineInOut)
      .repeatForever()
      .start();
  }
}

/** A ribbon unrolls from its middle whenever it is shown. */
export class Unroll extends Component {
  override onEnable() {
    this.node.stopTweens();
    this.node.scaleX = 0.35;
    tween(this.node).to(0.26, { scaleX: 1 }, easing.backOut).start();
  }
}

/** How a page comes in. It fills its layer, so it rests at y = 0. */
export function slideIn(page?: Node) {
  if (page)
    tween(Object.assign(page, { y: -40, opacity: 90 }))
      .to(0.2, { y: 0, opacity: 255 }, easing.quadOut)
      .start();
}

/** For a `Page` that opens over another: it slides in. */
export class SlideIn extends Component {
  override onEnable() {
    slideIn(this.node);
  }
}

/** Lets its children sink and tumble, and come back in at the top. */
export class Flutter extends Component {
  fallHeight = 0;

  override update(dt: number) {
    const { children } = this.node;
    for (let i = 0; i < children.length; i++) {
      const scrap = children[i];
      // Uneven paces: with even ones the scraps meet in straight rows after a few seconds.
      scrap.y -= (22 + ((i * i * 19) % 43)) * dt;
      if (scrap.y < -this.fallHeight) scrap.y += this.fallHeight;
      scrap.angle += (i % 2 ? 70 : -90) * dt;
      scrap.opacity = Math.min(255, -scrap.y * 6, (scrap.y + this.fallHeight) * 3);
    }
  }
}

/** Rewards pop one by one: 0 → 1.15 → 1 times `scale`, 70 ms apart. */
export function popOneByOne(nodes: readonly Node[], { scale = 1, delay = 0, apart = 0.07 } = {}) {
  nodes.forEach((node, index) => {
    node.stopTweens();
    node.scale = 0;
    tween(node)
      .delay(delay + index * apart)
      .to(0.14, { scale: scale * 1.15 }, easing.quadOut)
      .to(0.08, { scale })
      .start();
  });
}
