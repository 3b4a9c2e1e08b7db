/** Numbers that the server keeps for the client and hands back at each login: tutorial steps, unlock marks. */
import type { Feature } from '../core/Feature';
import { refuse } from '../core/Refusal';

/** The most keys that are stored: several times as many as the client uses. */
const MOST_KEYS = 500;

export const handlers: Feature = {
  player_set_client_data({ player, form }) {
    player.clientData[form.int('key')] = form.int('val', Number.MIN_SAFE_INTEGER, Number.MAX_SAFE_INTEGER);
    if (Object.keys(player.clientData).length > MOST_KEYS) refuse('The account holds too much client data.');
  },
};
