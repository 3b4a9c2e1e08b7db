/** The parts of the kit that the first screen needs. */
import type { Bundle } from '../pack/bundle';
import { loginPictures } from './kit';

export default { pictures: loginPictures } satisfies Bundle;
