/** The golems' flags and banner. */
import { at } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { flag, iceBand } from '../screens/festival/pieces';
import { color } from '../style';

export default {
  pictures: {
    'images/festival/flag': { width: 140, height: 180, density: 1, draw: () => at(14, 168, flag(color.white)) },
    'images/festival/iceBand': { width: 750, height: 220, density: 1.25, draw: () => at(0, 6, iceBand()) },
  },
} satisfies Bundle;
