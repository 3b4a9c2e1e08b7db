/** The emblems of the modes that lie behind the home screen. */
import { iconsOf } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: iconsOf('modes'),
} satisfies Bundle;
