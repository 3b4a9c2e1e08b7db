/** Finds the nodes under the finger and hands them the touch. One finger counts at a time. */
import { BlockInput } from '../components/BlockInput';
import { Button } from '../components/Button';
import { ScrollView } from '../components/ScrollView';
import type { Component } from '../core/Component';
import { director } from '../core/director';
import type { Point } from '../core/geometry';
import type { Node } from '../core/Node';
import { clock } from '../time/clock';
import { type Offer, TappedPlace } from './TappedPlace';
import { isNear, TouchEvent, type TouchPhase } from './TouchEvent';

/** A touch that lasts longer is no tap any more. */
const LONGEST_TAP_MS = 300;
/** A finger that has not gone anywhere for this long rests. */
const RESTING_MS = 300;
/** If the last touch is longer ago than this, the player is not waiting for anything at that place. */
const LONGEST_WAIT_MS = 10_000;
/** The least time between two looks at the tapped place. Each takes a slow phone a millisecond. */
const LOOK_MS = 50;

/** The current touch, once for each node that gets it: several only where a node lets the touch through. */
let events: TouchEvent[] = [];
let startedAt = 0;
/** Where the finger has last got to, and when. While it trembles there, it rests. */
let reached = { point: { x: 0, y: 0 }, time: 0 };
let hovered: Node | undefined;
let place: TappedPlace | undefined;
let lastStirAt = Number.NEGATIVE_INFINITY;
let lookedAt = 0;

export const touches = {
  /** How long neither a finger nor a mouse has stirred. */
  get handsOffMs() {
    return clock.now() - lastStirAt;
  },

  start(point: Point, time = clock.now(), find = targetsAt) {
    noteStir();
    cancelRunning();
    startedAt = time;
    reached = { point, time };
    events = find(point, time).map((target) => new TouchEvent(target, point, time));
    if (place?.reaches(point)) place.noteTouch(time);
    for (const event of events) send(event, 'start');
  },

  /** A finger that did not count beside another goes on alone. It may scroll a list, but presses nothing. */
  goOn(point: Point, time = clock.now()) {
    touches.start(point, time, () =>
      listsAround(nodesAt(point)[0])
        .map(({ node }) => node)
        .slice(0, 1),
    );
  },

  move(point: Point, time = clock.now()) {
    noteStir();
    if (!isNear(point, reached.point)) reached = { point, time };
    for (const event of events) {
      event.delta = { x: point.x - event.location.x, y: point.y - event.location.y };
      event.location = point;
      event.time = time;
      send(event, 'move');
      handOver(event);
    }
  },

  end(point: Point, time = clock.now()) {
    noteStir();
    for (const event of events) event.location = point;
    if (events.length > 0) noteTap(events[0], time);
    for (const event of take()) {
      event.time = time;
      const { target } = event;
      const isShown = target.isValid && target.activeInHierarchy;
      event.releasedOutside = isShown && event.isOutside;
      send(event, isShown && !event.releasedOutside ? 'end' : 'cancel');
    }
  },

  /**
   * A second finger has come down. Says whether it takes over: not while the first scrolls a list or drags something,
   * nor by touching nothing while the first holds something. A tap that is under way counts at once, as on a keyboard.
   */
  giveWay(point: Point, time = clock.now()): boolean {
    const [first] = events;
    if (!first) return true;
    const isHolding = offerOf(first.target) !== undefined;
    const [met] = nodesAt(point);
    // A thumb that has rolled off a button only rests.
    const isCarrying = isHolding && first.target.listensTo('touchmove') && !first.target.getComponent(Button);
    const isDragging = first.hasStrayed && (isCarrying || time - reached.time < RESTING_MS);
    const meetsNothing = !offerOf(met) && listsAround(met).length === 0;
    if (isDragging || (isHolding && meetsNothing)) return false;
    if (time - startedAt <= LONGEST_TAP_MS) touches.end(first.location, time);
    // The first tap may have closed what the second was meant for.
    return nodesAt(point)[0] === met;
  },

  /** The browser has ended the touch, or the player has left the window, and is not waiting for anything here. */
  cancel() {
    lastStirAt = Number.NEGATIVE_INFINITY;
    place = undefined;
    cancelRunning();
  },

  /** Has to be called after every drawn frame. */
  seeFrame() {
    const now = clock.now();
    if (!place || Math.abs(now - lookedAt) < LOOK_MS) return;
    lookedAt = now;
    if (touches.handsOffMs > LONGEST_WAIT_MS) place = undefined;
    place?.see(offerAt(place.point), now);
  },

  /** Tells the nodes that a mouse has come or gone, and says whether it is over something to tap. */
  hover(point?: Point): boolean {
    if (point) noteStir();
    const node = point && nodesAt(point)[0];
    if (node !== hovered) {
      if (hovered?.isValid) hovered.emit('hover', false);
      hovered = node;
      node?.emit('hover', true);
    }
    return node !== undefined && !node.getComponent(BlockInput) && !node.listensTo('wheel');
  },

  /** Scrolls to the right by x and down by y. A wheel that only turns down also moves a row that lies in no column. */
  wheel(point: Point, { x, y }: Point) {
    noteStir();
    // What is held or dragged would lose its place under the pointer.
    if (events.length > 0) return;
    place = undefined;
    const lists = listsAround(nodesAt(point)[0]);
    const isSideways = Math.abs(x) > Math.abs(y);
    const row = lists.find((one) => one.horizontal);
    const list = isSideways ? row : (lists.find((one) => one.vertical) ?? row);
    list?.node.emit('wheel', isSideways ? x : y);
  },
};

function noteStir() {
  lastStirAt = clock.now();
}

/** The nodes that a touch at the point reaches, from the front. */
export function targetsAt(point: Point, time = clock.now()): Node[] {
  const nodes = nodesAt(point);
  const running = listsAround(nodes[0]).find((list) => list.isRunning && nodes[0].isUnder(list.content));
  if (running) return [running.node];
  const met = offerOf(nodes[0]);
  if (!met || !place?.reaches(point) || !place.isTooSoon(met, offerAt(place.point), time)) return nodes;
  // The player may want to drag the list.
  return met.list ? [met.list.node] : [];
}

function noteTap({ target, location: point, hasStrayed }: TouchEvent, time: number) {
  const offer = offerOf(target);
  // A drag is no tap.
  if (hasStrayed) place = undefined;
  else if (offer) {
    if (!place?.reaches(point) || place.hasRested(time)) place = new TappedPlace();
    place.press(offer, point, time);
  }
  // The tap hit nothing, but what the last tap has asked for may still appear. If there is something to tap, this touch
  // was only held back.
  else if (place?.reaches(point) && !offerAt(point)) place.noteTap(time);
}

const offerAt = (point: Point) => offerOf(nodesAt(point)[0]);

/** A blocker and the ground of a list offer nothing. */
function offerOf(node: Node | undefined): Offer | undefined {
  if (!node || node.getComponent(BlockInput) || node.getComponent(ScrollView)) return undefined;
  const list = node.getComponentInParents(ScrollView);
  const button = node.getComponent(Button);
  return { node, words: button?.words || nameInList(node, list), list, isForSeries: button?.isForSeries };
}

/** The lists in which a node lies, from the innermost. */
function listsAround(start: Node | undefined) {
  const lists: ScrollView[] = [];
  for (let node = start ?? null; node; node = node.parent) lists.push(...node.components.filter(isList));
  return lists;
}

const isList = (one: Component): one is ScrollView => one instanceof ScrollView && one.enabled;

/** A button without words, such as a tick, is told from others by its own name and that of its row. */
function nameInList(node: Node, list: ScrollView | null) {
  let row = node;
  while (list && row.parent && row.parent !== list.content) row = row.parent;
  return list ? `${row.name}/${node.name}` : undefined;
}

export function nodesAt(point: Point): Node[] {
  const found: Node[] = [];
  collect(director.scene, point, found);
  return found;
}

/** Returns true once a node has swallowed the touch. */
function collect(node: Node, point: Point, found: Node[]): boolean {
  if (!node.active || !node.isValid) return false;
  if (node.components.some((one) => one.enabled && one.admitsTouch?.(point) === false)) return false;
  for (let i = node.children.length - 1; i >= 0; i--) {
    if (collect(node.children[i], point, found)) return true;
  }
  if (!node.listensTo('touch') || !node.containsWorldPoint(point)) return false;
  // An ancestor of a target hears the touch by bubbling.
  if (!found.some((target) => target.isUnder(node))) found.push(node);
  return node.swallowsTouch;
}

function cancelRunning() {
  for (const event of take()) send(event, 'cancel');
}

function take() {
  const running = events;
  events = [];
  return running;
}

/** Tells the target and the nodes around it, up to `until`. */
function send(event: TouchEvent, phase: TouchPhase, until: Node | null = null) {
  event.phase = phase;
  event.stopped = false;
  for (let node: Node | null = event.target; node && node !== until && !event.stopped; node = node.parent) {
    if (node.isValid) node.emit(`touch${phase}`, event);
  }
  for (let node: Node | null = event.target; node && node !== until; node = node.parent) {
    if (node.isValid) node.emit('touchobserve', event);
  }
}

function handOver(event: TouchEvent) {
  if (!event.claimedBy || event.claimedBy === event.target) return;
  send(event, 'cancel', event.claimedBy);
  event.target = event.claimedBy;
}
