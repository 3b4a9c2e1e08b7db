/** The main troop and its pet: saved whenever a fight starts with them. */
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { beginFight } from '../../player/fights';
import { requireOwnPets } from '../../player/teamPets';

declare module '../../player/Player' {
  interface FeatureState {
    /** The main troop's pet, 0 for none. */
    pet: number;
  }
}

export const keeper: Keeper = {
  start: () => ({ pet: 0 }),
  records: ({ pet }) => ({ pet }),
  /** A pet that has left the board leaves the troop. */
  after({ player }) {
    if (!player.kennel.board.includes(player.pet)) player.pet = 0;
  },
};

function startWithMainTroop(call: Call<'pt' | 'troop'>) {
  const { player, form, now } = call;
  player.troop = form.ints('troop');
  [player.pet] = requireOwnPets(call);
  beginFight(player, now, player.troop);
}

export const handlers: Feature = {
  /** The fields `attr` and `power` are ignored, because the server works both out itself. */
  fight_update: startWithMainTroop,
  hero_update_troop: startWithMainTroop,
};
