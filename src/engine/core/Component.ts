/** Behaviour on a node. Subclasses fill in the hooks they need; `lifecycle` calls them. */
import { scheduler } from '../time/scheduler';
import { Timer } from '../time/Timer';
import type { Point } from './geometry';
import { lifecycle } from './lifecycle';
import type { Node } from './Node';

export type ComponentClass<T extends Component = Component> = new () => T;
export type ComponentKey<T extends Component> = string | (abstract new () => T);

export class Component {
  node!: Node;
  /** What `lifecycle` remembers of this component. */
  readonly life = { loaded: false, running: false, started: false, destroyed: false, finished: false, listed: false };

  #enabled = true;

  /** Called once the fields given at creation are set, even if the node never becomes active. */
  onAttach?(): void;
  /** Once, when the node first becomes active in the scene. */
  onLoad?(): void;
  onEnable?(): void;
  /** Once, before the first `update`. */
  start?(): void;
  /** `dt` is game time in seconds. */
  update?(dt: number): void;
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  /** At the end of the frame in which it was destroyed, if it had loaded. */
  onDestroy?(): void;
  /** The counterpart of `onAttach`: last of all, loaded or not. */
  onDetach?(): void;

  /** The node's size or anchor changed. */
  onResize?(): void;
  /** The parent's size or anchor changed, or the node got a new parent. */
  onParentResize?(): void;
  /** False keeps a touch at this world point away from the node and all below it. */
  admitsTouch?(point: Point): boolean;

  get enabled() {
    return this.#enabled;
  }
  set enabled(value) {
    this.#enabled = value;
    if (this.node?.components.includes(this)) lifecycle.refreshComponent(this);
  }

  get isValid() {
    return !this.life.destroyed && this.node.isValid;
  }

  getComponent<T extends Component = Component>(key: ComponentKey<T>): T | null {
    return this.node.getComponent(key);
  }

  /** Calls every `interval` seconds of game time (0: every frame). Scheduling a callback again restarts it. */
  schedule(callback: (dt: number) => void, interval = 0) {
    this.unschedule(callback);
    scheduler.add(new Timer(this, callback, interval, 'repeat'));
  }

  /** Calls once after `delay` seconds of game time (0: in the next frame). */
  scheduleOnce(callback: (dt: number) => void, delay = 0) {
    this.unschedule(callback);
    scheduler.add(new Timer(this, callback, delay, 'once'));
  }

  unschedule(callback: (dt: number) => void) {
    scheduler.stopWhere((job) => job instanceof Timer && job.owner === this && job.callback === callback);
  }

  unscheduleAll() {
    scheduler.stopWhere((job) => job instanceof Timer && job.owner === this);
  }

  /** Removes this component alone; its node lives on. */
  destroy() {
    lifecycle.destroyComponent(this);
  }
}
