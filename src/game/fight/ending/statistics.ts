/** Opens the statistics of a fight that is over. */
import type { Fight } from '#game/battle/rules/Fight';
import { Data } from '#game/data/Data';
import type { Enemy } from '#game/data/records';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export function showStatistics(fight: Fight, enemy: Enemy) {
  UIView._ins.showView(ViewType.BattleResult1, LayerType.uiLayer, {
    headMine: Data.PlayerData.headImg,
    headOther: enemy.enemyHeroes.troop.find(Boolean) ?? enemy.enemyPlayer.headImg,
    lvMine: Data.TeamData.level,
    lvOther: enemy.enemyHeroes.teamLevel,
    winMine: Boolean(fight.outcome?.win),
    resultData: { 1: [fight.resultData[1]], 2: [fight.resultData[2]] },
    otherHeroData: enemy,
  });
}
