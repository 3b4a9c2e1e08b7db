/** The five qualities, and the stars that a hero climbs. */
import type { HeroInitialStarRow, HeroStarUpRow } from '#game/data/tables';
import { toDecimals, upTo } from './numbers';

/** `strength` multiplies attack and life. */
export const QUALITIES = {
  1: { strength: 1, initialStar: 1 },
  2: { strength: 1.08, initialStar: 1 },
  3: { strength: 1.17, initialStar: 1 },
  4: { strength: 1.22, initialStar: 2 },
  5: { strength: 1.28, initialStar: 3 },
};
export type Quality = keyof typeof QUALITIES;

const LAST_STAR = 20;
const GROWTH_PER_STAR = 0.12;
/** After how many stars the next costs one card more, by quality. Otherwise common heroes would outgrow rare ones. */
const STARS_PER_CARD = [1, 1.5, 3, 8, 10];
const STATUE_EXP_PER_STAR = 10;

export const heroInitialStars: HeroInitialStarRow[] = Object.entries(QUALITIES).map(([quality, { initialStar }]) => ({
  id: Number(quality),
  star: initialStar,
}));

export const heroStarUp: HeroStarUpRow[] = heroInitialStars.flatMap(({ id: quality }) =>
  upTo(LAST_STAR).map((level) => ({
    quality,
    level,
    costCard: level > 1 ? Math.ceil(level / STARS_PER_CARD[quality - 1]) : 0,
    taskExp: STATUE_EXP_PER_STAR * (level - 1),
    heroGrow: toDecimals(1 + GROWTH_PER_STAR * (level - 1), 2),
  })),
);
