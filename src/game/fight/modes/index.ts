/** The kinds of fight. A new one is a `FightMode` beside this file and a line here. */
import { BATTLE_TYPE } from '#game/data/Const';
import type { FightData, FightMode } from '../FightMode';
import { campaign } from './campaign';

export const MODES: Partial<Record<BATTLE_TYPE, (data: FightData) => FightMode>> = {
  [BATTLE_TYPE.BARRIER]: () => campaign,
};

export function modeOf(data: FightData = {}): FightMode | undefined {
  return MODES[data.battleType || BATTLE_TYPE.BARRIER]?.(data);
}
