/** The toast and the loading mask: small, because they must be there before anything else. */
import { box, fill, solid, stroke } from '../interface/draw';
import { iconAt } from '../interface/icons';
import type { Bundle } from '../pack/bundle';
import { busyRing } from '../screens/common/pieces';

const SLATE = '#4a2c52';

const toast = () =>
  solid(box(3, 3, 94, 80, 32), SLATE, { cut: 0, cutY: 7, width: 6, over: fill(box(16, 10, 68, 4, 2), '#7b5584') });

const wait = () =>
  solid(box(3, 3, 314, 274, 54), SLATE, { cut: 0, cutY: 9, width: 6 }) +
  stroke(box(13, 13, 294, 248, 46), '#6b4676', 3) +
  iconAt('hourglass', 160, 112, 76);

export default {
  pictures: {
    'images/notices/toast': { width: 100, height: 86, draw: toast, slice: [44, 37, 44, 43] },
    'images/notices/wait': { width: 320, height: 280, draw: wait },
    'images/notices/ring': { width: 168, height: 168, draw: busyRing },
  },
} satisfies Bundle;
