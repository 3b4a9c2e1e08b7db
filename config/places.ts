/** Every stage of the campaign as a place on one long road through all three tracks. */
import { Track } from '#game/data/tables';
import {
  CHAPTERS,
  type Chapter,
  HARD_CHAPTERS,
  MILESTONE_EVERY,
  NIGHTMARE_CHAPTERS,
  SECTIONS_PER_CHAPTER,
} from './chapters';
import { upTo } from './numbers';

/** How many stages a section has on the hard and the nightmare track, where each stage needs a team of its own. */
const STAGES = { plain: 1, milestone: 2, boss: 3 };

export type SectionKind = keyof typeof STAGES;

/** The chapters in the order in which they are played. */
export const ROAD = [
  ...CHAPTERS.map((chapter, index) => ({ track: Track.Normal, map: index + 1, chapter })),
  ...HARD_CHAPTERS.map((chapter, index) => ({ track: Track.Hard, map: index + 1, chapter })),
  ...NIGHTMARE_CHAPTERS.map((chapter, index) => ({ track: Track.Nightmare, map: index + 1, chapter })),
];

export interface Place {
  track: Track;
  map: number;
  largeLevel: number;
  smallLevel: number;
  chapter: Chapter;
  /** Only the last stage of a section is its milestone or boss fight. */
  kind: SectionKind;
  endsSection: boolean;
  /** Sections from the start of the road, this one included. */
  distance: number;
  /** The enemies' level, not yet rounded. */
  level: number;
}

export const PLACES: Place[] = ROAD.flatMap(({ track, map, chapter }, index) => {
  const firstLevel = ROAD[index - 1]?.chapter.lastLevel ?? 0;
  return upTo(SECTIONS_PER_CHAPTER).flatMap((largeLevel) => {
    const kind = kindOf(largeLevel);
    const stages = track === Track.Normal ? 1 : STAGES[kind];
    return upTo(stages).map((smallLevel) => ({
      track,
      map,
      largeLevel,
      smallLevel,
      chapter,
      kind: smallLevel === stages ? kind : 'plain',
      endsSection: smallLevel === stages,
      distance: index * SECTIONS_PER_CHAPTER + largeLevel,
      level:
        firstLevel + ((chapter.lastLevel - firstLevel) * (largeLevel - 1 + smallLevel / stages)) / SECTIONS_PER_CHAPTER,
    }));
  });
});

function kindOf(section: number): SectionKind {
  if (section === SECTIONS_PER_CHAPTER) return 'boss';
  return section % MILESTONE_EVERY === 0 ? 'milestone' : 'plain';
}
