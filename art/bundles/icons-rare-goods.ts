/** Artifacts, gift boxes and the goods of workshop and festivals. */
import { iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: {
    ...iconsOf('materials', 'festive', 'relics'),
    ...picturesMatching(
      /^commonItem\/item\/common_(material|christmas_|year_|prop)/,
      /^commonItem\/artifact\/artifact_/,
    ),
  },
} satisfies Bundle;
