/** The three teams that attack or defend. */
import { Data } from '#game/data/Data';
import { initPetTroop2 } from '#game/data/petTroop';
import type { Troop, TroopsByNumber } from '#game/data/records';
import { hasHeroes, ownTroop, Teams } from '#game/fight/troop/Teams';

export const TEAMS = [0, 1, 2];

export const troopsOf = (byNumber?: TroopsByNumber) => TEAMS.map((team) => ownTroop(byNumber?.[team + 1]));

/** Teams to be edited. A pet can be in several of them, if the board has a copy for each. */
export function teamsOf(troops: Troop[], petIds: Record<string, number>) {
  initPetTroop2(petIds);
  return new Teams(troops, Data.PetTeamTroop2);
}

/** A copy of the saved defence, for the editor. */
export const defenceTeams = () => teamsOf(structuredClone(Data.PvpDefenseTeamTroop), Data.PvpDefensePetTroop);

/** Whether each team has a hero. If not, a message tells the player. */
export const haveHeroes = (troops: Troop[]) => troops.every((troop) => hasHeroes(troop, 'KF_JDC_11'));
