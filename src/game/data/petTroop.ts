/** Rebuilds the pet troops of the store from the pet ids that the server names. */
import { Data } from './Data';
import { emptyPetTroop } from './playerState';
import type { PetTroop } from './records';

/** A pet code, which tells copies of a pet apart, is the pet's id plus this factor times its place on the board. */
export const PET_PLACE_FACTOR = 1000;

export const petIdOf = (code: number) => code % PET_PLACE_FACTOR;

export function initPetTroop(): void {
  const { pet } = Data.MainTroopOnItsWay ?? Data.HeroData;
  if (!pet) Data.PetTeamTroop = emptyPetTroop();
  else Data.PetTeamTroop[1] = codesOf(pet)[0] ?? Data.PetTeamTroop[1];
}

/** Gives each team a copy of its pet that no other team has; nothing when no team is named. */
export function initPetTroop2(petByTeam: Record<string, number>): PetTroop | undefined {
  const troop = emptyPetTroop();
  Data.PetTeamTroop2 = troop;
  const teams = Object.entries(petByTeam);
  for (const [team, pet] of teams) {
    const free = pet > 0 && codesOf(pet).find((code) => !Object.values(troop).includes(code));
    if (free) troop[Number(team)] = free;
  }
  return teams.length > 0 ? troop : undefined;
}

/** The codes of these pets. A pet that is named twice gives two of its copies, if the board has them. */
export function petCodesOf(pets: number[]): number[] {
  return [...new Set(pets)].flatMap((pet) => codesOf(pet).slice(0, pets.filter((one) => one === pet).length));
}

/** One code for each copy of the pet on the board. */
export function codesOf(pet: number): number[] {
  return (Data.PetData.pets ?? []).flatMap((id, place) => (id === pet ? [id + PET_PLACE_FACTOR * place] : []));
}
