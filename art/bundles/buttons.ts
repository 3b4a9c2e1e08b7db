/** Buttons and tabs that screens swap by path. */
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: picturesMatching(
    /^commonBtn\//,
    /^mainScene\/barrier_btn/,
    /^hero\/hero_1[23]$/,
    /arena_toggle_/,
    /^common\/common_gray$/,
  ),
} satisfies Bundle;
