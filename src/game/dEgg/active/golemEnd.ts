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

  // If the golem stands, the store cannot tell: he may have been beaten in this fight and be back for a new day.
  isOpen: (form) => (Data.DEggData.full || (Data.DEggData.id ?? 1) > Number(form.get('id')) ? false : undefined),
} satisfies FightEnd;
