/** Opens the fight for the running track's current stage, if the team may fight it. */

import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { Track } from '#game/data/tables';
import { afterKeptReports } from '#game/fight/requests/sendKeptReports';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { currentPosition, currentStageRow, runningTrack, wayForward } from '../campaign';

export function challengeCurrentStage() {
  if (currentPosition().track === Track.Normal) {
    if (mayFight()) openFight();
    return;
  }
  // Wins that were kept on the device are reported first: one more may complete the section, but this request makes the
  // server forget its wins.
  afterKeptReports(startAfresh);
}

/** Starts a section of a harder track anew, without the wins of the last attempt. */
function startAfresh() {
  if (!mayFight()) return;
  const onCleared = (answer: unknown) => {
    updateData(answer);
    // Meanwhile the home screen may have reported a kept win that ends the chapter.
    if (mayFight()) openFight();
  };
  new RequestLock({ opensPage: true }).postReq(ServerMsg.barrier_clear_record, '', onCleared);
}

function openFight() {
  UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, { battleType: runningTrack().battleType });
}

/**
 * Whether the player may fight. If not, a message says why, unless a kept win has just ended the chapter: then the home
 * screen leads on. On a slow line he may also have left that screen.
 */
function mayFight(): boolean {
  if (!UIView._ins.isShow(ViewType.BattleView)) return false;
  const way = wayForward();
  if (way === 'none') Toast.show(i18n.t('BARRIER_COMPLETE'));
  if (way !== 'challenge') return false;
  const stage = currentStageRow();
  const { level } = Data.TeamData;
  if (!stage || stage.teamLevel <= level) return true;
  Toast.show(i18n.t('BARRIER_TEAMLV_LESS', { 1: stage.teamLevel }));
  tgaLog('grade_check', { hero_grade: level, barrier_id: stage.id });
  return false;
}
