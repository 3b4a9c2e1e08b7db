/** Figures are not drawn quite where the rules have them, so what lies on the ground is placed by the figures. */
import type { Point } from '#engine';
import type { UnitView } from './UnitView';

/** The lane of what lies where nobody stands. */
const EMPTY_LANE = -50;
/** A ring reaches this far beyond the feet of who is in it, and stops this far short of who is not. */
const RIM = { beyond: 46, short: 30, least: 60 };

type Drawn = Pick<UnitView, 'place'> & { unit: { location: Point } };

/** Where a place of the rules is seen: as far from the nearest figure as it is from that one's unit. */
export function drawnPlaceOf(x: number, figures: readonly Drawn[]): Point {
  const distance = ({ unit }: Drawn) => Math.abs(unit.location.x - x);
  const [nearest] = figures.toSorted((a, b) => distance(a) - distance(b));
  return nearest ? { x: x + nearest.place.x - nearest.unit.location.x, y: nearest.place.y } : { x, y: EMPTY_LANE };
}

/** The ring that holds those who are within `range` of `x` by the rules, and as few others as can be. */
export function coveredBy(x: number, range: number, figures: readonly Drawn[]): { middle: Point; width: number } {
  const inside = figures.filter(({ unit }) => Math.abs(unit.location.x - x) <= range).map(({ place }) => place);
  const drawnXs = (side: number) =>
    figures.filter(({ unit }) => (unit.location.x - x) * side > range).map(({ place }) => place.x * side);
  const [left, right] = [-1, 1].map((side) => {
    const free = Math.min(x * side + range, ...drawnXs(side).map((outer) => outer - RIM.short));
    return side * Math.max(free, ...inside.map((place) => place.x * side + RIM.beyond));
  });
  const y = inside.length > 0 ? inside.reduce((sum, place) => sum + place.y, 0) / inside.length : EMPTY_LANE;
  return { middle: { x: (left + right) / 2, y }, width: Math.max(RIM.least, right - left) };
}
