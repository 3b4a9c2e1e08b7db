/** A shot is over in a blink, so each blow leaves a track on the ground: from a spot under its dealer to its victim. */
import { lerp, Node, type Point, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import { CAMP } from '../rules/constants';
import type { UnitView } from './UnitView';

const PAINT = { [CAMP.MINE]: color.blue, [CAMP.OTHER]: color.red };
const SECONDS = { life: 0.45, fade: 0.2 };
const OPACITY = 225;
/** It bows towards the viewer by a share of its length, to pass before the feet of those in between. */
const BOW = { share: 0.3, least: 40 };
/** Half widths. The arrow's head begins `head` before the tip, which stops `short` below the victim's feet. */
const ARROW = { tail: 2.5, neck: 6, barb: 15, head: 26, short: 8 };
const SPOT = { x: 42, y: 14 };
const CORNERS = 16;

const shares = Array.from({ length: CORNERS + 1 }, (_, i) => i / CORNERS);

const spotAt = ({ x, y }: Point): Point[] =>
  shares.slice(1).map((share) => ({
    x: x + SPOT.x * Math.cos(2 * Math.PI * share),
    y: y + SPOT.y * Math.sin(2 * Math.PI * share),
  }));

function arrow(from: Point, to: Point): Point[] {
  const length = Math.abs(to.x - from.x) + ARROW.head;
  const bend = { x: (from.x + to.x) / 2, y: Math.min(from.y, to.y) - Math.max(BOW.least, length * BOW.share) };
  const between = (a: Point, b: Point, share: number) => ({ x: lerp(a.x, b.x, share), y: lerp(a.y, b.y, share) });
  const beside = (share: number, distance: number) => {
    const [a, b] = [between(from, bend, share), between(bend, to, share)];
    const { x, y } = between(a, b, share);
    const angle = Math.atan2(b.y - a.y, b.x - a.x);
    return { x: x - distance * Math.sin(angle), y: y + distance * Math.cos(angle) };
  };
  const neck = 1 - ARROW.head / (2 * Math.hypot(to.x - bend.x, to.y - bend.y));
  const edge = (side: number) => [
    ...shares.map((share) => beside(share * neck, side * lerp(ARROW.tail, ARROW.neck, share))),
    beside(neck, side * ARROW.barb),
  ];
  return [...edge(1), to, ...edge(-1).reverse()];
}

export class Tracks {
  private tracks: { dealer: UnitView; victim: UnitView; node: Node; left: number }[] = [];

  constructor(private readonly layer: Node) {}

  /** It takes the place of an earlier one between the same two. */
  lay(dealer: UnitView, victim: UnitView) {
    for (const track of this.tracks) if (track.dealer === dealer && track.victim === victim) track.left = 0;
    const outlines = [
      spotAt(dealer.place),
      arrow(dealer.place, { x: victim.place.x, y: victim.place.y - ARROW.short }),
    ];
    const node = this.layer.addChild(new Node('track'));
    node.addComponent(Polygons, { outlines, color: PAINT[dealer.unit.camp] });
    this.tracks.push({ dealer, victim, node, left: SECONDS.life });
  }

  advance(dt: number) {
    for (const track of this.tracks) {
      track.left -= dt;
      if (track.left > 0) track.node.opacity = OPACITY * Math.min(1, track.left / SECONDS.fade);
      else track.node.destroy();
    }
    this.tracks = this.tracks.filter(({ left }) => left > 0);
  }
}
