/** Opens the statistics of a fight that is over. */
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { Bout } from '../Bout';

export function showStatistics({ fight, enemy }: Bout) {
  if (!fight || !enemy) return;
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
