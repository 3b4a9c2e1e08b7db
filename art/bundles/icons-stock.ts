/** The coins and goods of the other modes. */
import { iconsNamed, iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';
import { everyday } from './icons-goods';

const goods = Object.entries(picturesMatching(/^commonItem\/item\/common_(?!material|christmas_|year_|prop)/));

/** Those of the stock that also stand alone, as signs. */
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
    ...Object.fromEntries(goods.filter(([path]) => !(path in everyday))),
  },
} satisfies Bundle;
