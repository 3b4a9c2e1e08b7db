/** The medals of rankings, and two faces. */
import { iconsNamed, iconsOf } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: { ...iconsOf('ranks'), ...iconsNamed(['faceAsleep', 'faceAngry']) },
} satisfies Bundle;
