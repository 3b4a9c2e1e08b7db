/** The bosses who stand in no stage, and their heads. */
import { dustbones } from '../figures/eventBosses';
import { skeletons } from '../figures/skeletons';
import type { Bundle } from '../pack/bundle';
import { headPicture } from '../screens/common/heads';

export default {
  skeletons: skeletons('spine/hero', [dustbones]),
  pictures: { 'images/commonItem/hero/6011': headPicture(dustbones) },
} satisfies Bundle;
