/** One piece of equipment for each class and place, the workshop's tools and its scrap, as named icons. */
import { outfit } from './outfits';
import { scrap, tool } from './wares';

const roles = ['Crusader', 'Priest', 'Ranger', 'Mage'];
const slots = ['weapon', 'hat', 'suit', 'shoes'];
export const wear = {
  ...Object.fromEntries(
    roles.flatMap((role, r) => slots.map((slot, s) => [slot + role, () => outfit(r, [6, 4, 3, 5][r], s)])),
  ),
  ...Object.fromEntries(['forgeHammer', 'tongs', 'bellows', 'furnace'].map((name, i) => [name, () => tool(i + 1, 3)])),
  ...scrap,
};
