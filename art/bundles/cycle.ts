/** The boxes of the weekly merchant. */
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: picturesMatching(/^gift\/cycle\/images\/cycle_box_[1-8]$/) } satisfies Bundle;
