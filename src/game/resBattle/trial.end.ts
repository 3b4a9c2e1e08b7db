/** The report of a trial's fight. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { END_FIELDS, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';
import { highestWon } from './trials';

export default {
  url: ServerMsg.fam_fight_end,
  fields: END_FIELDS,

  announce({ win }) {
    if (win) EventCenter.dispatchEvent(EventConst.UPDATE_RES_BATTLE);
  },

  isOpen: (form) => highestWon(Number(form.get('act'))) < Number(form.get('id')),
} satisfies FightEnd;
