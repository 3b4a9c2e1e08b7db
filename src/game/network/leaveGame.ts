/** Takes down what belongs to one login. */

import { director, reportError } from '#engine';
import { Global } from '#game/data/Global';
import { clearData } from '#game/data/merge';
import { tutorial } from '#game/module/services/tutorial';
import { TimerManager } from '#game/module/timers/TimerManager';
import { UIView } from '#game/module/UIView';

export function leaveGame() {
  // The tutorial's overlay goes with the screens and its steps with the store; only these outlive both.
  tutorial.destoryGuide();
  tutorial.endArtUnlockGuide();
  Global.GuideStoped = false;
  // The next player must not ask for this order. Once it is paid, its buyer gets the goods at his next start.
  Global.QQSDKOrder = '';
  UIView._ins.destroyAllView();
  // What one screen has left for another is meant for this player only.
  Object.assign(Global, { IsBattleEnd: false, EquipUnlockFinger: false });
  Global.mineActData.pos = null;
  // The next player's bag button may be elsewhere: the home screen notes its place anew, and folds the column first.
  Global.MainBagPoint = null;
  UIView._ins.lowerAll();
  clearData();
  TimerManager.removeAllClock();
  // The scene stands until the next has loaded; its tickers must not meet the empty store.
  director.canvas?.getComponent('MainScene')?.onDestroy?.();
}

export function openLoadingScene() {
  director.loadScene('LoadingScene').catch((error) => reportError(error, 'Returning to the login'));
}
