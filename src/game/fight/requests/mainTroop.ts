/** What the modes share that are fought with the player's main troop. */

import { CAMP } from '#game/battle/rules/constants';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { initPetTroop } from '#game/data/petTroop';
import { tutorial } from '#game/module/services/tutorial';
import type { Endpoint } from '#game/network/endpoints';
import { type ErrorHandler, Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { FightMode } from '../FightMode';
import { ownTroop, Teams } from '../troop/Teams';
import { attributeSums, troopFields } from './startFields';

/** Spread it into a mode. */
export function mainTroop(): Required<Pick<FightMode, 'teams' | 'prepare' | 'postStart'>> {
  const teams = new Teams([Data.FightTeamTroop], Data.PetTeamTroop);
  return {
    teams,

    prepare(start) {
      if (start === 'editor') {
        const { troop } = Data.MainTroopOnItsWay ?? Data.HeroData;
        Data.FightTeamTroop = ownTroop(troop);
        // The pet may have another place on the board by now.
        initPetTroop();
      }
      teams.troops = [Data.FightTeamTroop];
      teams.pets = Data.PetTeamTroop;
    },

    postStart(fight, done, failed) {
      const before = `attr=${attributeSums(teams.troop)}&power=${fight.power(CAMP.OTHER)}&` as const;
      const onSaved = () => {
        tutorial.saveGuideTeam(Data.HeroData.troop);
        done();
      };
      postMainTroop(teams, { url: ServerMsg.fight_update, before }, onSaved, failed);
    },
  };
}

/** Any request that makes the chosen team the main troop. `before` are the fields ahead of `troop` and `pt`. */
export function postMainTroop<Before extends string = ''>(
  teams: Teams,
  { url, before }: { url: Endpoint<`${Before}${ReturnType<typeof troopFields>}`>; before?: Before },
  done: () => void,
  failed: ErrorHandler,
) {
  const posted = { troop: [...teams.troop], pet: teams.petId };
  const settle = () => {
    // Another troop may have been sent since.
    if (Data.MainTroopOnItsWay === posted) Data.MainTroopOnItsWay = undefined;
  };
  const onAnswer = (answer: unknown) => {
    settle();
    Data.IsChangeTroop = true;
    Object.assign(Data.HeroData, posted);
    updateData(answer);
    done();
  };
  const onError: ErrorHandler = (refusal) => {
    settle();
    failed(refusal);
  };
  Data.MainTroopOnItsWay = posted;
  Http._ins.postReq(url, `${before ?? ('' as Before)}${troopFields(teams)}`, onAnswer, onError);
}
