/** The listeners of one node. */
import type { Button } from '../components/Button';
import type { TouchEvent } from '../touch/TouchEvent';
import { reportError } from './errors';
import type { Node } from './Node';

/** Event name → what its listeners are given. */
export interface NodeEvents {
  touchstart: TouchEvent;
  touchmove: TouchEvent;
  touchend: TouchEvent;
  /** The touch was taken over by a scroll view, interrupted, or released outside the node. */
  touchcancel: TouchEvent;
  /** Every phase of every touch on the node or below it, whether stopped or not. */
  touchobserve: TouchEvent;
  /** Design units that the mouse wheel asks to scroll down. */
  wheel: number;
  /** A mouse has come over the node, or has left it. */
  hover: boolean;
  press: Button;
  release: Button;
  click: Button;
  resize: Node;
  scroll: Node;
}

interface Listener {
  type: keyof NodeEvents;
  callback: (argument: never) => void;
  owner: unknown;
}

export class Listeners {
  /** Replaced, never changed, so that listeners may come and go during an `emit`. */
  private all: readonly Listener[] = [];

  constructor(private readonly node: Node) {}

  add(type: Listener['type'], callback: Listener['callback'], owner: unknown) {
    this.remove(type, callback, owner);
    this.all = [...this.all, { type, callback, owner }];
  }

  remove(type: Listener['type'], callback: Listener['callback'] | undefined, owner: unknown) {
    this.all = this.all.filter(
      (one) => one.type !== type || (callback !== undefined && (one.callback !== callback || one.owner !== owner)),
    );
  }

  has(prefix: string) {
    return this.all.some((one) => one.type.startsWith(prefix));
  }

  emit(type: Listener['type'], argument: unknown) {
    for (const listener of this.all) {
      if (listener.type !== type || !this.all.includes(listener)) continue;
      try {
        listener.callback.call(listener.owner, argument as never);
      } catch (error) {
        reportError(error, `The ${type} listener`, this.node);
      }
    }
  }
}
