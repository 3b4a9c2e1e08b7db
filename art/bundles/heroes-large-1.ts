/** Half of the heroes, with finer lines and twice the pixels, for screens that show a hero at full height or more. */
import { heroes } from '../figures/cast';
import { cuts, skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

const half = heroes.filter((_, index) => index % 2 === 0);

export default { skeletons: skeletons('spine/hero/large', half, cuts.large) } satisfies Bundle;
