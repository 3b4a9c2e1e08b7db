/** The pets, from the commonest to the rarest. */
import type { PetRow } from '#game/data/tables';

const RANKS = { nugget: 1, bizz: 2, mochi: 3, brew: 3, lumi: 4, puff: 5 };

export const pets: PetRow[] = Object.entries(RANKS).map(([petCartoon, petRank], index) => ({
  uuid: index + 1,
  name: `CH_${index + 1}`,
  petRank,
  petCartoon,
}));
