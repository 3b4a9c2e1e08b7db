/** How far a player is with the chapters of goals. */
import type { CampaignState } from './campaign';

export type Section = readonly [map: number, largeLevel: number];

/** Above 0 if `a` comes later. */
export const compareSections = (a: Section, b: Section) => a[0] - b[0] || a[1] - b[1];

/** `hard` names the track: 0 normal, 1 hard, 2 nightmare. */
export function isSectionCleared(state: CampaignState, hard: number, section: Section) {
  const tracks = [
    [state.map, state.largeLevel, state.full],
    [state.hardMap, state.hardLevel, state.hardFull],
    [state.nightMap, state.nightLevel, state.nightFull],
  ];
  const [map, largeLevel, full] = tracks[hard] ?? tracks[0];
  const ahead = compareSections(section, [map, largeLevel]);
  return ahead < 0 || (ahead === 0 && (state.next === 1 || full === 1));
}
