/** Where the guide goes on from the home screen: never in the middle of a sequence of screens. */
import { Data } from '#game/data/Data';
import { GuideFirstStep, type GuideStep } from '#game/data/guideSteps';

export interface ResumePoint {
  step: GuideStep;
  /** The number with which `gotoTaskAim` opens the step's screen. */
  jump?: number;
}

const TO_GOALS = 4;
const TO_STAGE = 10;

/** Looks up the start twice, as the first result may itself be a step that the campaign has passed. */
export const resumePoint = (saved: GuideStep) => startOfStretch(startOfStretch(saved).step);

function startOfStretch(saved: GuideStep): ResumePoint {
  const { map, largeLevel } = Data.barrierData;
  const awaitsWin = (section: number) => map === 1 && largeLevel <= section;
  const isBefore = (step: GuideStep) => GuideFirstStep.indexOf(saved) < GuideFirstStep.indexOf(step);

  if (awaitsWin(1)) return { step: 'Click_Battle_1' };
  if (awaitsWin(2)) return { step: 'Click_Battle_2' };
  if (isBefore('Click_Hero')) return { step: 'Click_Onhook' };
  if (isBefore('Click_Main_1')) return { step: 'Click_Hero' };
  if (saved === 'Click_Main_1' || awaitsWin(3)) return { step: 'Click_Battle_3' };
  if (isBefore('HeroGet_Close')) return { step: 'Click_Shop' };
  if (isBefore('Statue_Btn_2')) return { step: 'Click_Statue_1' };
  if (saved === 'Statue_Btn_2') return { step: saved, jump: TO_GOALS };
  if (awaitsWin(4)) return { step: 'Battle_Check_Hero_2', jump: TO_STAGE };
  return { step: isBefore('Sign_End') ? 'Click_Sign' : 'Click_Statue_2' };
}
