/** The bag. */
import type { Feature } from '../core/Feature';
import { backpackRecord } from '../player/backpack';

export const handlers: Feature = {
  backpack_show: ({ player }) => ({ backpack: backpackRecord(player) }),
};
