/** How far the player is with the tutorial, as the client data tells it. */
import { Const } from './Const';
import { Data } from './Data';
import { Global } from './Global';

/** Only the first has steps. The artifacts' walk is run by its screens, and counts as ended here. */
export type GuideEvent = 'GuideFirst' | 'GuideArtUnlock';

/** A step is saved by its index. */
export const GuideFirstStep = [
  'Click_Battle_1',
  'Battle_Click_1',
  'Battle_End_1',
  'Click_Battle_2',
  'Battle_Check_Hero_1',
  'Battle_Click_2',
  'Battle_End_2',
  'Click_Onhook',
  'Onhook_Btn',
  'Click_Hero',
  'Hero_Levelup',
  'Click_Main_1',
  'Click_Battle_3',
  'Battle_Click_3',
  'Battle_End_3',
  'Click_Shop',
  'Click_HeroBox',
  'HeroGet_Close',
  'Click_Main_2',
  'Click_Statue_1',
  'Statue_Btn_1',
  'Statue_Btn_2',
  'Battle_Check_Hero_2',
  'Battle_Click_4',
  'Battle_End_4',
  'Click_Sign',
  'Sign_Btn',
  'Sign_End',
  'Click_Statue_2',
  'Statue_Btn_3',
  'Statue_Btn_4',
] as const;

export type GuideStep = (typeof GuideFirstStep)[number];

export const TROOP_SLOTS = [0, 1, 2, 3, 4];

const saved = (key: number) => Data.PlayerData.clientData?.[key] ?? 0;

/** The number of the step that is due. */
export const getGuideData = () => saved(Const.GUIDE_HEAD);

/** With a step: whether the player is past it. An account that began under another tutorial never sees this one. */
export function isGuideEnd(event: GuideEvent, step?: GuideStep) {
  const version = saved(Const.GUIDE_VERSION) || Global.guideVersion;
  if (event !== 'GuideFirst' || saved(Const.GUIDE_END) || version !== Global.guideVersion) return true;
  return getGuideData() > (step ? GuideFirstStep.indexOf(step) : GuideFirstStep.length - 1);
}

export const isGuide = () => !isGuideEnd('GuideFirst');

/** Nothing once the guide has ended. */
export const getGuideStep = (event: GuideEvent) => (isGuideEnd(event) ? undefined : GuideFirstStep[getGuideData()]);

/** The troop of the last guided fight, with only its first `count` heroes. */
export function getGuideTeam(count = TROOP_SLOTS.length) {
  const team = TROOP_SLOTS.map((slot) => saved(Const.GUIDE_TEAM + slot));
  return team.map((id, slot) => (team.slice(0, slot).filter(Boolean).length < count ? id : 0));
}
