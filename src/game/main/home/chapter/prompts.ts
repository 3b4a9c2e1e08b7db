/** What comes up by itself while the next chapter waits: the pointing hand, and the request for a rating. */
import type { Point } from '#engine';
import { Const, Rating } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { isMiniGame, platform } from '#game/platform/Platform';

const CHAPTERS_WITH_HAND = [1, 2];
const CHAPTERS_WITH_RATING = [1, 3, 5];

/** `button` is the place of the next-chapter button on the home screen. */
export function promptAtChapterEnd(button: Point) {
  const { map } = Data.barrierData;
  const withoutMask = true;
  if (CHAPTERS_WITH_HAND.includes(map))
    UIView._ins.showView(ViewType.FingerShow, LayerType.uiLayer, button, withoutMask);
  if (CHAPTERS_WITH_RATING.includes(map) && isRatingDue()) {
    UIView._ins.showView(ViewType.SatisfactionView, LayerType.userIdLayer);
  }
}

function isRatingDue() {
  const hasStore = !isMiniGame() && (platform.os === 'ios' || Global.isTW);
  return hasStore && Global.IsBattleEnd && Data.PlayerData.clientData[Const.SATISFACTION_RECORD] !== Rating.Answered;
}
