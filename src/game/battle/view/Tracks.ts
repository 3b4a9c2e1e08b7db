/**
 * A blow is over in a blink, so each leaves a trail over all figures, from its dealer to its victim: the arc of a swing,
 * or the tail of a shot, whose picture then sticks in its victim.
 */
import { lerp, Node, type Point, Polygons, Skeleton, Sprite } from '#engine';
import { color, light } from '#game/common/widgets/palette';
import { CAMP } from '../rules/constants';
import type { BasePet } from '../rules/pet/BasePet';
import { circle, SIDE_PAINT } from './TeamDisc';
import type { UnitView } from './UnitView';

/** A swing comes from above. A shot sags by a share of its length, to pass under the faces of those in between. */
const BOW = { swing: { share: 0.24, least: 34 }, shot: { share: -0.14, least: 18 } };
/** Half widths of a grave blow's trail, and of how much of a slight one's is left. The point is so long. */
const TRAIL = { tail: 5, neck: 14, barb: 25, point: 40, slight: 0.62, ink: 4, gleam: 0.3 };
/**
 * Where it begins on its dealer, as shares of the way from his middle to his front and of his height: the first of these
 * that no figure before him hides, or it would seem to be that one's.
 */
const STARTS = [
  { forward: 0.5, up: 0.4 },
  { forward: 0.2, up: 0.7 },
  { forward: -0.3, up: 0.8 },
  { forward: -0.6, up: 0.4 },
];
/** Likewise on its victim, in shares of his height above where it would end. */
const ENDS = [0, 0.36];
/** How much of a figure's width and height hides what is behind it. */
const BODY = { width: 0.85, height: 0.9 };
/** Of the victim's height: the middle of where it ends. A pet's blow falls on him a little higher. */
const HEIGHT = { to: 0.38, ofPets: 0.4 };
/** A pet stands off the field: its face looks in above all heads, and its blow falls from there. */
const SKY = { aside: 90, height: 345, face: 84, rim: 6 };
/** Each ends on its victim's side that faces its dealer, so that several keep apart: shares of his width and height. */
const SIDE = { across: 0.55, up: 0.24, steep: 2.4 };
const CORNERS = 10;
/** A trail is drawn anew when one of the two has moved this far. */
const SLACK = 8;
const SHOT_SCALE = 0.9;
/** However short its exchange, a trail is seen for so long. */
const LEAST_SECONDS = 0.25;

const shares = Array.from({ length: CORNERS + 1 }, (_, i) => i / CORNERS);

/** What a trail looks like. `weight` is 0 for a scratch and 1 for a grave blow. */
export interface Look {
  weight: number;
  /** The picture of the shot, which then leads the trail. */
  shot?: { path: string; skin?: string };
}

export type Dealer = UnitView | BasePet;
const isPet = (dealer: Dealer): dealer is BasePet => !('unit' in dealer);

interface Way {
  from: Point;
  to: Point;
  /** Which of the `STARTS` and `ENDS` it has: it keeps them while it can. */
  choice: { from: number; to: number };
}

/** The point towards which the trail bends. */
function bendOf({ from, to }: Way, { shot }: Look): Point {
  const { share, least } = shot ? BOW.shot : BOW.swing;
  const rise = 2 * Math.max(least, Math.hypot(to.x - from.x, to.y - from.y) * Math.abs(share)) * Math.sign(share);
  return { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 + rise };
}

/** `grown` is added on every side. With `slim` only a gleam along the middle is left. */
function trail(way: Way, look: Look, grown: number, slim = 1): Point[] {
  const { from, to } = way;
  const bend = bendOf(way, look);
  const between = (a: Point, b: Point, share: number) => ({ x: lerp(a.x, b.x, share), y: lerp(a.y, b.y, share) });
  const beside = (share: number, distance: number) => {
    const [a, b] = [between(from, bend, share), between(bend, to, share)];
    const { x, y } = between(a, b, share);
    const angle = Math.atan2(b.y - a.y, b.x - a.x);
    return { x: x - distance * Math.sin(angle), y: y + distance * Math.cos(angle) };
  };
  const size = lerp(TRAIL.slight, 1, look.weight);
  const reach = 2 * Math.hypot(to.x - bend.x, to.y - bend.y);
  const neck = Math.max(0.3, 1 - (TRAIL.point * size) / reach);
  const widthAt = (share: number) => lerp(TRAIL.tail, TRAIL.neck, share ** 1.5) * size * slim + grown;
  const edge = (side: number) => [
    ...shares.map((share) => beside(share * neck, side * widthAt(share))),
    beside(neck - (8 * size) / reach, side * (TRAIL.barb * size * slim + 1.6 * grown)),
  ];
  return [...edge(1), beside(1 + (2 * grown - (1 - slim) * 16) / reach, 0), ...edge(-1).reverse()];
}

const FIRST = { from: 0, to: 0 };

/** Which of these places on a figure is seen, by preference the `last` one. */
function seenOf(places: Point[], last: number, { node: owner }: UnitView, figures: readonly UnitView[]): number {
  const isHidden = ({ x, y }: Point) =>
    figures.some(({ node, size }) => {
      const [toSide, up] = [Math.abs(x - node.x), y - node.y];
      const isInside = toSide < size.front * BODY.width && up > 0 && up < size.height * BODY.height;
      return isInside && node.zIndex > owner.zIndex;
    });
  return [last, ...places.keys()].find((index) => !isHidden(places[index])) ?? last;
}

function wayOf(dealer: Dealer, victim: UnitView, figures: readonly UnitView[], last = FIRST): Way {
  if (isPet(dealer)) {
    const to = { x: victim.node.x, y: victim.node.y + victim.size.height * HEIGHT.ofPets };
    const direction = victim.unit.camp === CAMP.MINE ? -1 : 1;
    return { from: { x: to.x - direction * SKY.aside, y: SKY.height }, to, choice: FIRST };
  }
  const { node, size } = dealer;
  const direction = Math.sign(victim.node.x - node.x);
  const angle = Math.atan2(SIDE.steep * (node.y - victim.node.y), Math.abs(node.x - victim.node.x));
  const ends = ENDS.map((higher) => ({
    x: victim.node.x - direction * victim.size.front * SIDE.across * Math.cos(angle),
    y: victim.node.y + victim.size.height * (HEIGHT.to + SIDE.up * Math.sin(angle) + higher),
  }));
  const starts = STARTS.map(({ forward, up }) => ({
    x: node.x + direction * size.front * forward,
    y: node.y + size.height * up,
  }));
  const choice = {
    from: seenOf(starts, last.from, dealer, figures),
    to: seenOf(ends, last.to, victim, figures),
  };
  return { from: starts[choice.from], to: ends[choice.to], choice };
}

const hasMoved = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y) > SLACK;

interface Track {
  dealer: Dealer;
  victim: UnitView;
  look: Look;
  ink: Polygons;
  core: Polygons;
  gleam: Polygons;
  shot?: Node;
  way: Way;
  age: number;
  isOver: boolean;
}

export class Tracks {
  private tracks: Track[] = [];

  constructor(
    private readonly layer: Node,
    /** Those who may stand before a dealer. */
    private readonly figures: () => readonly UnitView[],
  ) {}

  lay(dealer: Dealer, victim: UnitView, look: Look) {
    const node = this.layer.addChild(new Node('track'));
    const paint = SIDE_PAINT[isPet(dealer) ? dealer.camp : dealer.unit.camp];
    const ink = node.addComponent(Polygons, { color: color.ink });
    const core = node.addChild(new Node('core')).addComponent(Polygons, { color: paint });
    const gleam = node.addChild(new Node('gleam')).addComponent(Polygons, { color: light(paint, 0.55) });
    const shot = look.shot && node.addChild(new Node('shot'));
    shot?.addComponent(Skeleton, { ...look.shot, animation: 'animation', timeScale: 0 });
    const way = wayOf(dealer, victim, this.figures());
    if (isPet(dealer)) node.addChild(faceOf(dealer, paint)).position = way.from;
    const track = { dealer, victim, look, ink, core, gleam, shot, way, age: 0, isOver: false };
    this.tracks.push(track);
    draw(track);
  }

  /** The eye goes on to another exchange. */
  end(dealer: Dealer, victim: UnitView) {
    for (const track of this.tracks) if (track.dealer === dealer && track.victim === victim) track.isOver = true;
  }

  advance(dt: number) {
    for (const track of this.tracks) {
      // What is over before it was drawn is never seen.
      const isGone = track.isOver && (track.age === 0 || track.age >= LEAST_SECONDS);
      track.age += dt;
      if (isGone) track.ink.node.destroy();
      else follow(track, this.figures());
    }
    this.tracks = this.tracks.filter(({ ink }) => ink.node.isValid);
  }
}

function faceOf({ petId }: BasePet, paint: string): Node {
  const node = new Node('pet');
  const disc = (radius: number, fill: string) =>
    node.addChild(new Node('disc')).addComponent(Polygons, { outlines: [circle(radius)], color: fill });
  disc(SKY.face / 2 + SKY.rim, color.ink);
  disc(SKY.face / 2, light(paint, 0.7));
  const face = node.addChild(new Node('face'));
  face.setSize(SKY.face, SKY.face);
  face.addComponent(Sprite, { path: `images/pet/atlas/pet_${petId}` });
  return node;
}

/** Whoever has struck runs back to his place, and his trail must still begin at him. */
function follow(track: Track, figures: readonly UnitView[]) {
  const { dealer, victim, way } = track;
  const now = wayOf(dealer, victim, figures, way.choice);
  if (!hasMoved(way.from, now.from) && !hasMoved(way.to, now.to)) return;
  track.way = now;
  draw(track);
}

function draw({ way, look, ink, core, gleam, shot }: Track) {
  ink.outlines = [trail(way, look, TRAIL.ink)];
  core.outlines = [trail(way, look, 0)];
  gleam.outlines = [trail(way, look, 0, TRAIL.gleam)];
  if (!shot) return;
  const bend = bendOf(way, look);
  const [x, y] = [way.to.x - bend.x, way.to.y - bend.y];
  shot.position = way.to;
  shot.scale = SHOT_SCALE;
  if (x < 0) shot.scaleX *= -1;
  shot.angle = (Math.atan(y / x) * 180) / Math.PI;
}
