/** Takes the summoning page's free boxes: the day's own at once, those for a video at the end. */
import { ShopBox } from '#game/data/tables';
import type { Account } from '../Account';
import { shopEntry } from '../growing';
import { EFFORT } from '../habits';
import type { Habit } from '.';

const BOXES = [ShopBox.Gold, ShopBox.Diamond, ShopBox.Exp, ShopBox.EpicRecruit];

export const habit: Habit = {
  name: 'gifts',
  atLogin: (account) => claim(account),
  beforeLeaving: (account) => claim(account, { byVideo: true }),
};

function claim(account: Account, { byVideo = false } = {}) {
  for (const uuid of BOXES) {
    while (true) {
      const { firstFree = 0, remainCnt = 0 } = shopEntry(account, uuid);
      if (firstFree === 0 && !(byVideo && remainCnt > 0)) break;
      account.call('shop_buy', { uuid, useVideo: true });
      account.spend(firstFree > 0 ? EFFORT.goal : EFFORT.video);
    }
  }
}
