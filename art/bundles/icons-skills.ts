/** The skills of heroes. */
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: picturesMatching(/^skillIcon\//) } satisfies Bundle;
