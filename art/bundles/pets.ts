/** The pets as skeletons, sharp enough for the screens that show one large. */
import { allPets } from '../figures/petKin';
import { cuts, skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

export default { skeletons: skeletons('spine/pet', allPets, cuts.large) } satisfies Bundle;
