/** What comes up by itself on the home screen, after what a beaten chapter has brought. */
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

/** One stay on the home screen: of a survey and the offers the player meets one, and the others the next time. */
export class Visit {
  /** What comes with the screen's opening has not had its turn yet. */
  private isNew = true;
  private isOver = false;
  /** Left just now, and not rated yet as its prize was not claimed. */
  private unratedChapter = 0;

  showPrompt() {
    if (this.isOver || isPrizeWaiting()) return;
    this.isOver = askForRating(this.unratedChapter) || showEarnedGift() || (this.isNew && firstLoadShow());
    this.isNew = false;
    this.unratedChapter = 0;
  }

  /** The player has gone on to the next. */
  leaveChapter(chapter: number) {
    if (Global.IsBattleEnd) this.unratedChapter = chapter;
    Global.IsBattleEnd = false;
  }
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
