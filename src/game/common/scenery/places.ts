/** Which place the numbers of the configuration stand for, and loading a place. */
import { assets } from '#engine';
import { LIGHT_NAMES, type LightName } from './light';
import { contentsOf } from './pose';
import { MAP_EDGE, PAGE, type SceneryData, type StagePlace } from './sceneryData';

export type { StagePlace };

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

export type Place =
  | (typeof LANDS | typeof MAP_PAGES | typeof BACKDROPS)[number]
  | `${(typeof LANDS | typeof MAP_PAGES)[number] | 'login' | 'hill'}@${LightName}`;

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

/** Where the sections of a chapter lie, seen from the middle of its page, y up. */
export async function loadStagePlaces(chapter: number): Promise<StagePlace[]> {
  const { stages = [] } = await loadData(mapPageOf(chapter));
  return stages.map((stage) => ({ ...stage, x: stage.x - PAGE.width / 2, y: PAGE.height / 2 - stage.y }));
}
