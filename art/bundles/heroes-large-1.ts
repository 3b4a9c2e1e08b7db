/** Every second hero for screens that show one at full height or more: finer lines, twice the pixels. */
import { heroes } from '../figures/cast';
import { cuts, skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

const half = heroes.filter((_, index) => index % 2 === 0);

export default { skeletons: skeletons('spine/hero/large', half, cuts.large) } satisfies Bundle;
