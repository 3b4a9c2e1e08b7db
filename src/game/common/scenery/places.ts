/** Which place the numbers of the configuration stand for, and loading a place. */
import { assets, lerp } from '#engine';
import { LIGHT_NAMES, type LightName } from './light';
import { contentsOf } from './pose';
import { MAP_EDGE, PAGE, type SceneryData } from './sceneryData';

export const LANDS = ['meadow', 'forest', 'desert', 'snow', 'swamp', 'volcano', 'castle', 'islands'] as const;
/** The upper edge of each page fits the next page, and that of the last page fits the first. */
export const MAP_PAGES = ['map-1', 'map-2', 'map-3', 'map-4'] as const;
export const BACKDROPS = [
  'login',
  'heroes',
  'shop',
  'library',
  'market',
  'statues',
  'newyear',
  'fair',
  'stable',
  'hill',
  'dusk',
  'tower',
  'arena',
  'pinnacle',
  'summit',
  'workshop',
  'altar',
  'guild',
  'hunt',
  'mine',
  'post',
  'beach',
] as const;

/** On the map, every fifth section has a chest. */
const CHEST_EVERY = 5;

export type Place =
  | (typeof LANDS | typeof MAP_PAGES | typeof BACKDROPS)[number]
  | `${(typeof LANDS | typeof MAP_PAGES)[number] | 'login' | 'hill'}@${LightName}`;

export interface StagePlace {
  /** The chapter's section, counted from 1. */
  stage: number;
  x: number;
  y: number;
  kind: 'stage' | 'chest' | 'boss';
}

/** An edge of a page of the map. */
export type Edge = 'top' | 'bottom';

/** The entry with that number, counted from 1. After the last comes the first again. */
const nth = <T>(ring: readonly T[], number: number) => ring.at((number - 1) % ring.length) ?? ring[0];

/** The land for a stage's `baseMap` or `battleMap`; the hundreds name its light. */
export function landOf(number: number): Place {
  const land = nth(LANDS, number % 100);
  const light = LIGHT_NAMES[Math.floor(number / 100) - 1];
  return light ? `${land}@${light}` : land;
}

/** After its last page the map begins again, at sunset. Neighbours of the chapter `shown` have the same light. */
export function mapPageOf(chapter: number, shown = chapter): Place {
  const page = nth(MAP_PAGES, chapter);
  return shown > MAP_PAGES.length ? `${page}@sunset` : page;
}

const loadData = (place: Place) => assets.loadData<SceneryData>(`data/scenery/${place.split('@')[0]}`);

/** Loads a place with all its pictures. A screen that calls this ahead opens with its scenery in place. */
export async function loadScenery(place: Place, edge?: Edge): Promise<SceneryData> {
  const whole = await loadData(place);
  const data = edge ? edgeOf(whole, edge) : whole;
  const pictures = data.layers.flatMap(({ picture, movers }) => [picture, ...movers.flatMap(contentsOf)]);
  await Promise.all(pictures.map((path) => assets.loadPicture(path)));
  return data;
}

function edgeOf({ layers }: SceneryData, edge: Edge): SceneryData {
  const strip = layers[edge === 'top' ? 0 : layers.length - 1];
  const movers = layers
    .flatMap((layer) => layer.movers)
    .filter(({ y, reach }) => y + reach > strip.top && y - reach < strip.top + MAP_EDGE);
  return { layers: [{ ...strip, movers }] };
}

/** Spreads the sections of a chapter over the road of its page. Seen from the middle of the page, y up. */
export async function loadStagePlaces(chapter: number, sections: number): Promise<StagePlace[]> {
  const { road = [] } = await loadData(mapPageOf(chapter));
  return Array.from({ length: sections }, (_, index) => {
    const way = (index / Math.max(1, sections - 1)) * (road.length - 1);
    const [from, to] = [road[Math.floor(way)], road[Math.ceil(way)]];
    const [x, y] = [0, 1].map((axis) => lerp(from[axis], to[axis], way % 1));
    const stage = index + 1;
    const kind = stage === sections ? 'boss' : stage % CHEST_EVERY === 0 ? 'chest' : 'stage';
    return { stage, x: x - PAGE.width / 2, y: PAGE.height / 2 - y, kind };
  });
}
