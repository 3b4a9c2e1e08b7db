/** Who may exchange stars, and at what price. */
import type { ConstTable } from '#game/data/tables';

/** The lowest quality at which a hero may exchange stars. */
export const SWAP_QUALITY = 4;
export const SWAP_STONE = 'substitutionStone';

export const swapCost = ({ substitutionNum }: ConstTable, stars: number, otherStars: number) =>
  substitutionNum * Math.abs(stars - otherStars);
