/** Which place the numbers of the configuration stand for, and loading a place. */
import { assets } from '#engine';
import { contentsOf } from './pose';
import { PAGE, type SceneryData, type StagePlace } from './sceneryData';

export type { StagePlace };

export const LANDS = ['meadow', 'forest', 'desert', 'snow', 'swamp', 'volcano', 'castle', 'islands'] as const;
/** Each joins the next at its upper edge, and the last the first. */
export const MAP_PAGES = ['map-1', 'map-2', 'map-3', 'map-4'] as const;
export const BACKDROPS = ['login', 'heroes'] as const;

export type Place = (typeof LANDS | typeof MAP_PAGES | typeof BACKDROPS)[number];

/** Counted from 1, and round again at either end. */
const nth = <T>(ring: readonly T[], number: number) => ring.at((number - 1) % ring.length) ?? ring[0];

/** The land for a stage's `baseMap` or `battleMap`. */
export const landOf = (number: number) => nth(LANDS, number);

export const mapPageOf = (chapter: number) => nth(MAP_PAGES, chapter);

const loadData = (place: Place) => assets.loadData<SceneryData>(`data/scenery/${place}`);

/** With all its pictures. A screen that calls this ahead opens with its scenery in place. */
export async function loadScenery(place: Place): Promise<SceneryData> {
  const data = await loadData(place);
  const pictures = data.layers.flatMap(({ picture, movers }) => [picture, ...movers.flatMap(contentsOf)]);
  await Promise.all(pictures.map((path) => assets.loadPicture(path)));
  return data;
}

/** Where the sections of a chapter lie, seen from the middle of its page, y up. */
export async function loadStagePlaces(chapter: number): Promise<StagePlace[]> {
  const { stages = [] } = await loadData(mapPageOf(chapter));
  return stages.map((stage) => ({ ...stage, x: stage.x - PAGE.width / 2, y: PAGE.height / 2 - stage.y }));
}
