/** The other half of the large heroes, see `heroes-large-1`. */
import { heroes } from '../figures/cast';
import { cuts, skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

const half = heroes.filter((_, index) => index % 2 === 1);

export default { skeletons: skeletons('spine/hero/large', half, cuts.large) } satisfies Bundle;
