/** The heads of figures under their ids, cut to the window of a frame. Elite heroes have those of the ordinary ones. */
import { eliteId } from '#config/eliteHeroes';
import { FIGURE_IDS } from '#config/figureIds';
import { heroes } from '../../figures/cast';
import { head, type Recipe, recipeOf } from '../../figures/index';
import { at } from '../../interface/draw';
import { framedFace } from './signs';

const isHero = (figure: string) => heroes.some(({ id }) => id === figure);

export const headPicture = (recipe: Recipe) => ({
  width: 124,
  height: 124,
  draw: () => framedFace(at(50, 50, head(recipe))),
});

export const headsOf = (side: 'heroes' | 'others') =>
  Object.fromEntries(
    Object.entries(FIGURE_IDS)
      .filter(([figure]) => isHero(figure) === (side === 'heroes'))
      .flatMap(([figure, id]) =>
        [id, ...(side === 'heroes' ? [eliteId(id)] : [])].map((head) => [
          `images/commonItem/hero/${head}`,
          headPicture(recipeOf(figure)),
        ]),
      ),
  );
