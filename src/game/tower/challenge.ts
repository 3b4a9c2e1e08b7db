/** Starts the fight for a floor, or first offers to skip some floors. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { BATTLE_TYPE } from '#game/data/Const';
import { ENEMY } from '#game/data/recordShapes';
import { amount, mark, optional } from '#game/data/shapes';
import { afterKeptReports } from '#game/fight/requests/sendKeptReports';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { hasEnergyFor, offerEnergy } from './energy';
import { currentFloor, typeField } from './towers';

export function challenge(tower: number, request: RequestLock) {
  const views = UIView._ins;
  if (!hasEnergyFor(tower)) return offerEnergy();

  const allow = () => EventCenter.dispatchEvent(EventConst.ALLOW_TOWER_CLICK);
  const onEnemy = expecting(ENEMY, (enemyData) => {
    allow();
    if (!views.isShow(ViewType.TowerView)) return;
    const data = { battleType: BATTLE_TYPE.TOWER, curSel: tower, layerNum: currentFloor(tower), enemyData };
    views.showView(ViewType.FightView, LayerType.uiLayer, data);
  });
  const onChecked = expecting({ jump: mark, toLayer: optional(amount) }, ({ jump, toLayer = 0 }) => {
    if (!views.isShow(ViewType.TowerView)) return allow();
    if (jump !== 1) return request.postReq(ServerMsg.tower_fight_show, typeField(tower), onEnemy, allow);
    allow();
    views.showView(ViewType.TowerJumpView, LayerType.uiLayer, { type: tower, toLayer });
  });
  EventCenter.dispatchEvent(EventConst.FORBID_TOWER_CLICK);
  // Kept wins are reported first, since one could change the floor.
  afterKeptReports(() => request.postReq(ServerMsg.tower_jump_check, typeField(tower), onChecked, allow), allow);
}
