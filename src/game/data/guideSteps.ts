/** The steps of the first tutorial. */

/** A step is saved by its index. The keys of the table `guideTalk` count the steps from 1. */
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
