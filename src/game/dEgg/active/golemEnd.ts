/** How the end of a golem's fight is reported. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { END_FIELDS, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';

export const GOLEM_END = {
  url: ServerMsg.snow_fight_end,
  fields: END_FIELDS,

  announce({ win }) {
    if (win) EventCenter.dispatchEvent(EventConst.UPDATE_DEGG_MAP);
  },

  // The golems stand again each day. So one that stands now may still have been beaten in this fight.
  isOpen: (form) => (Data.DEggData.full || (Data.DEggData.id ?? 1) > Number(form.get('id')) ? false : undefined),
} satisfies FightEnd;
