/** Health bars, shadows and the tag of a skill's number. */
import { footing } from '../interface/panels';
import type { Bundle } from '../pack/bundle';
import { barFrame, segment, shieldFill, sideFrame, skillTag } from '../screens/battle/pieces';
import { color } from '../style';

export default {
  pictures: {
    'images/battle/shadow': { width: 96, height: 24, draw: () => footing(48, 12, 46) },
    'images/battle/health-frame-mine': sideFrame(color.blue),
    'images/battle/health-frame-other': sideFrame(color.red),
    'images/battle/health': segment(color.green),
    'images/battle/health-low': segment(color.red),
    'images/battle/shield-frame': barFrame(12, 3.5, '#47658c'),
    'images/battle/shield': shieldFill,
    'images/battle/skill-tag': skillTag,
  },
} satisfies Bundle;
