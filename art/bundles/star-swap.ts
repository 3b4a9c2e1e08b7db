/** The islands and clouds on which two heroes swap their stars. */
import { at } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { cloudBank, islet } from '../scenery/nature';

export default {
  pictures: {
    'images/starSwap/islet': { width: 350, height: 240, draw: () => at(175, 56, islet({ width: 330, depth: 170 })) },
    'images/starSwap/clouds': { width: 750, height: 200, density: 1, draw: () => cloudBank(100, '#ffffff', 3) },
  },
} satisfies Bundle;
