/** A stage's boss in a small window. */
import type { Skeleton } from '#engine';
import { showHero } from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';

/** Taller figures, such as great monsters, are shrunk to this height. */
const TALLEST = 172;

export function showBoss(figure: Skeleton, heroId: number) {
  const stand = figure.node.parent;
  showHero(figure, heroId);
  if (stand) stand.scale = Math.min(1, TALLEST / (getHeroInfoById(heroId)?.heroHeight || TALLEST));
}
