/** The cast of the game: recipes, full figures and heads. */
import { bosses, monsters, pets } from './beasts';
import { heroes } from './cast';
import { move } from './pen';
import { draw, poses } from './pose';
import { FINE_PEN, rig } from './rig';
import type { Recipe } from './types';

export type { Recipe };
export { heroes };
export type PoseName = keyof typeof poses;

export const cast = [...heroes, ...monsters, ...bosses, ...pets];

export function recipeOf(id: string): Recipe {
  const recipe = cast.find((one) => one.id === id);
  if (!recipe) throw new Error(`Nobody in the cast is called ${id}`);
  return recipe;
}

/**
 * A standing figure, feet at 0,0, a hero about 300 units tall.
 * `large` draws finer lines, for figures shown at full height or more.
 */
export function portrait(recipe: Recipe, { pose = 'idle', large = false }: { pose?: PoseName; large?: boolean } = {}) {
  const built = rig(recipe, large ? FINE_PEN : 1);
  const content = draw(built, poses[pose]);
  return built.size === 1 ? content : move(0, 0, content, 0, built.size);
}

/** The parts of a figure that its icon leaves out. */
const held = ['weapon_01', 'string', 'arrow', 'crusader_shield01', 'leg_b', 'leg_f'];

/** Head and shoulders for icons: centred at 0,0, meant to be cut off at 100 × 100. */
export function head(recipe: Recipe) {
  const built = rig(recipe);
  const [x, y] = built.face;
  const content = draw(built, poses.idle, recipe.type === 'biped' ? held : []);
  return `<g transform="scale(${recipe.zoom ?? 0.53}) translate(${-x} ${-y})">${content}</g>`;
}
