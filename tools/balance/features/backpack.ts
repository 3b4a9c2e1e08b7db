/** Uses up what the bag holds. Of a choice box it takes the first choice. */
import { configFile } from '#config/index';
import { effort } from '../habits';
import type { Habit } from '.';

const USING = effort(3);

export const habit: Habit = {
  name: 'backpack',
  atLogin(account) {
    for (const [type, cnt] of Object.entries(account.shown.backpack.ceil)) {
      if (!cnt) continue;
      const choices = configFile.goodProps.find((box) => box.type === type)?.boxGoods;
      if (choices) account.call('backpack_prop', { type, cnt: choices.map((_, i) => (i === 0 ? cnt : 0)) });
      else account.call('backpack_exchange', { type, cnt });
      account.spend(USING);
    }
  },
};
