/** The menu's tabs, the doors of the home screen and the emblems that many screens use. */
import { iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: { ...iconsOf('places', 'gear', 'doors'), ...picturesMatching(/^mainScene\//) },
} satisfies Bundle;
