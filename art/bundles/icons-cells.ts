/** Frames, badges and stars of goods cells and hero cells, and the filters over lists of heroes. */
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: picturesMatching(
    /^commonItem\/(hero\/|item\/barrier_rwd|artifact\/artifactBg)/,
    /^occupation\//,
    /^hero\/(equip_add|hero_camp_)/,
  ),
} satisfies Bundle;
