/** Where a player who has lost can get stronger. */
import { jumpToHeroView, jumpToShopView } from '#game/common/jumps';

/** Each jump starts from the home screen. */
export const ADVICE = {
  upgradeHeroes: { mark: 'heroes', text: 'BARRIER_LOSE_DESC_1', jump: jumpToHeroView },
  improveGear: { mark: 'sword', text: 'BARRIER_LOSE_DESC_2', jump: jumpToHeroView },
  getResources: { mark: 'chestGold', text: 'BARRIER_LOSE_DESC_3', jump: jumpToShopView },
};

export type Advice = keyof typeof ADVICE;
