/** The narrator's lines in the first guide. */
import { GuideFirstStep, type GuideStep } from '#game/data/guideSteps';
import type { TableShare } from './tableShare';

const [CALM, TALKING, HAPPY, SAD] = [1, 2, 3, 4];

/** The steps of the tutorial at which the narrator speaks, with her mood. Her texts are numbered in this order. */
const LINES: [GuideStep, number][] = [
  ['Click_Battle_1', HAPPY],
  ['Battle_Click_1', TALKING],
  ['Click_Battle_2', HAPPY],
  ['Battle_Check_Hero_1', TALKING],
  ['Battle_Click_2', CALM],
  ['Click_Onhook', TALKING],
  ['Onhook_Btn', CALM],
  ['Click_Hero', CALM],
  ['Hero_Levelup', TALKING],
  ['Click_Main_1', HAPPY],
  ['Click_Battle_3', SAD],
  ['Click_Shop', TALKING],
  ['Click_HeroBox', CALM],
  ['Click_Main_2', HAPPY],
  ['Click_Statue_1', TALKING],
  ['Statue_Btn_2', CALM],
  ['Battle_Check_Hero_2', TALKING],
  ['Click_Sign', TALKING],
  ['Sign_Btn', CALM],
  ['Sign_End', HAPPY],
  ['Click_Statue_2', SAD],
];

const guideTalk = Object.fromEntries(
  LINES.map(([step, guideNpcAnimation], index) => [
    `GuideFirst_${GuideFirstStep.indexOf(step) + 1}`,
    { key: `GUIDE_${index + 1}`, guideNpcAnimation },
  ]),
);

export const tables: TableShare = { guideTalk };
