/** The steps of the first guide: what each points at, what the narrator says, and what follows. */
import { findActive, type Node } from '#engine';
import { Data } from '#game/data/Data';
import type { GuideStep } from '#game/data/guideSteps';
import { getGoodsNum } from '#game/data/lookups/goods';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export interface StepRecord {
  /** The control to tap. Left out, the step waits for a won fight, or for a tap anywhere. */
  TargetNode?(): Node | null | undefined;
  /** What the narrator says if the configuration has no line. Left out, she stays away. */
  Desc?: string;
  /** How far the narrator's counter stands above the middle of the screen, unless it would hide the control there. */
  PersonPos?: number;
  /** The next step follows the tap at once. Otherwise a screen starts it with `showGuide`. */
  IsAutoNext?: boolean;
  /** The tap opens a screen, and the next step comes with it. Until then all touches are blocked. */
  opensScreen?: boolean;
  /** The tap sends a request. If that fails, the step is shown again. */
  sendsRequest?: boolean;
  /** For a tap that costs something: whether its request has been carried out. Then the step is not shown again. */
  isDone?(): boolean;
  undimmed?: boolean;
  /** Makes the hole around the control larger on each side. */
  ExRect?: number;
}

const named = (path: string) => () => findActive(path);
const fightScreen = () =>
  UIView._ins.getViewComponent<{ guideStartNode: Node; guideSelectItem1?: Node }>(ViewType.FightView);

const challenge: StepRecord = {
  TargetNode: named('BattleView/challenge'),
  PersonPos: -150,
  opensScreen: true,
};
const pickHero: StepRecord = { TargetNode: () => fightScreen()?.guideSelectItem1, PersonPos: 50, IsAutoNext: true };
const startFight: StepRecord = {
  TargetNode: () => fightScreen()?.guideStartNode,
  IsAutoNext: true,
  sendsRequest: true,
};
const homeTab: StepRecord = { TargetNode: named('MenuNode/btn_battle'), PersonPos: -100, IsAutoNext: true };
const goals: StepRecord = { TargetNode: named('BattleView/goal'), PersonPos: 100, opensScreen: true };
const claimGoal: StepRecord = { TargetNode: named('StatueView/claim'), sendsRequest: true };

const GuideMapData: Record<GuideStep, StepRecord> = {
  Click_Battle_1: { ...challenge, Desc: 'GUIDE_1' },
  Battle_Click_1: { ...startFight, Desc: 'GUIDE_2', PersonPos: 50 },
  Battle_End_1: {},

  Click_Battle_2: { ...challenge, Desc: 'GUIDE_3' },
  Battle_Check_Hero_1: { ...pickHero, Desc: 'GUIDE_4' },
  Battle_Click_2: { ...startFight, Desc: 'GUIDE_5', PersonPos: 50 },
  Battle_End_2: {},

  Click_Onhook: {
    Desc: 'GUIDE_6',
    TargetNode: named('BattleView/chest'),
    PersonPos: 80,
    opensScreen: true,
    sendsRequest: true,
  },
  Onhook_Btn: {
    Desc: 'GUIDE_7',
    TargetNode: named('OnhookView/collect'),
    PersonPos: -420,
    IsAutoNext: true,
  },
  Click_Hero: { Desc: 'GUIDE_8', TargetNode: named('MenuNode/btn_card'), PersonPos: -250, opensScreen: true },
  Hero_Levelup: {
    Desc: 'GUIDE_9',
    TargetNode: named('HeroView/lvUpBtnGuide'),
    PersonPos: -100,
    sendsRequest: true,
    isDone: () => Data.TeamData.level > 1,
  },
  Click_Main_1: { ...homeTab, Desc: 'GUIDE_10' },

  Click_Battle_3: { ...challenge, Desc: 'GUIDE_11' },
  Battle_Click_3: startFight,
  Battle_End_3: {},

  Click_Shop: { Desc: 'GUIDE_12', TargetNode: named('MenuNode/btn_shop'), PersonPos: -250, opensScreen: true },
  Click_HeroBox: {
    Desc: 'GUIDE_13',
    TargetNode: () => UIView._ins.getViewComponent<{ btnHeroBoxOne?: Node }>(ViewType.ShopView)?.btnHeroBoxOne,
    PersonPos: -50,
    sendsRequest: true,
    isDone: () => getGoodsNum('legendScroll') === 0,
  },
  HeroGet_Close: {
    TargetNode: () => UIView._ins.getViewComponent<{ btnClose: Node }>(ViewType.ShopHeroGetView)?.btnClose,
    IsAutoNext: true,
  },
  Click_Main_2: { ...homeTab, Desc: 'GUIDE_14' },

  Click_Statue_1: { ...goals, Desc: 'GUIDE_15' },
  Statue_Btn_1: claimGoal,
  Statue_Btn_2: { Desc: 'GUIDE_16', TargetNode: named('StatueView/go'), PersonPos: 200, opensScreen: true },
  Battle_Check_Hero_2: { ...pickHero, Desc: 'GUIDE_17' },
  Battle_Click_4: startFight,
  Battle_End_4: {},

  Click_Sign: { Desc: 'GUIDE_18', TargetNode: named('BattleView/signBtn'), PersonPos: 50, opensScreen: true },
  Sign_Btn: {
    Desc: 'GUIDE_19',
    TargetNode: named('SignView/claim'),
    PersonPos: 200,
    sendsRequest: true,
  },
  Sign_End: {
    Desc: 'GUIDE_20',
    TargetNode: named('SignView/close'),
    PersonPos: 200,
    IsAutoNext: true,
    ExRect: 100,
  },

  Click_Statue_2: { ...goals, Desc: 'GUIDE_21' },
  Statue_Btn_3: { ...claimGoal, undimmed: true },
  Statue_Btn_4: { TargetNode: named('StatueView/go'), undimmed: true },
};

export const newGuide = { GuideMapData };
