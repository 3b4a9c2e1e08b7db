/** The parts of the first fights that only the tutorial needs. */
import { TROOP_SIZE } from '#game/battle/rules/formation';
import { isHero } from '#game/common/dealing/qualities';
import { listedHeroes } from '#game/common/heroFilter/heroOrder';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { GuideStep } from '#game/data/guideSteps';
import type { Rewards, Troop } from '#game/data/records';
import { ownTroop } from '#game/fight/troop/Teams';
import { LayerType } from '#game/module/LayerType';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

/** The first chapter's fights before this section cannot be left. */
const FIRST_FREE_SECTION = 5;
const EDITOR_STEPS: GuideStep[] = ['Battle_Click_1', 'Battle_Check_Hero_1', 'Battle_Click_3', 'Battle_Check_Hero_2'];
const FIGHT_STEPS: GuideStep[] = ['Battle_End_1', 'Battle_End_2', 'Battle_End_3', 'Battle_End_4'];

/** In these steps the hand points only at the start button, so the troop has to be complete. */
const TROOP_IS_SET: GuideStep[] = ['Battle_Click_1', 'Battle_Click_3'];
/** In these steps the hand first points at the list's first hero, who then joins the troop. */
const FIRST_JOINS: GuideStep[] = ['Battle_Check_Hero_1', 'Battle_Check_Hero_2'];

const isDue = (step: GuideStep) => tutorial.getGuideStep('GuideFirst') === step;

/**
 * Chooses all heroes for the fight, whatever was saved. The hero at whom the hand points is left out, since a tap on
 * him would remove him.
 */
export function fieldGuidedTroop(troop: Troop) {
  const isJoining = FIRST_JOINS.some(isDue);
  if (!isJoining && !TROOP_IS_SET.some(isDue)) return;
  const { heroes } = Data.HeroData;
  const [first] = listedHeroes({ by: 'campsite', value: 0 });
  const fielded = isJoining ? heroes.filter((hero) => hero !== first).slice(0, TROOP_SIZE - 1) : heroes;
  Object.assign(troop, ownTroop(fielded.map(({ uuid }) => uuid)));
}

export function guideThroughEditor() {
  for (const step of EDITOR_STEPS) tutorial.showGuide('GuideFirst', step);
}

export function isHeldByGuide() {
  const { map, largeLevel } = Data.barrierData;
  return map === 1 && largeLevel < FIRST_FREE_SECTION;
}

/**
 * Goes on to the next step before the win is reported, as the tutorial would block taps on the result. If the report is
 * lost, the home screen goes back to the fight.
 */
export function endGuidedFight() {
  if (FIGHT_STEPS.some(isDue)) tutorial.nextGuide('GuideFirst');
}

/** Presents the hero of the first win. Then that page, not the home screen, continues the tutorial. */
export function revealGuidedHero(rewards: Rewards) {
  const hero = rewardObjectToList(rewards).find(({ icon }) => isHero(icon));
  if (!hero || !isDue('Click_Battle_2')) return;
  Global.GuideStoped = true;
  UIView._ins.showView(ViewType.ShopHighQView, LayerType.uiLayer, hero);
}
