/** What the preview and the fight for a cave are opened with. */
import { Data } from '#game/data/Data';
import type { MineEnemy } from '#game/data/records';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { MineStatus } from '#game/rules/cave';
import { caveTypeOf } from './looks';

export interface Challenge {
  /** The cave. For a revenge, its `id` is 0. */
  mineData: { id: number; type: number; status: number };
  enemyData: MineEnemy;
  isRevenge?: boolean;
}

export function challengeKind({ mineData, isRevenge }: Challenge): 'guards' | 'loot' | 'revenge' {
  if (isRevenge) return 'revenge';
  return mineData.status === MineStatus.Occupied ? 'loot' : 'guards';
}

/** Whether the player has enough stamina; guards cost none. With too little, more is offered. */
export function hasStaminaFor(challenge: Challenge): boolean {
  if (challengeKind(challenge) === 'guards' || Data.PlayerData.energy >= caveTypeOf(challenge.mineData).displayEnergy)
    return true;
  UIView._ins.showView(ViewType.EnergyGetView, LayerType.uiLayer);
  return false;
}
