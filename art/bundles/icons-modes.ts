/** The emblems of the modes that lie behind the home screen, and the tabs in their three states. */
import { iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: { ...iconsOf('modes'), ...picturesMatching(/^common\/common_[a-z]+\d$/) },
} satisfies Bundle;
