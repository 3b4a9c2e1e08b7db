/** Monsters, bosses and pets. */
import { bosses, monsters, pets } from '../figures/beasts';
import { skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

export default {
  skeletons: {
    ...skeletons('spine/monster', [...monsters, ...bosses]),
    // Only ids 501 to 599 are looked up among the monsters; enemies with any other id among the heroes.
    ...skeletons('spine/hero', [...monsters, ...bosses]),
    ...skeletons('spine/pet', pets),
  },
} satisfies Bundle;
