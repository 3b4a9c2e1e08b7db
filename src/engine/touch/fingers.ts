/** Tells which of several fingers on the screen counts. The host reports all of them. */
import type { Point } from '../core/geometry';
import { isNear } from './TouchEvent';
import { touches } from './touches';

export function followFingers() {
  /** The finger whose touch counts. */
  let finger: number | undefined;
  /** One that lay beside it, and where that was seen first after the one that counted had been lifted. */
  let other: { id: number; point: Point } | undefined;

  return {
    /** Says whether this finger counts from now on. */
    press(id: number, isFirst: boolean, point: Point, time: number) {
      if (!isFirst && !touches.giveWay(point, time)) return false;
      finger = id;
      other = undefined;
      touches.start(point, time);
      return true;
    },

    /** A mouse that hovers is no finger. */
    move(id: number, isTouch: boolean, point: Point, time: number) {
      if (finger === undefined && isTouch) {
        if (other?.id !== id) other = { id, point };
        // One that only rests there must not stop what the lifted finger has flung.
        if (!isNear(other.point, point)) {
          finger = id;
          touches.goOn(other.point, time);
        }
      }
      if (id === finger) touches.move(point, time);
    },

    /** Says whether this finger has counted. The caller then ends or cancels its touch. */
    lift(id: number) {
      if (id !== finger) return false;
      finger = undefined;
      return true;
    },
  };
}
