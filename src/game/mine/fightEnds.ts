/** The reports of the three kinds of fight in the cave. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { Mine } from '#game/data/records';
import { optional } from '#game/data/shapes';
import { END_FIELDS, type EndFields, type FightEnd } from '#game/fight/requests/endReport';
import type { Endpoint } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';
import { mines } from './answers';

function fightEnd<Form extends string>(url: Endpoint<Form>, wonCave: 'stays' | 'vanishes') {
  return {
    url,
    fields: { ...END_FIELDS, mines: optional(mines) },

    announce({ win }, answer) {
      if (!win || answer.flag || !answer.mines) return;
      Data.MineData.mines = answer.mines;
      EventCenter.dispatchEvent(EventConst.UPDATE_MINE_ITEM, wonCave === 'vanishes');
    },
  } satisfies FightEnd<EndFields & { mines?: Mine[] }>;
}

export const FIGHT_ENDS = {
  guards: fightEnd(ServerMsg.cave_mine_fight_end, 'stays'),
  loot: fightEnd(ServerMsg.cave_mine_plunder, 'vanishes'),
  revenge: fightEnd(ServerMsg.cave_plunder_revenge_res, 'vanishes'),
};
