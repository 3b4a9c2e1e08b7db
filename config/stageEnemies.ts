/** Who stands in a stage, and how strong. The curves run over a place's `distance`: 15 is the first boss. */
import { FIGURE_IDS, type Figure } from './figureIds';
import { along, type Curve, toPlaces } from './numbers';
import type { Place, SectionKind } from './places';

const HEADCOUNT: Curve = { 1: 2, 3: 3, 6: 4, 9: 5 };
const STARS: Curve = { 1: 1, 15: 1, 120: 6, 180: 8 };
/** The factor on attack and life: the main knob of difficulty. */
const STRENGTH: Curve = {
  1: 0.75,
  3: 0.8,
  5: 1.15,
  8: 1.25,
  9: 1.05,
  14: 1.12,
  15: 1.1,
  17: 1.35,
  25: 1.35,
  30: 1.2,
  180: 1.15,
};
const STRENGTH_BY_KIND: Record<SectionKind, number> = { plain: 1, milestone: 1.08, boss: 1.1 };
/** A boss comes with so many followers. */
const BOSS_FOLLOWERS = 3;
/** These slots hold ranged units. */
const BACK_SLOTS = [2, 4];
const SLOTS = 5;

export function stageEnemies(place: Place) {
  const figures = lineUp(place);
  const bySlot = (value: (figure: Figure) => number) =>
    Array.from({ length: SLOTS }, (_, slot) => (figures[slot] ? value(figures[slot]) : 0));
  return {
    heroId: bySlot((figure) => FIGURE_IDS[figure]),
    heroStar: bySlot(() => Math.round(along(STARS, place.distance))),
    teamGrade: Math.max(1, Math.round(place.level)),
    strength: toPlaces(along(STRENGTH, place.distance) * STRENGTH_BY_KIND[place.kind], 2),
  };
}

/** Each stage turns the chapter's lists one step further, so that no two neighbours look alike. */
function lineUp({ chapter, kind, distance, smallLevel }: Place): Figure[] {
  const count = kind === 'boss' ? BOSS_FOLLOWERS + 1 : Math.floor(along(HEADCOUNT, distance));
  let front = distance + smallLevel - 2;
  let back = front;
  return Array.from({ length: count }, (_, slot) => {
    if (kind === 'boss' && slot === 0) return chapter.boss;
    return BACK_SLOTS.includes(slot)
      ? chapter.back[back++ % chapter.back.length]
      : chapter.front[front++ % chapter.front.length];
  });
}
