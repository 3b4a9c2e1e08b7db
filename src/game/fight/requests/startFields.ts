/** The fields that the requests ahead of a fight have in common. */
import { getHeroDataById } from '#game/data/lookups/heroes';
import { petIdOf } from '#game/data/petTroop';
import type { PetTroop, Troop } from '#game/data/records';
import type { Teams } from '../troop/Teams';

/** The field `attr`: the sum of each hero's attributes. */
export function attributeSums(...troops: Troop[]) {
  const sumOf = (uuid: number) => getHeroDataById(uuid)?.attrs.reduce((sum, { num }) => sum + num, 0);
  const heroIds = troops.flat().filter(Boolean);
  return JSON.stringify(Object.fromEntries(heroIds.map((uuid) => [uuid, sumOf(uuid)])));
}

/** The field `pt`: the pet of each team. */
export const petIds = (pets: PetTroop) =>
  JSON.stringify(Object.fromEntries(Object.entries(pets).map(([team, code]) => [team, petIdOf(code)])));

/** The field `troop` where it is a map by the team's number. */
export const troopsByNumber = (troops: Troop[]) =>
  JSON.stringify(Object.fromEntries(troops.map((troop, index) => [index + 1, troop])));

/** `troop` as one list of all slots, and `pt`. */
export const troopFields = ({ troops, pets }: Teams) => `troop=[${troops.flat()}]&pt=${petIds(pets)}` as const;
