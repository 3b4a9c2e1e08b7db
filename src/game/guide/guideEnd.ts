/** Ends the tutorial for a player who has not walked to its end. Without the overlay, which need not be loaded for it. */
import { Const } from '#game/data/Const';
import { type GuideEvent, isGuide } from '#game/data/guideProgress';
import { GuideFirstStep } from '#game/data/guideSteps';
import { tutorial } from '#game/module/services/tutorial';
import { saveClientData } from '#game/network/clientData';

/** Counts all steps of a guide as walked. One without steps has nothing to count. */
export function setGuideEnd(event: GuideEvent) {
  if (event === 'GuideFirst') saveClientData(Const.GUIDE_HEAD, GuideFirstStep.length, putOverlayAway);
}

/** Spares the player the rest of the first guide, for good. */
export function setGuideFirstEnd() {
  saveClientData(Const.GUIDE_END, 1, putOverlayAway);
  setGuideEnd('GuideFirst');
}

const putOverlayAway = () => isGuide() || tutorial.destoryGuide();
