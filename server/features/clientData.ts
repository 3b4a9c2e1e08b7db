/** Numbers that the server keeps for the client and hands back at each login: tutorial steps, unlock marks. */
import type { Feature } from '../core/Feature';

export const clientData: Feature = {
  player_set_client_data({ player, form }) {
    player.clientData[form.int('key')] = form.int('val', Number.MIN_SAFE_INTEGER);
  },
};
