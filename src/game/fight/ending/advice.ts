/** Where a player who has lost can get stronger. */
import { jumpToHeroView, jumpToShopView } from '#game/common/jumps';

/** Each has an icon, a text, and the way from the home screen to the place that helps. */
export const ADVICE = {
  upgradeHeroes: { mark: 'heroes', text: 'BARRIER_LOSE_DESC_1', jump: jumpToHeroView },
  improveGear: { mark: 'sword', text: 'BARRIER_LOSE_DESC_2', jump: jumpToHeroView },
  getResources: { mark: 'chestGold', text: 'BARRIER_LOSE_DESC_3', jump: jumpToShopView },
};

export type Advice = keyof typeof ADVICE;
