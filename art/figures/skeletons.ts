/** Figures as entries of a bundle. */
import type { Bundle } from '../pack/bundle';
import { FINE_PEN, rig } from './rig';
import { exportSkeleton } from './spine';
import type { Recipe } from './types';

/** Two versions of a skeleton, with the same size, bones and animations. `sharpness` is in pixels per drawing unit. */
export const cuts = {
  battle: { pen: 1, sharpness: 1 },
  large: { pen: FINE_PEN, sharpness: 2 },
};

export const skeletons = (folder: string, recipes: Recipe[], cut = cuts.battle): Bundle['skeletons'] =>
  Object.fromEntries(
    recipes.map((recipe) => [
      `${folder}/${recipe.id}`,
      () => exportSkeleton(recipe.id, rig(recipe, cut.pen), cut.sharpness),
    ]),
  );

/** One skeleton for figures that differ only in their drawings. Until a skin is chosen, it looks like the first. */
export function skinnedSkeleton(folder: string, id: string, skins: [name: string, Recipe][]): Bundle['skeletons'] {
  const [[, first]] = skins;
  const { pen, sharpness } = cuts.battle;
  const rigs = () => Object.fromEntries(skins.map(([name, recipe]) => [name, rig(recipe, pen)]));
  return { [`${folder}/${id}`]: () => exportSkeleton(id, rig(first, pen), sharpness, rigs()) };
}
