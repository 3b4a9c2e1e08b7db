/** The heroes as they fight. */
import { heroes } from '../figures/cast';
import { skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';

export default { skeletons: skeletons('spine/hero', heroes) } satisfies Bundle;
