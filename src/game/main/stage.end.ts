/** The report of a fight for a stage of the normal track. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { END_FIELDS, type FightEnd } from '#game/fight/requests/endReport';
import { chooseDoubleSpeedIfJustUnlocked } from '#game/fight/speed';
import { ServerMsg } from '#game/network/ServerMsg';

export function announceStageEnd({ win }: { win: boolean }) {
  EventCenter.dispatchEvent(EventConst.UPDATE_MAP);
  if (!win) return;
  EventCenter.dispatchEvent(EventConst.UPDATE_BARRIER);
  EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
}

export default {
  url: ServerMsg.barrier_end,
  fields: END_FIELDS,

  announce({ win }, { flag }) {
    announceStageEnd({ win });
    if (win && !flag) chooseDoubleSpeedIfJustUnlocked();
  },

  isOpen(form) {
    const { id, next, full } = Data.barrierData;
    return id === Number(form.get('id')) && !next && !full;
  },
} satisfies FightEnd;
