/** Stamina for watching a video. */

import { VIDEO_ENERGY } from '#config/energy';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { grant } from '../player/goods';
import { videosLeft, watchVideo } from '../player/videos';

const PLACE = { name: 'energy' };

export const keeper: Keeper = {
  records: (player, now) => ({ videoRemainCnt: videosLeft(player, PLACE, now) }),
  atLogin: () => ({ videoEnergy: VIDEO_ENERGY }),
};

export const handlers: Feature = {
  energy_add({ player, form, now }) {
    if (!form.flag('useVideo') && !form.flag('share')) refuse('Stamina is given for a video or a share.');
    watchVideo(player, PLACE, now);
    grant(player, { energy: VIDEO_ENERGY });
    return { remainCnt: videosLeft(player, PLACE, now) };
  },
};
