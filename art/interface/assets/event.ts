import { icon } from '../icons';
import { anyBox } from '../icons/money';
import { framed, frameSize } from './parts';
import { type Rule, to } from './rule';

export const eventRules: Rule[] = [
  ['gift/cycle/images/cycle_box_*', anyBox, 130, to(20)],
  ['gift/nationalDay/images/national_box_*', (n) => icon(['chestRare', 'chestEpic', 'chestLegend'][n - 1]), 110, to(3)],
  ['gift/nationalDay/images/national_box_bg_*', framed, frameSize, to(5)],
];
