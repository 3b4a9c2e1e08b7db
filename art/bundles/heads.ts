/** The heads of the heroes: the home screen waits for them. */
import type { Bundle } from '../pack/bundle';
import { headsOf } from '../screens/common/heads';

export default { pictures: headsOf('heroes') } satisfies Bundle;
