/** What comes up by itself on the home screen: news, the survey and the offers, each in a calm moment of its own. */
import { clock } from '#engine';
import { Const, Rating } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { isMiniGame, platform } from '#game/platform/Platform';
import { isPrizeWaiting } from './chapter/prize';
import { openNews, showDailyOffer, showEarnedGift } from './entries/offers';

const CHAPTERS_WITH_RATING = [1, 3, 5];
/** Between two surveys or offers. */
const PAUSE_MS = 20 * 60_000;

/** A visit lasts from the opening of the home screen, or from a fight, to the next. It brings one of these at most. */
export class Prompts {
  private isSpent = false;
  /** The day's offer and the news come with the screen's opening. */
  private isOpening = true;
  /** Left before its rating was asked for. */
  private unratedChapter = 0;
  private lastAt = Number.NEGATIVE_INFINITY;

  beginVisit({ isOpening }: { isOpening: boolean }) {
    this.isSpent = false;
    this.isOpening = isOpening;
  }

  /** There is something new to look at, which nothing is to cover. */
  endVisit() {
    this.isSpent = true;
  }

  leaveChapter(chapter: number) {
    if (Global.IsBattleEnd) this.unratedChapter = chapter;
    Global.IsBattleEnd = false;
    this.endVisit();
  }

  /** Says whether something has opened. */
  show(): boolean {
    if (this.isSpent || isPrizeWaiting()) return false;
    const { isOpening } = this;
    this.isOpening = false;
    this.isSpent =
      this.interrupt(() => this.askForRating() || showEarnedGift()) ||
      (isOpening && (openNews() || this.interrupt(showDailyOffer)));
    return this.isSpent;
  }

  private interrupt(show: () => boolean) {
    if (Math.abs(clock.now() - this.lastAt) < PAUSE_MS || !show()) return false;
    this.lastAt = clock.now();
    return true;
  }

  /** After a chapter, until it is answered; and once after a summon that has brought a legend. */
  private askForRating() {
    const hasStore = !isMiniGame() && (platform.os === 'ios' || Global.isTW);
    const mark = Data.PlayerData.clientData[Const.SATISFACTION_RECORD];
    const { map, next } = Data.barrierData;
    const chapter = next && Global.IsBattleEnd ? map : this.unratedChapter;
    const isAfterLegend = Global.IsLegendDrawn && mark !== Rating.Asked;
    if (!hasStore || mark === Rating.Answered) return false;
    if (!isAfterLegend && !CHAPTERS_WITH_RATING.includes(chapter)) return false;
    Global.IsBattleEnd = Global.IsLegendDrawn = false;
    this.unratedChapter = 0;
    const opening = UIView._ins.showView(ViewType.SatisfactionView, LayerType.userIdLayer);
    const noteIt = () => saveClientData(Const.SATISFACTION_RECORD, Rating.Asked);
    // If it does not load, the next legend asks again.
    if (isAfterLegend) opening.then(noteIt, () => {});
    return true;
  }
}
