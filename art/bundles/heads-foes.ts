/** The heads of all who are not heroes. */
import type { Bundle } from '../pack/bundle';
import { headsOf } from '../screens/common/heads';

export default { pictures: headsOf('others') } satisfies Bundle;
