/** The report of a fight for a floor. */
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { TowerProgress } from '#game/data/records';
import { keysOf } from '#game/data/shapes';
import { TOWER_PROGRESS_FIELDS } from '#game/data/towerShapes';
import { END_FIELDS, type EndFields, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';
import { clearedFloors } from './towers';

export default {
  url: ServerMsg.tower_fight_finish,
  fields: { ...END_FIELDS, ...TOWER_PROGRESS_FIELDS },

  announce(_, answer) {
    const progress = keysOf(TOWER_PROGRESS_FIELDS).map((key) => [key, answer[key] ?? Data.TowerData[key]]);
    updateData({ tower: { ...Data.TowerData, ...Object.fromEntries(progress) } });
  },

  isOpen: (form) => clearedFloors(Number(form.get('type')) - 1) < Number(form.get('id')),
} satisfies FightEnd<EndFields & Partial<TowerProgress>>;
