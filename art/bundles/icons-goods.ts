/** Money and everyday goods: the home screen waits for them. */
import { iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export const everydayGoods = picturesMatching(
  /^commonItem\/item\/common_(gold|diamond|exp|hang_exp|hero_exp|energy|crystal|hourglass|equip$|goal)/,
);

export default { pictures: { ...iconsOf('goods'), ...everydayGoods } } satisfies Bundle;
