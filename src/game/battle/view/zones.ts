/** Figures are not drawn quite where the rules have them, so what lies on the ground is placed by the figures. */
import type { Point } from '#engine';
import type { UnitView } from './UnitView';

/** The y of an effect on the ground while the field is empty. */
const EMPTY_LANE = -50;
/** How far a ring reaches beyond the feet of those in it, sideways and upwards, and the width of an empty ring. */
const RIM = { beyond: 46, above: 36, width: 60 };

/** The greatest depth of a ring, as a share of its width: a deeper one would seem to stand upright. */
const FLATTEST = 0.7;

type Drawn = Pick<UnitView, 'place'> & { unit: { location: Point } };

/** Where a place of the rules is drawn: as far from the nearest figure as by the rules. */
export function drawnPlaceOf(x: number, figures: readonly Drawn[]): Point {
  const distance = ({ unit }: Drawn) => Math.abs(unit.location.x - x);
  const [nearest] = figures.toSorted((a, b) => distance(a) - distance(b));
  return nearest ? { x: x + nearest.place.x - nearest.unit.location.x, y: nearest.place.y } : { x, y: EMPTY_LANE };
}

export interface Ring {
  middle: Point;
  width: number;
  depth: number;
}

/** The ring around those who are within `range` of `x` by the rules. */
export function ringAround(x: number, range: number, figures: readonly Drawn[]): Ring {
  const inside = figures.filter(({ unit }) => Math.abs(unit.location.x - x) <= range).map(({ place }) => place);
  if (inside.length === 0) return { middle: drawnPlaceOf(x, figures), width: RIM.width, depth: FLATTEST * RIM.width };
  const [xs, ys] = [inside.map((place) => place.x), inside.map((place) => place.y)];
  const [left, right, bottom, top] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  return {
    middle: { x: (left + right) / 2, y: (bottom + top) / 2 },
    width: right - left + 2 * RIM.beyond,
    depth: Math.min(top - bottom + 2 * RIM.above, FLATTEST * (right - left + 2 * RIM.beyond)),
  };
}
