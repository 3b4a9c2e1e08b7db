/** Moves a panel in and out in one of a few ways, and says when it is done. */
import { Component, callHandler, type Easing, easing, type Handler, screen, tween, Widget } from '#engine';

export enum EffectType {
  None,
  ScaleJump,
  FadeIn,
  SlideIn,
  Animation,
}

export enum SliderDirection {
  Top,
  Bottom,
  Left,
  Right,
}

/** Whatever plays named clips; a `Skeleton` does. */
interface ClipPlayer {
  play(clip: string, options: { onComplete: () => void }): void;
}

/** The values of a target while the panel is away and while it is there. */
interface Motion {
  target: object;
  away: Record<string, number>;
  there: Record<string, number>;
  easeIn: Easing;
  easeOut: Easing;
}

export class DialogAction extends Component {
  EffectType = EffectType.None;
  Duration = 0.4;
  /** Whether closing is animated too. */
  IsReverse = true;
  SliderDirection = SliderDirection.Top;
  Animation?: ClipPlayer;
  AnimationStart = '';
  AnimationEnd = '';
  EffectInEvents: Handler<undefined>[] = [];
  EffectOutEvents: Handler<undefined>[] = [];

  #motion?: Motion;
  #isLeaving = false;

  override onLoad() {
    this.#motion = this.motion();
  }

  effectIn(onDone?: () => void) {
    const motion = this.#motion;
    const end = () => this.endEffectIn(onDone);
    if (!motion) return this.playClip(this.AnimationStart, end);
    Object.assign(motion.target, motion.away);
    tween(motion.target, this.node).to(this.Duration, motion.there, motion.easeIn).call(end).start();
  }

  endEffectIn(onDone?: () => void) {
    onDone?.();
    for (const handler of this.EffectInEvents) callHandler(handler, this.node, undefined);
  }

  /** Ignored while the panel is leaving. */
  effectOut(onDone?: () => void) {
    if (this.#isLeaving) return;
    this.#isLeaving = true;
    const motion = this.#motion;
    const end = () => this.endEffectOut(onDone);
    if (!this.IsReverse) end();
    else if (!motion) this.playClip(this.AnimationEnd, end);
    else tween(motion.target, this.node).to(this.Duration, motion.away, motion.easeOut).call(end).start();
  }

  endEffectOut(onDone?: () => void) {
    onDone?.();
    this.#isLeaving = false;
    for (const handler of this.EffectOutEvents) callHandler(handler, this.node, undefined);
  }

  private playClip(clip: string, onComplete: () => void) {
    if (this.EffectType === EffectType.Animation && this.Animation && clip) this.Animation.play(clip, { onComplete });
    else onComplete();
  }

  private motion(): Motion | undefined {
    const springy = { target: this.node, easeIn: easing.backOut, easeOut: easing.backIn };
    if (this.EffectType === EffectType.ScaleJump) return { ...springy, away: { scale: 0 }, there: { scale: 1 } };
    if (this.EffectType === EffectType.FadeIn) return { ...springy, away: { opacity: 0 }, there: { opacity: 255 } };
    return this.EffectType === EffectType.SlideIn ? this.slide() : undefined;
  }

  /** A panel that is held by margins slides by its own size, and any other panel by that of the screen. */
  private slide(): Motion {
    const { node, SliderDirection: side } = this;
    const isUpright = side === SliderDirection.Top || side === SliderDirection.Bottom;
    const sign = side === SliderDirection.Top || side === SliderDirection.Right ? 1 : -1;
    const screenSize = isUpright ? screen.height : screen.width;
    const widget = this.getComponent(Widget);
    if (!widget) {
      const axis = isUpright ? 'y' : 'x';
      const away = { [axis]: node[axis] + sign * screenSize };
      return { target: node, away, there: { [axis]: node[axis] }, easeIn: easing.quadIn, easeOut: easing.quadOut };
    }
    const shift = sign * ((isUpright ? node.height * node.scaleY : node.width * node.scaleX) || screenSize);
    const motion: Motion = { target: widget, away: {}, there: {}, easeIn: easing.quadIn, easeOut: easing.quadIn };
    const [behind, ahead] = isUpright ? (['bottom', 'top'] as const) : (['left', 'right'] as const);
    for (const edge of [behind, ahead]) {
      const margin = widget[edge] ?? widget.all;
      if (margin === undefined) continue;
      motion.there[edge] = margin;
      motion.away[edge] = margin + (edge === behind ? shift : -shift);
    }
    return motion;
  }
}
