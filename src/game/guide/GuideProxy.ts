/** The steps of the first guide: what each points at, and what follows it. Its lines come from the configuration. */
import { findActive, type Node } from '#engine';
import { Data } from '#game/data/Data';
import type { GuideStep } from '#game/data/guideSteps';
import { getGoodsNum } from '#game/data/lookups/goods';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export interface StepPlan {
  /** Left out, the step waits for a fight to be won, or for any tap. */
  target?(): Node | null | undefined;
  /** The narrator speaks, with her counter so far above the middle of the screen. */
  talkAt?: number;
  /** The next step is drawn at once; or it comes with the screen that the tap opens, and nothing is tapped until then. */
  follows?: 'next' | 'screen';
  /** The tap sends a request, and is asked for again if that comes to nothing. */
  asks?: boolean;
  /** For a tap that costs something: it is not asked for again once its request turns out to have acted. */
  isDone?(): boolean;
  undimmed?: boolean;
  /** Widens the hole on all sides. */
  margin?: number;
}

const named = (path: string) => () => findActive(path);
const fightScreen = () =>
  UIView._ins.getViewComponent<{ guideStartNode: Node; guideSelectItem1?: Node }>(ViewType.FightView);

const challenge: StepPlan = { target: named('BattleView/challenge'), talkAt: -150, follows: 'screen' };
const pickHero: StepPlan = { target: () => fightScreen()?.guideSelectItem1, talkAt: 50, follows: 'next' };
const startFight: StepPlan = { target: () => fightScreen()?.guideStartNode, follows: 'next', asks: true };
const homeTab: StepPlan = { target: named('MenuNode/btn_battle'), talkAt: -100, follows: 'next' };
const goals: StepPlan = { target: named('BattleView/goal'), talkAt: 100, follows: 'screen' };
const claimGoal: StepPlan = { target: named('StatueView/claim'), asks: true };

export const GuideMapData: Record<GuideStep, StepPlan> = {
  Click_Battle_1: challenge,
  Battle_Click_1: { ...startFight, talkAt: 50 },
  Battle_End_1: {},

  Click_Battle_2: challenge,
  Battle_Check_Hero_1: pickHero,
  Battle_Click_2: { ...startFight, talkAt: 50 },
  Battle_End_2: {},

  Click_Onhook: { target: named('BattleView/chest'), talkAt: 80, follows: 'screen', asks: true },
  Onhook_Btn: { target: named('OnhookView/collect'), talkAt: -420, follows: 'next', asks: true },
  Click_Hero: { target: named('MenuNode/btn_card'), talkAt: -250, follows: 'screen' },
  Hero_Levelup: {
    target: named('HeroView/lvUpBtnGuide'),
    talkAt: -100,
    asks: true,
    isDone: () => Data.TeamData.level > 1,
  },
  Click_Main_1: homeTab,

  Click_Battle_3: challenge,
  Battle_Click_3: startFight,
  Battle_End_3: {},

  Click_Shop: { target: named('MenuNode/btn_shop'), talkAt: -250, follows: 'screen' },
  Click_HeroBox: {
    target: () => UIView._ins.getViewComponent<{ btnHeroBoxOne?: Node }>(ViewType.ShopView)?.btnHeroBoxOne,
    talkAt: -50,
    asks: true,
    isDone: () => getGoodsNum('legendScroll') === 0,
  },
  HeroGet_Close: {
    target: () => UIView._ins.getViewComponent<{ btnClose: Node }>(ViewType.ShopHeroGetView)?.btnClose,
    follows: 'next',
  },
  Click_Main_2: homeTab,

  Click_Statue_1: goals,
  Statue_Btn_1: claimGoal,
  Statue_Btn_2: { target: named('StatueView/go'), talkAt: 200, follows: 'screen' },
  Battle_Check_Hero_2: pickHero,
  Battle_Click_4: startFight,
  Battle_End_4: {},

  Click_Sign: { target: named('BattleView/signBtn'), talkAt: 50, follows: 'screen' },
  Sign_Btn: { target: named('SignView/claim'), talkAt: 200, asks: true },
  Sign_End: { target: named('SignView/close'), talkAt: 200, follows: 'next', margin: 100 },

  Click_Statue_2: goals,
  Statue_Btn_3: { ...claimGoal, undimmed: true },
  Statue_Btn_4: { target: named('StatueView/go'), undimmed: true },
};
