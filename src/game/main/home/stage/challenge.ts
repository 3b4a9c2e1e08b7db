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
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { currentPosition, currentStageRow, runningTrack, wayForward } from '../campaign';

export function challengeCurrentStage() {
  if (currentPosition().track === Track.Normal) {
    if (mayFight()) openFight();
    return;
  }
  // The fight would cover whatever the player opened meanwhile.
  const letGo = UIView._ins.holdPlayer();
  // The server is about to forget the section's wins. One that is still to be reported may complete the section.
  afterKeptReports(() => startAfresh(letGo), letGo);
}

/** On the harder tracks every attempt at a section begins without the wins of the last one. */
function startAfresh(letGo: () => void) {
  if (!mayFight()) return letGo();
  const onCleared = (answer: unknown) => {
    letGo();
    updateData(answer);
    // Home may have reported such a win meanwhile, and the chapter may be over.
    if (wayForward() === 'challenge') openFight();
  };
  Http._ins.postReq(ServerMsg.barrier_clear_record, '', onCleared, letGo);
}

function openFight() {
  UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, { battleType: runningTrack().battleType });
}

/** Says why not, unless home leads on from there: a win that has only now been reported may have ended the chapter. */
function mayFight(): boolean {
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
