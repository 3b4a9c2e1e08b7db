/**
 * Ends the tutorial for a player who has not gone through all of it. The tutorial's overlay need not be loaded for
 * that.
 */
import { Const } from '#game/data/Const';
import { type GuideEvent, isGuide } from '#game/data/guideProgress';
import { GuideFirstStep } from '#game/data/guideSteps';
import { tutorial } from '#game/module/services/tutorial';
import { saveClientData } from '#game/network/clientData';

/** Marks all steps of a tutorial as done. Only the first one has steps. */
export function setGuideEnd(event: GuideEvent) {
  if (event === 'GuideFirst') saveClientData(Const.GUIDE_HEAD, GuideFirstStep.length, putOverlayAway);
}

/** Ends the first tutorial for good. */
export function setGuideFirstEnd() {
  saveClientData(Const.GUIDE_END, 1, putOverlayAway);
  setGuideEnd('GuideFirst');
}

const putOverlayAway = () => isGuide() || tutorial.destoryGuide();
