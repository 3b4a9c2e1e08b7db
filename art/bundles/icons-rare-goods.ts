/** Artifacts, gift boxes and the goods of workshop and festivals. */
import { iconsNamed, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: {
    ...iconsNamed(['blueprint', 'wishStone', 'deerGrass', 'dice', 'clover', 'umbrella']),
    ...picturesMatching(
      /^commonItem\/item\/common_(material|christmas_|year_|prop)/,
      /^commonItem\/artifact\/artifact_/,
    ),
  },
} satisfies Bundle;
