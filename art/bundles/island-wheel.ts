/** The wheel that picks the bomb to be enhanced. */
import type { Bundle } from '../pack/bundle';
import { centredPicture } from '../screens/common/centredPicture';
import { wheel } from '../screens/newYear/board';

export default {
  pictures: { 'images/newYear/images/boss/wheel': centredPicture(540, 540, wheel) },
} satisfies Bundle;
