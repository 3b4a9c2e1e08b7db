/** The pets that go along with the player's teams. */
import type { Call } from '../core/Feature';
import { refuse } from '../core/Refusal';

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
