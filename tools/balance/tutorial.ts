/** The first four stages, and between them only what the hand points at. */
import { ShopBox } from '#game/data/tables';
import type { Account } from './Account';
import { type Try, tryStage } from './fighting';
import { EFFORT } from './habits';

type Request = Parameters<Account['call']>;

const AFTER_EACH_STAGE: Request[][] = [
  [],
  [['hangup_rewards_got'], ['hero_new_levelUp']],
  [['shop_buy', { uuid: ShopBox.LegendRecruit }], ['novice_got']],
  [['sign_got'], ['novice_got']],
];

export function playTutorial(account: Account, nextSeed: () => number): Try[] {
  return AFTER_EACH_STAGE.flatMap((requests) => {
    const tries = tryStage(account, nextSeed);
    if (!tries[0].win) throw new Error(`The tutorial's stage ${tries[0].stage.id} was lost.`);
    for (const request of requests) {
      account.call(...request);
      account.spend(EFFORT.guidedErrand);
    }
    return tries;
  });
}
