/**
 * How many stars a hero can gain with its spare copies, and how many of these that costs. The client shows it, and the
 * server charges by it.
 */
import type { HeroStarUpRow } from '#game/data/tables';
import type { OwnedHero } from './heroRecord';

export interface StarClimb {
  /** The star reached. */
  star: number;
  /** The copies spent on the way. */
  cards: number;
  /** The points for the statue that the new stars bring. */
  taskExp: number;
}

export function starClimb(rows: readonly HeroStarUpRow[], quality: number, hero: OwnedHero): StarClimb {
  const climb = { star: hero.star, cards: 0, taskExp: 0 };
  for (;;) {
    const next = rows.find((row) => row.quality === quality && row.level === climb.star + 1);
    if (!next || climb.cards + next.costCard > hero.card) return climb;
    climb.star++;
    climb.cards += next.costCard;
    climb.taskExp += next.taskExp;
  }
}
