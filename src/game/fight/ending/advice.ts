/** Where a player who has lost can get stronger. */
import { jumpToHeroView, jumpToOnHook } from '#game/common/jumps';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

/** Each jump starts from the home screen. */
export const ADVICE = {
  upgradeHeroes: { mark: 'heroes', text: 'BARRIER_LOSE_DESC_1', needs: ViewType.HeroView, jump: jumpToHeroView },
  improveGear: { mark: 'sword', text: 'BARRIER_LOSE_DESC_2', needs: ViewType.HeroEquipView, jump: jumpToHeroView },
  getResources: { mark: 'chestGold', text: 'BARRIER_LOSE_DESC_3', needs: ViewType.OnhookView, jump: jumpToOnHook },
};

export type Advice = keyof typeof ADVICE;

export const offeredAdvice = () => (Object.keys(ADVICE) as Advice[]).filter((one) => UIView.isBuilt(ADVICE[one].needs));
