/** How far the player is with the tutorial, as the client data tells it. */
import { Const } from './Const';
import { Data } from './Data';
import { Global } from './Global';
import { GuideFirstStep, type GuideStep } from './guideSteps';

/** Only `GuideFirst` has steps. The artifacts' tour is run by its own screens, and always counts as ended here. */
export type GuideEvent = 'GuideFirst' | 'GuideArtUnlock';

export const TROOP_SLOTS = [0, 1, 2, 3, 4];

const saved = (key: number) => Data.PlayerData.clientData?.[key] ?? 0;

/** The number of the step that is due. */
export const getGuideData = () => saved(Const.GUIDE_HEAD);

/**
 * Whether the tutorial has ended or, with a `step`, whether the player is past that step. An account that began under
 * another version of the tutorial never sees this one.
 */
export function isGuideEnd(event: GuideEvent, step?: GuideStep) {
  const version = saved(Const.GUIDE_VERSION) || Global.guideVersion;
  if (event !== 'GuideFirst' || saved(Const.GUIDE_END) || version !== Global.guideVersion) return true;
  return getGuideData() > (step ? GuideFirstStep.indexOf(step) : GuideFirstStep.length - 1);
}

export const isGuide = () => !isGuideEnd('GuideFirst');

/** The name of the step that is due; undefined once the tutorial has ended. */
export const getGuideStep = (event: GuideEvent) => (isGuideEnd(event) ? undefined : GuideFirstStep[getGuideData()]);

/** The troop of the last guided fight, with only its first `count` heroes; 0 stands for all. */
export function getGuideTeam(count = 0) {
  const most = count || TROOP_SLOTS.length;
  const team = TROOP_SLOTS.map((slot) => saved(Const.GUIDE_TEAM + slot));
  return team.map((id, slot) => (team.slice(0, slot).filter(Boolean).length < most ? id : 0));
}
