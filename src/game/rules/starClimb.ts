/** How far a hero's spare copies carry it. The list that the player ticks and the server's bill both come from here. */
import type { HeroStarUpRow } from '#game/data/tables';
import type { OwnedHero } from './heroRecord';

export interface StarClimb {
  /** The star reached. */
  star: number;
  /** The copies spent on the way. */
  cards: number;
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
