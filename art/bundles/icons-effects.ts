/** Good and bad effects at the size of an icon, for texts that explain them. */
import { iconsOf } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: iconsOf('buffs', 'debuffs') } satisfies Bundle;
