/** The wheel that picks the bomb to be enhanced. */
import type { Bundle } from '../pack/bundle';
import { around } from '../screens/common/around';
import { wheel } from '../screens/newYear/board';

export default {
  pictures: { 'images/newYear/images/boss/wheel': around(540, 540, wheel) },
} satisfies Bundle;
