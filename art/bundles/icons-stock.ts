/** The coins and goods of the other modes. */
import { iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';
import { everyday } from './icons-goods';

const goods = Object.entries(picturesMatching(/^commonItem\/item\/common_(?!material|christmas_|year_|prop)/));

export default {
  pictures: { ...iconsOf('money', 'stock'), ...Object.fromEntries(goods.filter(([path]) => !(path in everyday))) },
} satisfies Bundle;
