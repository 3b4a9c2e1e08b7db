/** What comes up by itself on the home screen: one thing at a time, after what a beaten chapter has brought. */
import { Const, Rating } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { isMiniGame, platform } from '#game/platform/Platform';
import { isPrizeWaiting } from './chapter/prize';
import { firstLoadShow, showEarnedGift } from './entries/offers';

const CHAPTERS_WITH_RATING = [1, 3, 5];

interface Arrival {
  hasOpened: boolean;
  /** Left just now without a rating, as its prize was not claimed; else 0. */
  unratedChapter: number;
}

/** Shows the first thing that is due. Says whether what comes with the screen's opening has had its turn. */
export function showPrompt({ hasOpened, unratedChapter }: Arrival) {
  if (isPrizeWaiting() || askForRating(unratedChapter) || showEarnedGift()) return false;
  if (hasOpened) firstLoadShow();
  return true;
}

/** Once for each fight. */
function askForRating(unratedChapter: number) {
  const { map, next } = Data.barrierData;
  const chapter = next && Global.IsBattleEnd ? map : unratedChapter;
  const hasStore = !isMiniGame() && (platform.os === 'ios' || Global.isTW);
  const isAnswered = Data.PlayerData.clientData[Const.SATISFACTION_RECORD] === Rating.Answered;
  if (!CHAPTERS_WITH_RATING.includes(chapter) || !hasStore || isAnswered) return false;
  Global.IsBattleEnd = false;
  UIView._ins.showView(ViewType.SatisfactionView, LayerType.userIdLayer);
  return true;
}
