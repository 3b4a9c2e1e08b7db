/** Monsters, bosses and pets. */
import { bosses, monsters, pets } from '../figures/beasts';
import { skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

export default {
  skeletons: {
    ...skeletons('spine/monster', [...monsters, ...bosses]),
    ...skeletons('spine/pet', pets),
  },
} satisfies Bundle;
