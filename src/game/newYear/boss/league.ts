/** Names and pictures of the league's divisions, and the outcome of a round. */
import type { Label } from '#engine';
import { Data } from '#game/data/Data';
import { getNYBossMatchInfo } from '#game/data/lookups/newYear';
import { updateData } from '#game/data/merge';
import { rankedPlayer } from '#game/data/playerShapes';
import type { LeagueGroup } from '#game/data/records';
import { amount, type Fields, listOf, optional } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

export const GROUP: Fields<LeagueGroup> = { list: optional(listOf(rankedPlayer)), level: amount, maxLevel: amount };

export const divisionIcon = (id: number) => `images/newYear/rank/rank_icon_${id}`;

export function divisionName(id: number) {
  const row = getNYBossMatchInfo(id);
  return row ? i18n.t(row.rankName, { 1: '' }) : String(id);
}

export const showDivision = (label: Label, id: number) =>
  i18nUtil.t(label, 'NY_DIVISION_TITLE', { 1: () => divisionName(id), 2: () => i18n.t('CJ_HD70') });

/** Shows how the last round ended, once the server knows that it was seen. */
export function showGradeEnd(lock: RequestLock) {
  const { lastLevel = 0, nextLevel = lastLevel, lastRank = 0 } = Data.NewYearBossData.beastSettlement ?? {};
  if (!lastLevel) return;
  lock.postReq(ServerMsg.beast_read, '', (answer) => {
    updateData(answer);
    Data.NewYearBossData.beastSettlement = { lastLevel: 0 };
    UIView._ins.showView(ViewType.NewYearBossRanksEndView, LayerType.uiLayer, { lastLevel, nextLevel, lastRank });
  });
}
