/** The cage in which a pet waits for its rescue, and the balloon that announces it. Home loads the balloon alone. */
import type { Bundle } from '../pack/bundle';
import { balloon, cageBack, cageBars, rescueSign } from '../screens/main/encounters';

export default {
  pictures: {
    'images/delivery/balloon': { width: 96, height: 156, draw: balloon, alone: true },
    'images/delivery/cage-back': { width: 200, height: 270, draw: cageBack },
    'images/delivery/cage-bars': { width: 200, height: 270, draw: cageBars },
    'images/delivery/sign': { width: 268, height: 82, draw: rescueSign },
  },
} satisfies Bundle;
