/** Small movements and sounds that the parts of the board share. */
import { easing, Node, type Point, Skeleton, tween } from '#engine';
import { SoundManager } from '#game/module/SoundManager';

export type Done = () => void;

export const playSound = (path: string) => SoundManager._ins.playEffect(path);

export function popIn(node: Node, seconds: number, delay = 0) {
  node.stopTweens();
  Object.assign(node, { active: true, scale: 0 });
  return tween(node).delay(delay).to(seconds, { scale: 1 }, easing.backOut);
}

export function popOut(node: Node, seconds: number) {
  node.stopTweens();
  return tween(node).to(seconds, { scale: 0 }, easing.backIn).set({ active: false });
}

/** Lets a node bump for a moment, when something has landed in it. */
export function bump(node: Node) {
  tween(node).to(0.08, { scale: 1.25 }).to(0.2, { scale: 1 }, easing.backOut).start();
}

export const EFFECTS = {
  blast: { path: 'spine/hit/hit-critical', animation: 'hit' },
  flames: { path: 'spine/hit/fire-burst', animation: 'hit' },
  knock: { path: 'spine/hit/hit', animation: 'hit' },
  puff: { path: 'spine/effect/dust-puff', animation: 'animation' },
  smoke: { path: 'spine/effect/death-smoke', animation: 'animation' },
};

/** Plays an effect once at a point of the layer. Nothing waits for its end, as its skeleton may load late. */
export function flash(layer: Node, effect: keyof typeof EFFECTS, position: Point, scale: number) {
  const { path, animation } = EFFECTS[effect];
  const node = layer.addChild(Object.assign(new Node(effect), { position, scale }));
  node.addComponent(Skeleton, { path }).play(animation, { onComplete: () => node.destroy() });
}

export class SoundLoop {
  private id?: number;

  constructor(private readonly path: string) {}

  start() {
    this.stop();
    SoundManager._ins.playEffect(this.path, true, false, (id) => Object.assign(this, { id }), true);
  }

  stop() {
    if (this.id !== undefined) SoundManager._ins.stopEffect(this.id);
    this.id = undefined;
  }
}
