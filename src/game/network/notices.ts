/** What the player is shown when a request takes long or does not succeed. */
import { Component, reportError, touches } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { compareVersion } from '#game/base/version';
import { Global } from '#game/data/Global';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { Failure } from './delivery';
import { type Envelope, ErrorCode } from './envelope';
import { wakefulTimeout } from './wakefulTimeout';

/** The time after which the player is told that the answer is still to come. */
export const PATIENCE_MS = 2500;
/** A player who has touched nothing for this time is not waiting. It is long, as a tap may have to load a screen. */
const HANDS_OFF_MS = 10_000;

export function checkVersion({ version }: Envelope) {
  if (version && compareVersion(Global.version, version) < 0) EventCenter.dispatchEvent(EventConst.NEED_UPDATE);
}

export function showRefusal({ errcode, errmsg }: Envelope) {
  if (errcode === ErrorCode.Banned) UIView._ins.showView(ViewType.ForbidView, LayerType.uiLayer);
  else if (errcode !== ErrorCode.Silent) Toast.show(errmsg || i18n.t('ERROR_2'));
}

export function showFailure({ kind }: Failure) {
  if (kind === 'error') Toast.show(i18n.t('ERROR_2'));
  if (kind === 'timeout') Toast.show(i18n.t('ERROR_1'));
}

/**
 * After a while, tells a player who has tapped that the answer is still to come, until the returned function is called.
 * The login is left out, as it shows its own steps.
 */
export function askForPatience() {
  if (!Global.MainSceneOpen || touches.handsOffMs > HANDS_OFF_MS) return undefined;
  const wait = {};
  const stopTimer = wakefulTimeout(() => UIView._ins.waitNote.raise(wait), PATIENCE_MS);
  return () => {
    stopTimer();
    UIView._ins.waitNote.lower(wait);
  };
}

/**
 * No request leaves until `reLogin` has run, so this dialog has to show and has to take taps. If the player has begun a
 * new login before the dialog was there, that login waits in the queue until `letGo`.
 */
export async function askToLogInAgain(reLogin: () => void, letGo: () => void) {
  const generation = currentGeneration();
  const goOn = () => (isCurrentGeneration(generation) ? reLogin() : letGo());
  try {
    UIView._ins.destroyView(ViewType.CommonTipView);
    UIView._ins.lowerAll();
    await UIView._ins.showView(ViewType.CommonTipView, LayerType.highestLayer, {
      title: () => i18n.t('HERO_BUFF_151'),
      des: () => i18n.t('HERO_BUFF_153'),
      btn: () => i18n.t('HERO_BUFF_152'),
      endFunc: reLogin,
      closeFunc: reLogin,
    });
    // All tips share one screen: another may have taken this one's place, or may close it without its callbacks.
    UIView._ins.getView(ViewType.CommonTipView)?.addComponent(Component, { onDestroy: goOn });
  } catch (error) {
    if (isCurrentGeneration(generation)) reportError(error, 'The dialog for a new login');
    goOn();
  }
}

/** The server did not believe a fight's log. */
export const showFakeTips = () => Toast.show(i18n.t('CHECK_FAILED'));
