/** The skills of heroes. */
import { iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: { ...iconsOf('skills'), ...picturesMatching(/^skillIcon\//) } } satisfies Bundle;
