/** What heroes wear. */
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: picturesMatching(/^equipIcon\//) } satisfies Bundle;
