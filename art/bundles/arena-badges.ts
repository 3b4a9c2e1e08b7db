/** The arena's ten badges, and a large one of each for the dialog of a promotion. */
import { at, thin } from '../interface/draw';
import { arenaBadge } from '../interface/icons/ranks';
import type { Bundle, Picture } from '../pack/bundle';

const BADGES = 10;
/** A badge that is drawn larger than this has lines no thicker than at this size. */
const BOLDEST = 130;

const badge = (number: number, size: number): Picture => ({
  width: size,
  height: size,
  draw: () => at(0, 0, thin(arenaBadge(number), BOLDEST / size), size / 100),
});

const pictures: Record<string, Picture> = {};
for (let number = 1; number <= BADGES; number++) {
  pictures[`images/arena/badge/badge_icon_${number}`] = { ...badge(number, 160), density: 1.8 };
  pictures[`images/arena/badge/badge_large_${number}`] = { ...badge(number, 420), alone: true };
}

export default { pictures } satisfies Bundle;
