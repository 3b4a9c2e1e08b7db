/** Money and everyday goods. */
import { iconsOf, picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default {
  pictures: {
    ...iconsOf('goods', 'money', 'stock'),
    ...picturesMatching(/^commonItem\/item\/common_(?!material|christmas_|year_|prop)/),
  },
} satisfies Bundle;
