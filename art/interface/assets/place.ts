import { upTo } from '#config/numbers';
import { icon } from '../icons';
import { faces } from '../icons/faces';
import { inset } from '../icons/inset';
import { arenaBadge, guildCloth, guildSign, peakBadge } from '../icons/ranks';
import { nthOf, type Rule } from './rule';

export const placeRules: Rule[] = [
  ['arena/badge/badge_icon_*', arenaBadge, 150, upTo(10)],
  ['pvp/images/icon_badge*', peakBadge, 150, upTo(7)],
  ['pvp/images/record_tip_1', () => icon('rise'), 36],
  ['pvp/images/record_tip_2', () => icon('fall'), 36],

  ['corps/icons/icon_bg_*', guildCloth, 150, upTo(8)],
  ['corps/icons/icon_*', (n) => guildSign(n), 84, upTo(8)],
  [
    'corps/images/icon_box*',
    (n) => icon(nthOf(['chestWood', 'chestSilver', 'chestRare', 'chestEpic', 'chestLegend', 'chestGold'], n)),
    100,
    upTo(6),
  ],
  ['corps/emoji/chat_emoji_*', (n) => nthOf(Object.values(faces), n + 1)(), 60, upTo(15, 0)],
  ['corps/images/member_icon_*', (n) => icon(nthOf(['leader', 'deputy'], n)), 48, upTo(2)],
  ['task/task_box_1', () => icon('star'), 60],

  ['mainScene/btn_bag', () => inset(icon('backpack')), 84],
  ['mainScene/arrow_1', () => icon('arrowUp'), 44],
  ['mainScene/arrow_2', () => icon('arrowDown'), 44],
];
