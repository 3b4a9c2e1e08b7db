/** The main troop: saved whenever a fight starts with it. */
import type { Feature } from '../../core/Feature';
import { beginFight } from '../../player/fights';

export const handlers: Feature = {
  /** `attr` and `power` are the client's word, and the server knows both better. */
  fight_update({ player, form, now }) {
    player.troop = form.ints('troop');
    beginFight(player, now, player.troop);
  },
};
