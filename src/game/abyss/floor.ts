/** A floor as the server shows it before the fight, and the report of that fight. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { blood } from '#game/data/abyssShapes';
import { ENEMY } from '#game/data/recordShapes';
import type { CountById, Enemy, Rewards } from '#game/data/records';
import { each, type Fields, rewards, spare } from '#game/data/shapes';
import { END_FIELDS, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';
import { clearedFloors, redrawMap } from './round';

export interface Floor extends Enemy {
  /** The health of the wounded on either side. */
  blood: CountById;
  enemyBlood: CountById;
  rewards: Rewards;
}

export const FLOOR: Fields<Floor> = {
  ...ENEMY,
  ...each(['blood', 'enemyBlood'], spare(blood)),
  rewards: spare(rewards),
};

export const FLOOR_END = {
  url: ServerMsg.abyss_fight_end,
  fields: END_FIELDS,
  keepsLosses: true,

  announce({ win }) {
    if (win) EventCenter.dispatchEvent(EventConst.UPDATE_MAP);
    // The player may have gone back to the map before this answer came.
    redrawMap();
  },

  // If the floor is not cleared, the store cannot tell: a new round may have begun since the fight.
  isOpen: (form) => (clearedFloors() < Number(form.get('id')) ? undefined : false),
} satisfies FightEnd;
