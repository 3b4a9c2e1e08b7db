/** The three teams that attack or defend. */
import { Data } from '#game/data/Data';
import { initPetTroop2 } from '#game/data/petTroop';
import type { Troop, TroopsByNumber } from '#game/data/records';
import { hasHeroes, ownTroop, Teams } from '#game/fight/troop/Teams';

export const TEAMS = [0, 1, 2];

export const troopsOf = (byNumber?: TroopsByNumber) => TEAMS.map((team) => ownTroop(byNumber?.[team + 1]));

/** A pet can stand in several teams, if the board has a copy for each. */
export function teamsOf(troops: Troop[], petIds: Record<string, number>) {
  initPetTroop2(petIds);
  return new Teams(troops, Data.PetTeamTroop2);
}

/** A copy of what is saved, to be edited. */
export const defenceTeams = () => teamsOf(structuredClone(Data.PvpDefenseTeamTroop), Data.PvpDefensePetTroop);

/** Tells the player if a team is empty. */
export const areManned = (troops: Troop[]) => troops.every((troop) => hasHeroes(troop, 'KF_JDC_11'));
