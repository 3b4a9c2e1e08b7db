/** The packs for a player's first purchases. Each is sold once, and only after the one before it. */
import { configFile } from '#config/index';
import type { Keeper } from '../../core/Keeper';
import { NOT_FOR_SALE } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { goodsOf } from '../../player/goods';
import { requireUnlocked } from '../../player/unlocks';

declare module '../../player/Player' {
  interface FeatureState {
    /** The number of these packs that the player has bought. */
    firstPay: number;
  }
}

export const keeper: Keeper = {
  start: () => ({ firstPay: 0 }),
  seed(player, _d, { name }) {
    if (name === 'payer') player.firstPay = configFile.firstReward.length;
  },
  records: ({ firstPay }) => ({ vip: { firstPay } }),
  products: configFile.firstReward.map(({ id, buyID, rewardType, rewardNum }) => ({
    key: buyID[0],
    check({ player }) {
      requireUnlocked(player, 'firstTopUp');
      if (id !== player.firstPay + 1) refuse(NOT_FOR_SALE);
    },
    deliver({ player }) {
      player.firstPay++;
      return goodsOf(rewardType, rewardNum);
    },
  })),
};
