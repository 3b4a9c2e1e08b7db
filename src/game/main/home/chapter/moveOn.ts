/** Asks the server for the next chapter or the next track, and lets the clouds close over the old one. */

import { storage } from '#engine';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { amount, mapOf, optional, pairOf } from '#game/data/shapes';
import { Track } from '#game/data/tables';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { currentPosition } from '../campaign';

const ARRIVAL = { hangUpgrade: optional(mapOf(pairOf(amount))) };

export function enterNextChapter(onNoClouds: () => void) {
  ask('getReq', ServerMsg.barrier_next, () => {
    if (Data.barrierData.id === Data.constConfig.battleAccelerate + 1) storage.set('doubleRate', '2');
    UIView._ins.showView(ViewType.BarrierNextView, LayerType.topLayer).catch(onNoClouds);
  });
}

export function enterNextTrack(onNoClouds: () => void) {
  const path = currentPosition().track === Track.Hard ? ServerMsg.barrier_enter_night : ServerMsg.barrier_enter_hard;
  ask('postReq', path, () => {
    UIView._ins.showView(ViewType.BarrierNextView, LayerType.topLayer, { isHard: true }).catch(onNoClouds);
  });
}

/**
 * Sends the request, and blocks taps until the answer: neither a second one nor a change of tab may come in between.
 */
function ask(method: 'getReq' | 'postReq', path: string, onArrived: () => void) {
  const views = UIView._ins;
  const letGo = views.holdPlayer();
  const onAnswer = expecting(ARRIVAL, (answer) => {
    letGo();
    updateData(answer);
    Data.HangUpgrade = answer.hangUpgrade ?? {};
    views.destroyView(ViewType.FingerShow);
    onArrived();
  });
  Http._ins[method](path, '', onAnswer, letGo);
}
