/** Puts a player somewhere in the campaign, for the `setUp` of a login. */
import { HARD_CHAPTERS, NIGHTMARE_CHAPTERS, SECTIONS_PER_CHAPTER } from '#config/chapters';
import { configFile } from '#config/index';
import type { Track } from '#game/data/tables';
import type { CampaignState } from '#game/rules/campaign';
import { heroRow } from '#game/rules/heroRecord';
import { clearUpTo, moveToStage } from '#server/player/campaign';
import type { Player } from '#server/player/Player';

/** Puts the player at the first stage of a normal section; `state` changes the record further. */
export const atSection =
  (map: number, section: number, state: Partial<CampaignState> = {}) =>
  (player: Player) => {
    const stage = configFile.barrierConfig.find((row) => row.map === map && row.largeLevel === section);
    if (!stage) throw new Error(`There is no section ${map}-${section}.`);
    moveToStage(player, stage);
    Object.assign(player.barrier, state);
  };

/** Puts the player at a section of the hard or the nightmare track. */
export const atTeamStage = (track: Track, map: number, section: number) => (player: Player) => {
  Object.assign(player.barrier, { nightMap: 0, nightLevel: 0, nightFull: 0, hardProgress: {} });
  clearUpTo(player, { track, map, largeLevel: section - 1 });
};

/** Three teams in the order of the team editor's list, so that the first team is its first row. */
export function threeTeams({ heroes }: Player) {
  const ids = heroes
    .map(({ uuid, star }) => ({ ...heroRow(configFile, uuid), star }))
    .sort((a, b) => b.quality - a.quality || b.star - a.star || a.heroType - b.heroType || a.uuid - b.uuid)
    .map(({ uuid }) => uuid);
  return { 1: ids.slice(0, 5), 2: ids.slice(5, 10), 3: ids.slice(10, 15) };
}

/** The `state` of a player who has cleared all three tracks. */
export const THE_END = {
  full: 1,
  hardMap: HARD_CHAPTERS.length,
  hardLevel: SECTIONS_PER_CHAPTER,
  hardFull: 1,
  nightMap: NIGHTMARE_CHAPTERS.length,
  nightLevel: SECTIONS_PER_CHAPTER,
  nightFull: 1,
};
