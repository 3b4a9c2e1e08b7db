/** Monsters and bosses. */
import { bosses, monsters } from '../figures/beasts';
import { skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

export default { skeletons: skeletons('spine/monster', [...monsters, ...bosses]) } satisfies Bundle;
