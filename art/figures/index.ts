/** The cast of the game: recipes, full figures and heads. */
import { bosses, monsters, pets } from './beasts';
import { heroes } from './cast';
import { move } from './pen';
import { draw, poses } from './pose';
import { FINE_PEN, rig } from './rig';

export { heroes, monsters, bosses, pets };

/**
 * A standing figure, feet at 0,0, a hero about 300 units tall. Pose: idle, walk, attack, skill, victory, hurt, dead.
 * `large` draws finer lines, for figures shown at full height or more.
 */
export function portrait(recipe, { pose = 'idle', large = false } = {}) {
  const built = rig(recipe, large ? FINE_PEN : 1);
  const content = draw(built, ...(poses[pose] ?? poses.idle));
  return built.size === 1 ? content : move(0, 0, content, 0, built.size);
}

/** What an icon leaves out. */
const held = new Set(['weapon_01', 'string', 'arrow', 'crusader_shield01', 'leg_b', 'leg_f']);

/** Head and shoulders for icons: centred at 0,0, meant to be cut off at 100 × 100. */
export function head(recipe) {
  const built = rig(recipe);
  const [x, y] = built.face;
  const biped = recipe.type === 'biped';
  return `<g transform="scale(${recipe.zoom ?? 0.53}) translate(${-x} ${-y})">${draw(built, 'idle', 0, (part) => !biped || !held.has(part))}</g>`;
}
