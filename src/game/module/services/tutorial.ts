/** What screens ask of the tutorial. Its overlay is loaded only for a player who is in it. */
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { type GuideEvent, getGuideStep, getGuideTeam, isGuide, isGuideEnd } from '#game/data/guideProgress';
import { GuideFirstStep, type GuideStep } from '#game/data/guideSteps';
import { LayerType } from '../LayerType';
import { UIView } from '../UIView';
import { ViewType } from '../ViewType';

/** What `GuideNode` does for the screens. */
export interface GuideOverlay {
  show(step: GuideStep, onEnd?: () => void): void;
  endStep(onEnd?: () => void): void;
  saveGuideData(step: number): void;
  saveGuideTeam(troop: readonly number[]): void;
  resume(): void;
}

export const tutorial = {
  isGuideEnd,
  getGuideStep,
  getGuideTeam,

  /** Draws the step if it is the one that is due, so a screen may ask for every step that it can host. */
  showGuide(event: GuideEvent, step: GuideStep, onEnd?: () => void) {
    if (getGuideStep(event) === step) withOverlay((overlay) => overlay.show(step, onEnd));
  },

  /** Ends the step that is showing, when it waits for something other than a tap, such as a win. */
  nextGuide(event: GuideEvent, onEnd?: () => void) {
    if (!isGuideEnd(event)) withOverlay((overlay) => overlay.endStep(onEnd));
  },

  setGuideStep(event: GuideEvent, step: GuideStep) {
    if (isGuideEnd(event)) return;
    const number = GuideFirstStep.indexOf(step);
    Data.PlayerData.clientData[Const.GUIDE_HEAD] = number;
    withOverlay((overlay) => overlay.saveGuideData(number));
  },

  /** Saves the troop of a guided fight, for clients that begin the next one with it. This client sends all heroes. */
  saveGuideTeam(troop: readonly number[]) {
    withOverlay((overlay) => overlay.saveGuideTeam(troop));
  },

  /** Goes on with the tutorial from the start of the part that the player has reached. The home screen calls this. */
  resume() {
    withOverlay((overlay) => overlay.resume());
  },

  destoryGuide() {
    UIView._ins.destroyView(ViewType.GuideNode);
  },

  /** The player has left the walkthrough of the artifacts for something else. */
  endArtUnlockGuide() {
    Global.ArtUnlockGuide = false;
  },
};

function withOverlay(use: (overlay: GuideOverlay) => void) {
  if (!isGuide()) return;
  const views = UIView._ins;
  const find = () => views.getViewComponent<GuideOverlay>(ViewType.GuideNode);
  const loaded = find();
  if (loaded) return use(loaded);
  views.guideBlock.raise(use);
  const onSettled = () => {
    views.guideBlock.lower(use);
    const overlay = find();
    if (overlay) use(overlay);
  };
  // The registry tells the player of a load that has failed, and the next request tries again.
  views.showView(ViewType.GuideNode, LayerType.guideLayer).then(onSettled, onSettled);
}
