/** Icons of the workshop and of pets. */
import { iconsOf } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: iconsOf('wear', 'forged', 'petSkills', 'shrine') } satisfies Bundle;
