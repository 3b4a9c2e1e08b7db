/** The report of a fight for an elite stage. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { END_FIELDS, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';
import { conditionsMet } from './stages';

export default {
  url: ServerMsg.counterpart_fight_end,
  fields: END_FIELDS,

  announce({ win }) {
    if (!win) return;
    EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
    EventCenter.dispatchEvent(EventConst.UPDATE_ELITE_BOX_PROGRESS, true);
  },

  isOpen(form) {
    const booked = conditionsMet(Number(form.get('id')));
    return (form.get('con')?.match(/\d+/g) ?? []).some((id) => !booked.includes(Number(id)));
  },
} satisfies FightEnd;
