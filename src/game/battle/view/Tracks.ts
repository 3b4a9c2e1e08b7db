/** A shot is over in a blink, so each blow leaves a trail over all figures: from its dealer to its victim. */
import { lerp, Node, type Point, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import { CAMP } from '../rules/constants';
import type { UnitView } from './UnitView';

const PAINT = { [CAMP.MINE]: color.blue, [CAMP.OTHER]: color.red };
const SECONDS = { life: 0.42, fade: 0.14, yielding: 0.05, fresh: 0.22 };
const OPACITY = 235;
/** It sags by a share of its length, to pass under the faces of those in between. */
const BOW = { share: 0.2, least: 24 };
/** Half widths. The arrow's head begins `head` before the tip. */
const ARROW = { tail: 5, neck: 10, barb: 21, head: 34, rim: 3 };
/** It begins this share of the way from its dealer's middle to his front. */
const FORWARD = 0.6;
/** Of the figures' height: two who strike each other have an arrow each, one over the other. */
const HEIGHT = { [CAMP.MINE]: 0.58, [CAMP.OTHER]: 0.36 };
const CORNERS = 16;
/** An arrow is drawn anew when one of the two has moved this far. */
const SLACK = 4;

const shares = Array.from({ length: CORNERS + 1 }, (_, i) => i / CORNERS);

/** `rim` is taken off on every side. */
function arrow(from: Point, to: Point, rim = 0): Point[] {
  const length = Math.hypot(to.x - from.x, to.y - from.y) + ARROW.head;
  const bend = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 - Math.max(BOW.least, length * BOW.share) };
  const between = (a: Point, b: Point, share: number) => ({ x: lerp(a.x, b.x, share), y: lerp(a.y, b.y, share) });
  const beside = (share: number, distance: number) => {
    const [a, b] = [between(from, bend, share), between(bend, to, share)];
    const { x, y } = between(a, b, share);
    const angle = Math.atan2(b.y - a.y, b.x - a.x);
    return { x: x - distance * Math.sin(angle), y: y + distance * Math.cos(angle) };
  };
  const reach = 2 * Math.hypot(to.x - bend.x, to.y - bend.y);
  const neck = 1 - (ARROW.head - rim) / reach;
  const edge = (side: number) => [
    ...shares.map((share) => beside(share * neck, side * Math.max(0, lerp(ARROW.tail, ARROW.neck, share) - rim))),
    beside(neck, side * (ARROW.barb - 2 * rim)),
  ];
  return [...edge(1), beside(1 - (2 * rim) / reach, 0), ...edge(-1).reverse()];
}

interface Way {
  from: Point;
  to: Point;
}

function wayOf({ node, size, unit }: UnitView, victim: UnitView): Way {
  const height = HEIGHT[unit.camp];
  const to = { x: victim.node.x, y: victim.node.y + victim.size.height * height };
  const forward = Math.sign(to.x - node.x) * size.front * FORWARD;
  return { from: { x: node.x + forward, y: node.y + size.height * height }, to };
}

const hasMoved = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y) > SLACK;

interface Track {
  dealer: UnitView;
  victim: UnitView;
  rim: Polygons;
  core: Polygons;
  way?: Way;
  left: number;
}

export class Tracks {
  private tracks: Track[] = [];

  constructor(private readonly layer: Node) {}

  /** It takes the place of an earlier one between the same two. */
  lay(dealer: UnitView, victim: UnitView) {
    for (const track of this.tracks) if (track.dealer === dealer && track.victim === victim) track.left = 0;
    const node = this.layer.addChild(new Node('track'));
    const rim = node.addComponent(Polygons, { color: color.paper });
    const core = node.addChild(new Node('core')).addComponent(Polygons, { color: PAINT[dealer.unit.camp] });
    const track = { dealer, victim, rim, core, left: SECONDS.life };
    this.tracks.push(track);
    follow(track);
  }

  /** Older arrows, and any at these figures, make room for the next; returns whose they were. */
  giveWay(figures: readonly UnitView[]): UnitView[] {
    const isOld = ({ dealer, victim, left }: Track) =>
      left < SECONDS.life - SECONDS.fresh || figures.includes(dealer) || figures.includes(victim);
    const old = this.tracks.filter(isOld);
    for (const track of old) track.left = Math.min(track.left, SECONDS.yielding);
    return old.map(({ dealer }) => dealer);
  }

  advance(dt: number) {
    for (const track of this.tracks) {
      track.left -= dt;
      const { node } = track.rim;
      if (track.left > 0) node.opacity = OPACITY * Math.min(1, track.left / SECONDS.fade);
      else node.destroy();
    }
    this.tracks = this.tracks.filter(({ left }) => left > 0);
    for (const track of this.tracks) follow(track);
  }
}

/** Whoever has struck runs back to his place, and his arrow must still begin at him. */
function follow(track: Track) {
  const { dealer, victim, way, rim, core } = track;
  const now = wayOf(dealer, victim);
  if (way && !hasMoved(way.from, now.from) && !hasMoved(way.to, now.to)) return;
  track.way = now;
  rim.outlines = [arrow(now.from, now.to)];
  core.outlines = [arrow(now.from, now.to, ARROW.rim)];
}
