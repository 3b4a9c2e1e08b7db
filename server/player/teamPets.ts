/** The pets that go along with the player's teams. */
import type { Call } from '../core/Feature';
import { refuse } from '../core/Refusal';
import type { Player } from './Player';

const NO_SUCH_PET = {
  en: 'This Eudaemon cannot be deployed.',
  zh: '该精灵无法出战',
  tw: '該精靈無法出戰',
  id: 'Peliharaan ini tidak bisa diturunkan.',
};

/** The pet id of each team from the form's `pt`, 0 for none. Refuses unless each team has a copy of its own. */
export function requireOwnPets(call: Call<'pt'>, teamCount = 1): number[] {
  const byTeam = call.form.optional('pt') === undefined ? {} : call.form.intMap('pt');
  const pets = Array.from({ length: teamCount }, (_, team) => byTeam[team + 1] ?? 0);
  const copies = (list: number[], id: number) => list.filter((one) => one === id).length;
  if (pets.some((id) => id > 0 && copies(pets, id) > copies(call.player.kennel.board, id))) refuse(NO_SUCH_PET);
  return pets;
}

/** Gives the merged pets' teams in all modes the pet that has come of the merge, unless another copy is left. */
export function replaceMerged(player: Player, merged: number[], pet: number) {
  const { arena, barrier, elite, kennel, pinnacle } = player;
  const isGone = (one: number) => merged.includes(one) && !kennel.board.includes(one);
  for (const team of [player, arena.defence]) if (isGone(team.pet)) team.pet = pet;
  for (const pets of [barrier.hardPets, elite.pets, pinnacle.attack.pets, pinnacle.defence.pets])
    for (const [team, one] of Object.entries(pets)) if (isGone(one)) Object.assign(pets, { [team]: pet });
}
