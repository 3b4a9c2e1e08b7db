/** The heroes that every player has at a place on the road, as goods keys. Cards are handed out only for these. */
import { FIGURE_IDS } from './figureIds';
import { heroRows } from './heroes';
import { PLACES } from './places';
import { START } from './start';

/** In choosing favourites, a step of quality counts as much as having joined so many heroes later. */
const QUALITY_WEIGHT = 3;

const qualityOf = (uuid: number) => heroRows.find((row) => row.uuid === uuid)?.quality ?? 0;

/** The good and the recent ones first: those are the heroes that a player fields. */
export function favouritesBefore(distance: number, count: number): string[] {
  const joined = PLACES.filter((place) => place.distance < distance && place.endsSection).flatMap(
    ({ chapter, largeLevel }) => chapter.joins[largeLevel] ?? [],
  );
  return [...START.heroes, ...joined.map((figure) => FIGURE_IDS[figure])]
    .map((uuid, order) => ({ uuid, favour: order + QUALITY_WEIGHT * qualityOf(uuid) }))
    .sort((a, b) => b.favour - a.favour)
    .slice(0, count)
    .map(({ uuid }) => `hero_${uuid}`);
}
