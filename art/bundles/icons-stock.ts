/** Coins, and the goods that are neither in `icons-goods` nor in `icons-rare-goods`. */
import { iconsNamed, iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';
import { everydayGoods } from './icons-goods';

const goods = Object.entries(picturesMatching(/^commonItem\/item\/common_(?!material|christmas_|year_|prop)/));

/** Goods whose icon is also used without a goods cell, as `images/icon/<name>`. */
const signs = [
  'bread',
  'swapStone',
  'eggShellGold',
  'petExperience',
  'revivalPotion',
  'crownCushion',
  'monthCard',
  'monthCardLarge',
];

export default {
  pictures: {
    ...iconsOf('money'),
    ...iconsNamed(signs),
    ...Object.fromEntries(goods.filter(([path]) => !(path in everydayGoods))),
  },
} satisfies Bundle;
