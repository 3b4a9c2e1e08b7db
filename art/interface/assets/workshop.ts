/** What the workshop makes and works with. */
import { quality } from '../../style';
import { icon } from '../icons';
import { inset } from '../icons/inset';
import { forged, scrap, tool, ware } from '../icons/wares';
import { dim, framed, ground, plate, room, withSign } from './parts';
import { type Rule, to, turn } from './rule';

export const workshopRules: Rule[] = [
  ...Object.entries(forged).map(
    ([kind, name]): Rule => [
      `blacksmith/result_type_${kind}`,
      () => plate(quality[2]) + inset(ware(name, 6), 0.66),
      64,
    ],
  ),
  ...Object.entries(forged).map(
    ([kind, name]): Rule => [`blacksmith/images/dex_icon_${kind}`, () => ware(name, 2), 96],
  ),
  // The second figure names the kind, the last two the thing; kind 6 is what went wrong.
  [
    'blacksmith/equip/*',
    (n) =>
      forged[Math.floor(n / 100) % 10]
        ? ware(forged[Math.floor(n / 100) % 10], (n % 100) - 1)
        : turn(Object.values(scrap), n % 100)(),
    120,
    [...to(5).flatMap((kind) => to(30, 1).map((i) => 2000 + kind * 100 + i)), ...to(2605, 2601)],
  ],
  ['blacksmith/equip/bg_*', framed, room, to(5)],
  ['blacksmith/icons/tool_*_*', (n, tier) => tool(n, tier), 96, to(4), to(8)],
  [
    'blacksmith/icons/panel_*',
    (n) => ground(120, 120, turn(['#a9a3b8', '#d98a52', ...quality.slice(1), '#35c4b8'], n)),
    [120, 120],
    to(8),
  ],
  ['blacksmith/images/dex_image_1', () => dim(icon('codex')), 60],
  ['blacksmith/images/dex_image_2', () => withSign(icon('codex'), 'check'), 60],
  ['blacksmith/images/tool_btn_2', () => icon('arrowRight'), 60],
  ['blacksmith/images/tool_btn_3', () => icon('arrowLeft'), 60],
];
