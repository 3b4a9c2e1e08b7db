/** The marks above fighters. */
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: picturesMatching(/^buff\//) } satisfies Bundle;
