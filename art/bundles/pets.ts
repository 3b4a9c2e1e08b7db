/** The pets, sharp enough for their own page. */
import { allPets } from '../figures/petKin';
import { cuts, skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

export default { skeletons: skeletons('spine/pet', allPets, cuts.large) } satisfies Bundle;
