/** The heroes for screens that show one at full height or more: finer lines, twice the pixels. */
import { heroes } from '../figures/cast';
import { cuts, skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

export default { skeletons: skeletons('spine/hero/large', heroes, cuts.large) } satisfies Bundle;
