/** What the modes share that are fought with the player's main troop. */
import { TROOP_SIZE } from '#game/battle/rules/formation';
import { Data } from '#game/data/Data';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { PET_PLACE_FACTOR } from '#game/data/petTroop';
import type { Troop } from '#game/data/records';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { FightMode } from '../FightMode';

export const mainTroop: Pick<FightMode, 'takeTroop' | 'postStart'> = {
  takeTroop() {
    const saved = Data.HeroData.troop;
    Data.FightTeamTroop = Array.from({ length: TROOP_SIZE }, (_, slot) =>
      saved[slot] && getHeroDataById(saved[slot]) ? saved[slot] : 0,
    );
    return Data.FightTeamTroop;
  },

  postStart(troop, { enemyHeroes }, done, failed) {
    const posted = [...troop];
    const pets = petIds();
    const power = enemyHeroes.heroes.reduce((sum, hero) => sum + hero.power, 0);
    const body = `attr=${attributeSums(posted)}&power=${power}&troop=[${posted}]&pt=${JSON.stringify(pets)}`;
    const onAnswer = (answer: unknown) => {
      Data.IsChangeTroop = true;
      Object.assign(Data.HeroData, { troop: posted, pet: pets[1] ?? 0 });
      updateData(answer);
      done();
    };
    Http._ins.postReq(ServerMsg.fight_update, body, onAnswer, failed);
  },
};

function attributeSums(troop: Troop) {
  const sumOf = (uuid: number) => getHeroDataById(uuid)?.attrs.reduce((sum, { num }) => sum + num, 0);
  return JSON.stringify(Object.fromEntries(troop.filter(Boolean).map((uuid) => [uuid, sumOf(uuid)])));
}

function petIds() {
  return Object.fromEntries(Object.entries(Data.PetTeamTroop).map(([slot, code]) => [slot, code % PET_PLACE_FACTOR]));
}
