/** Gifts, and the games of the festivals. */
import { color, shade } from '../../style';
import { box, disc, each, fill, soft, solid, stroke } from '../draw';
import { icon } from '../icons';
import { inset } from '../icons/inset';
import { anyBox } from '../icons/money';
import { division } from '../icons/ranks';
import { framed, ground, room } from './parts';
import { type Rule, to, turn } from './rule';

/** The dig: earth and rock fill their cell to the edge, finds lie in them. */
const earth = ['#a8683f', '#8d84a6'];
const cell = (paint: string, content = '') =>
  fill('M0 0H100V100H0Z', paint) +
  each(
    [
      [18, 22, 7],
      [74, 16, 5],
      [84, 70, 8],
      [30, 82, 6],
    ],
    ([x, y, r]) => fill(disc(x, y, r), shade(paint, 0.18)),
  ) +
  content;
const edge = (n: number) => (n > 2 ? color.ink : shade(earth[n - 1], 0.5));
const inEarth = (name: string, size = 0.74) =>
  cell(earth[0], inset(fill(disc(50, 54, 58, 54), shade(earth[0], 0.32)) + icon(name), size));
const rock = solid(soft([12, 40, 30, 10, 70, 8, 92, 36, 86, 82, 52, 94, 14, 84], 9), '#b3abc9', { cut: 8, rim: 4 });
const nugget = (size: number) =>
  cell(
    earth[0],
    inset(
      solid(soft([6, 66, 20, 30, 50, 12, 84, 28, 95, 66, 72, 90, 24, 88], 10), color.yellow, { cut: 9, rim: 5 }) +
        fill(soft([34, 38, 50, 30, 60, 42, 46, 52], 4), '#fff0a8'),
      size,
    ),
  );
const dig: Record<number, () => string> = {
  1: () => cell(earth[0]),
  2: () => cell(earth[1], rock),
  3: () => inEarth('pickaxe'),
  4: () => inEarth('drill'),
  5: () => inEarth('dynamite'),
  6: () => nugget(0.46),
  7: () => inEarth('gem'),
  8: () => inEarth('star'),
  9: () => inEarth('mitten'),
  10: () => inEarth('sack'),
  11: () => inEarth('minecart'),
  12: () => inEarth('gift'),
  13: () => cell(earth[1], rock + stroke('M52 10 42 36 60 50 44 68 56 92M42 36 20 46M60 50 86 58', color.ink, 5.5)),
  14: () => inEarth('present'),
  15: () => inEarth('wishStone'),
  16: () => inEarth('bauble'),
  17: () => inEarth('chestWood'),
  18: () => inEarth('chestGold'),
  19: () => nugget(0.66),
  20: () => nugget(0.9),
  21: () => inEarth('deerGrass'),
  100: () => fill('M0 0H100V100H0Z', color.night),
};

export const eventRules: Rule[] = [
  ['gift/cycle/images/cycle_box_*', anyBox, 130, to(20)],
  ['gift/nationalDay/images/national_box_*', (n) => icon(['sack', 'hatBox', 'chestGold'][n - 1]), 110, to(3)],
  ['gift/nationalDay/images/national_box_bg_*', framed, room, to(5)],
  ['dEgg/mine/gird_*', (n) => (dig[n] ?? dig[1])(), 100, Object.keys(dig).map(Number)],
  ['dEgg/mine/gird_line_*', (n) => fill('M0 0H100V10H0Z', edge(n)), [100, 10], [1, 2, 100]],
  ['dEgg/mine/gird_arraw_*', (n) => fill('M0 0H16V8Q8 8 8 16H0Z', edge(n)), [16, 16], [1, 2, 100]],
  [
    'dEgg/mine/gird_light_*',
    (n) =>
      fill(box(4, 4, 92, 92, 14), [color.green, color.red][n - 1], 'opacity=".45"') +
      stroke(box(4, 4, 92, 92, 14), [color.green, color.red][n - 1], 7),
    100,
    to(2),
  ],
  ...Object.entries({
    bomb: 'dynamite',
    fireBomb: 'fireBomb',
    timeBomb: 'timeBomb',
    hammer: 'hammer',
    doublePotion: 'doublePotion',
    fireBox: 'fireBox',
    spirit: 'spirit',
  }).map(([kind, one]): Rule => [`newYear/images/boss/icon_${kind}`, () => icon(one), 88]),
  ['newYear/images/boss/grid_*', (n) => ground(100, 100, [color.red, color.violet, '#c9a878'][n - 1]), 100, to(3)],
  ['newYear/rank/rank_icon_*', division, 110, to(8)],
  ['newYear/rank/rank_gift_*', (n) => icon(turn(['chestLegend', 'chestEpic', 'chestRare', 'chestWood'], n)), 84, to(4)],
];
