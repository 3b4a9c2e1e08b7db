import { upTo } from '#config/numbers';
import { icon } from '../icons';
import { anyBox } from '../icons/money';
import { framed, frameSize } from './parts';
import type { Rule } from './rule';

export const eventRules: Rule[] = [
  ['gift/cycle/images/cycle_box_*', anyBox, 130, upTo(20)],
  [
    'gift/nationalDay/images/national_box_*',
    (n) => icon(['chestRare', 'chestEpic', 'chestLegend'][n - 1]),
    110,
    upTo(3),
  ],
  ['gift/nationalDay/images/national_box_bg_*', framed, frameSize, upTo(5)],
];
