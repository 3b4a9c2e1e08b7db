/** The stage tables of the three tracks, and the campaign's tasks. */
import { type BarrierTaskRow, type SectionRewardRow, type StageRow, Track } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { MILESTONE_EVERY, SECTIONS_PER_CHAPTER } from './chapters';
import { PLACES } from './places';
import { stageEnemies } from './stageEnemies';
import { stageRewards } from './stageRewards';

/** A stage turns away a team that is more than this many levels below its enemies. */
const WIDEST_LEVEL_GAP = 20;
const TASK_DIAMONDS = 20;

/** The time of day in a section, as the hundreds digit of a land's number. It gets later after each milestone. */
const lightOf = (section: number) =>
  section === SECTIONS_PER_CHAPTER ? 3 : Math.floor((section - 1) / MILESTONE_EVERY);

const placesOf = (track: Track) => PLACES.filter((place) => place.track === track);

function stagesOf(track: Track): StageRow[] {
  return placesOf(track).map((place, index) => {
    const { map, largeLevel, smallLevel, chapter } = place;
    const land = chapter.land + 100 * lightOf(largeLevel);
    const enemies = stageEnemies(place);
    return {
      id: index + 1,
      map,
      largeLevel,
      smallLevel,
      mapName: `MAP_${map}`,
      battleMap: land,
      baseMap: land,
      ...enemies,
      teamLevel: Math.max(1, enemies.teamGrade - WIDEST_LEVEL_GAP),
      ...rewardColumns(stageRewards(place)),
    };
  });
}

function sectionRewardsOf(track: Track): SectionRewardRow[] {
  return placesOf(track)
    .filter((place) => place.endsSection)
    .map((place) => ({ map: place.map, largeLevel: place.largeLevel, ...rewardColumns(stageRewards(place)) }));
}

export const barrierConfig = stagesOf(Track.Normal);
export const hardBarriers = stagesOf(Track.Hard);
export const nightBarriers = stagesOf(Track.Nightmare);
export const hardBarrierRewards = sectionRewardsOf(Track.Hard);
export const nightBarrierRewards = sectionRewardsOf(Track.Nightmare);

/** One task for each milestone and boss: clear the section `conditionNum`. */
export const barrierTaskConfig: BarrierTaskRow[] = placesOf(Track.Normal)
  .filter((place) => place.kind !== 'plain')
  .map(({ map, largeLevel }, index) => ({
    id: index + 1,
    des: 'BARRIER_TASK_1',
    taskCond: 1,
    conditionNum: [map, largeLevel],
    icon: 'diamond',
    displayNum: TASK_DIAMONDS,
    openVideo: 0,
    jump: 1,
  }));
