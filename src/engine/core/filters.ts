/** The effects that need a shader. Without a renderer they do nothing. */
import { ColorMatrixFilter, type Container, type Filter } from 'pixi.js';
import { edgeFilter } from './edge';
import { host } from './host';

const createFilter = () => new ColorMatrixFilter({ resolution: 'inherit', antialias: 'inherit' });
let greyFilter: ColorMatrixFilter | undefined;
/** A drawing's outlines. They stay as they are when it loses its colours. */
const INK = { red: 0.23, green: 0.11, blue: 0.18, luminance: 0.16 };
/** A colour whose channels average `darkest` stays as it is in a flash. */
const FLASH = { gain: 1.2, darkest: 0.18 };
/** Kept between flashes: a fighter flashes twice a second. */
const flashFilters = new WeakMap<Container, ColorMatrixFilter>();
const edges = new WeakMap<Container, Filter>();

/** One row of the matrix: dark outlines keep their colour, and white becomes `light`. */
function channel(dark: number, light: number): [number, number, number, number, number] {
  const slope = (light - dark) / (1 - INK.luminance);
  return [0.3 * slope, 0.59 * slope, 0.11 * slope, 0, light - slope];
}

/** Takes the colours away, but for a slight tint of lilac. */
export function setGrey(view: Container, grey: boolean) {
  if (!host().draws) return;
  if (!greyFilter) {
    greyFilter = createFilter();
    greyFilter.matrix = [
      ...channel(INK.red, 0.89),
      ...channel(INK.green, 0.87),
      ...channel(INK.blue, 0.93),
      0,
      0,
      0,
      1,
      0,
    ];
  }
  view.filters = grey ? [greyFilter] : null;
}

/** Lights up all but the darkest: 0 is the usual look, 1 a white shape that keeps its outlines. */
export function setFlash(view: Container, share: number) {
  if (!host().draws) return;
  const edge = edges.get(view);
  if (share <= 0) {
    view.filters = edge ? [edge] : null;
    return;
  }
  const filter = flashFilters.get(view) ?? createFilter();
  flashFilters.set(view, filter);
  const gain = share * FLASH.gain;
  const lift = -3 * FLASH.darkest * gain;
  filter.matrix = [
    1 + gain,
    gain,
    gain,
    0,
    lift,
    gain,
    1 + gain,
    gain,
    0,
    lift,
    gain,
    gain,
    1 + gain,
    0,
    lift,
    0,
    0,
    0,
    1,
    0,
  ];
  view.filters = edge ? [filter, edge] : [filter];
}

/** An empty colour removes the edge. A flash leaves it in place. */
export function setEdge(view: Container, color: string) {
  if (!host().draws) return;
  if (color) edges.set(view, edgeFilter(color));
  else edges.delete(view);
  setFlash(view, 0);
}
