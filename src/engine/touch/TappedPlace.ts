/**
 * The place that the player is tapping. If something else appears there just before the next tap, because of the last
 * tap or a late answer, the next tap was still meant for what was there before.
 */
import type { ScrollView } from '../components/ScrollView';
import type { Point } from '../core/geometry';
import type { Node } from '../core/Node';

/** Something to tap. */
export interface Offer {
  node: Node;
  words?: string;
  /**
   * The list in which it lies. Buttons in one list count as the same if they have the same words: the next "Claim" is
   * as good as the last.
   */
  list: ScrollView | null;
  /** See `Button`. */
  isForSeries?: boolean;
}

const RADIUS = 40;
/** A tap within this time after a change is the second half of a double tap. */
const DOUBLE_TAP_MS = 250;
/** A player who taps again and again needs longer to notice a change and to stop. */
const HABIT_MS = 1000;
/** After a pause this long, the player is not tapping again and again any more. */
const REST_MS = 1500;
/** No touch waits longer than this for a frame to end. If one seems to, the device's clock has been set back. */
const LONGEST_WAIT_MS = 5000;

export class TappedPlace {
  point: Point = { x: 0, y: 0 };
  private pressed?: Offer;
  private firstPressedAt = 0;
  private tappedAt = 0;
  private keepsTapping = false;
  /** What was last drawn at this place, if it can be tapped, and since when. */
  private seen?: Offer;
  private seenSince = 0;

  reaches({ x, y }: Point) {
    return Math.hypot(x - this.point.x, y - this.point.y) <= RADIUS;
  }

  hasRested(time: number) {
    return time - this.tappedAt > REST_MS;
  }

  press(offer: Offer, point: Point, time: number) {
    if (!isAlike(offer, this.pressed)) this.firstPressedAt = time;
    this.pressed = offer;
    this.seen = offer;
    this.point = point;
    this.noteTap(time);
  }

  /** Notes any tap, even one that hit nothing. */
  noteTap(time: number) {
    this.tappedAt = time;
    this.keepsTapping ||= time - this.firstPressedAt >= DOUBLE_TAP_MS;
  }

  /** A player whose touches are ignored has not rested either. */
  noteTouch(time: number) {
    if (!this.hasRested(time)) this.tappedAt = time;
  }

  /** Has to be called regularly with what is drawn at this place. */
  see(offer: Offer | undefined, now: number) {
    if (isAlike(offer, this.seen)) return;
    this.seen = offer;
    this.seenSince = now;
  }

  /** Whether a touch has met an offer too soon to be meant for it. `here` is what lies at `point` by now. */
  isTooSoon(met: Offer, here: Offer | undefined, time: number) {
    if (isAlike(met, this.pressed) || isAlike(here, this.pressed)) return false;
    const isHabit = this.keepsTapping && !this.hasRested(time) && !met.isForSeries;
    // A button may start something with one tap and stop it with the next.
    if (!isHabit && met.node === this.pressed?.node) return false;
    const seenMs = isAlike(here, this.seen) ? time - this.seenSince : 0;
    return seenMs < (isHabit ? HABIT_MS : DOUBLE_TAP_MS) && -seenMs <= LONGEST_WAIT_MS;
  }
}

const isAlike = (one?: Offer, other?: Offer) =>
  one?.words === other?.words &&
  (one?.node === other?.node || Boolean(one?.words && one.list && one.list === other?.list));
