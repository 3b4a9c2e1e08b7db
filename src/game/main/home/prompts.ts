/** What comes up by itself on the home screen: news, the survey and the offers. */
import { clock } from '#engine';
import type { Opening } from '#game/common/homeEntry';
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
/** Between two surveys or offers: a visit has one at most. */
const PAUSE_MS = 60 * 60_000;

/**
 * A visit lasts from one opening of the home screen to the next, as after a fight. It brings one of these at most, and
 * only with the screen itself: once the player has the controls, nothing comes between the finger and its aim.
 */
export class Prompts {
  private isSpent = false;
  /** After the login and after a won stage. Whoever comes from another page has something in mind. */
  private isAtLeisure = false;
  private isFirstVisit = true;
  /** The mail has opened by itself. */
  private hasNews = false;
  /** Left before its rating was asked for. */
  private unratedChapter = 0;
  private lastAt = Number.NEGATIVE_INFINITY;

  beginVisit() {
    this.isAtLeisure = this.isFirstVisit || Global.IsHomecomingGlad;
    this.isFirstVisit = Global.IsHomecomingGlad = false;
    this.isSpent = this.hasNews = false;
  }

  /** The mail has been closed. What opened by itself goes ahead of an offer; who opened it has something in mind. */
  resumeVisit() {
    if (this.hasNews) this.isSpent = this.hasNews = false;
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

  /** Called when the player is about to get the controls. Nothing unless a screen opens. */
  show(): Opening {
    if (this.isSpent) return;
    this.isSpent = true;
    if (isPrizeWaiting()) return;
    if (!this.isAtLeisure) return this.openNews();
    return (
      this.interrupt(() => this.askForRating() ?? showEarnedGift()) ?? this.openNews() ?? this.interrupt(showDailyOffer)
    );
  }

  private openNews(): Opening {
    const opening = openNews();
    this.hasNews = Boolean(opening);
    return opening;
  }

  private interrupt(show: () => Opening): Opening {
    if (Math.abs(clock.now() - this.lastAt) < PAUSE_MS) return;
    const opening = show();
    if (opening) this.lastAt = clock.now();
    return opening;
  }

  /** After a chapter, until it is answered; and once after a summon that has brought a legend, but not in the first. */
  private askForRating(): Opening {
    const hasStore = !isMiniGame() && (platform.os === 'ios' || Global.isTW);
    const mark = Data.PlayerData.clientData[Const.SATISFACTION_RECORD];
    const { map, next } = Data.barrierData;
    const chapter = next && Global.IsBattleEnd ? map : this.unratedChapter;
    const isAfterLegend = Data.IsLegendDrawn && mark !== Rating.Asked && map > 1;
    if (!hasStore || mark === Rating.Answered) return;
    if (!isAfterLegend && !CHAPTERS_WITH_RATING.includes(chapter)) return;
    Global.IsBattleEnd = Data.IsLegendDrawn = false;
    this.unratedChapter = 0;
    const opening = UIView._ins.showView(ViewType.SatisfactionView, LayerType.userIdLayer);
    const noteIt = () => saveClientData(Const.SATISFACTION_RECORD, Rating.Asked);
    // Seen once, no legend brings it again; but if it does not load, the next one does.
    if (mark !== Rating.Asked) opening.then(noteIt, () => {});
    return opening;
  }
}
