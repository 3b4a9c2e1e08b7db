/** The statistics of a fight that is over. */
import { CAMP } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import type { Enemy } from '#game/data/records';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

/** In these fights the other side is shown by its player's head, elsewhere by its first hero's. */
const AGAINST_PLAYERS: number[] = [BATTLE_TYPE.ARENA, BATTLE_TYPE.PVP_BATTLE, BATTLE_TYPE.MINE];

/** What all three pages of statistics are opened with. */
export const ownStatistics = (fight: Fight) => ({
  headMine: Data.PlayerData.headImg,
  lvMine: Data.TeamData.level,
  resultData: fight.resultGroups,
});

/** What the page that shows both sides is opened with. */
export function statisticsOf(fight: Fight, enemy: Enemy) {
  const { troop, teamLevel } = fight.side(CAMP.OTHER);
  const heroHead = AGAINST_PLAYERS.includes(fight.battleType) ? undefined : troop.find(Boolean);
  return {
    ...ownStatistics(fight),
    headOther: heroHead ?? enemy.enemyPlayer.headImg,
    lvOther: teamLevel,
    winMine: Boolean(fight.outcome?.win),
    otherHeroData: enemy,
  };
}

export function showStatistics(fight: Fight, enemy: Enemy) {
  UIView._ins.showView(ViewType.BattleResult1, LayerType.uiLayer, statisticsOf(fight, enemy));
}

/** Shows the player's side alone, with its total damage. */
export function showDamageStatistics(fight: Fight) {
  const data = { ...ownStatistics(fight), damageMax: fight.getTotalDamage() };
  UIView._ins.showView(ViewType.BattleResult3, LayerType.uiLayer, data);
}
