/** Where a campaign record says that the player stands. */
import type { BarrierRecord } from '#game/data/records';
import { Track } from '#game/data/tables';

/** The record as it is saved: `progress` and `enable` are worked out for each answer. */
export type CampaignState = Omit<BarrierRecord, 'progress' | 'enable'>;

export interface CampaignPosition {
  track: Track;
  map: number;
  section: number;
  /** Only the normal track counts the stages of a section; on the others it is 1. */
  stage: number;
  /** The whole track is cleared. */
  isFull: boolean;
  /** The current section is won, and none follows it in this chapter. */
  isClosed: boolean;
}

/** The position on the running track, which is the hardest one that has been entered. */
export function campaignPosition(state: CampaignState): CampaignPosition {
  const on = (track: Track, map: number, section: number, stage: number, full: number) => {
    const isFull = full === 1;
    return { track, map, section, stage, isFull, isClosed: isFull || state.next === 1 };
  };
  if (state.nightMap > 0) return on(Track.Nightmare, state.nightMap, state.nightLevel, 1, state.nightFull);
  if (state.hardMap > 0) return on(Track.Hard, state.hardMap, state.hardLevel, 1, state.hardFull);
  return on(Track.Normal, state.map, state.largeLevel, state.smallLevel, state.full);
}
