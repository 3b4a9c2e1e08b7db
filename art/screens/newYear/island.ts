/** The floating island on which the board lies, in the measures of the page. */
import { box, each } from '../../interface/draw';
import { ellipse, solid as land, flat as patch, put, stroke as thread } from '../../scenery/draw';
import { cloud, flower } from '../../scenery/nature';
import { lantern } from '../../scenery/room';
import { sheep } from '../../scenery/things';
import { shade } from '../../style';

const lawn = '#a5d98a';
const earth = '#d9a98a';
const edges = { left: 4, right: 746, top: 536, bottom: 1184 };

const turf = () => {
  const { left, right, top, bottom } = edges;
  const hem = Array.from({ length: 11 }, (_, i) => right - ((right - left) * i) / 10);
  const fringe = hem
    .map((x, i) => (i ? `Q${x + 37} ${bottom + (i % 2 ? 46 : 26)} ${x} ${bottom - (i === 10 ? 40 : 0)}` : ''))
    .join('');
  const rock = [
    [60, 66],
    [130, 60],
    [214, 118],
    [300, 92],
    [392, 142],
    [480, 96],
    [560, 122],
    [640, 62],
    [704, 56],
  ].map(([x, y]) => [x, bottom + y]);
  const under = [[left + 6, bottom - 60], ...rock, [right - 6, bottom - 60]];
  return [
    land(`M${under.map(([x, y]) => `${x} ${y}`).join('L')}Z`, earth, { cast: [20, 8] }),
    land(
      `M${left} ${top + 70}Q${left} ${top} ${left + 80} ${top}H${right - 80}Q${right} ${top} ${right} ${top + 70}V${bottom - 40}${fringe}Z`,
      lawn,
      { cast: [0, 12] },
    ),
  ].join('');
};

/** The road between the cells. */
const road = () => {
  const way = box(78, 590, 594, 540, 26);
  return thread(way, '#b98a5e', 44) + thread(way, '#f0d9a4', 36);
};

/** A string of lanterns behind the cannon. */
const hung = [
  [190, 724, '#ffb3a0'],
  [268, 751, '#ffe08a'],
  [482, 751, '#a9ecd4'],
  [560, 724, '#bcd9ff'],
] as const;
const lights = () =>
  [
    each([142, 608], (x) =>
      put(
        x,
        0,
        land('M-7 900V692H7V900Z', '#c79c74', { cast: [4, 0] }) +
          land(ellipse(0, 690, 13), '#ffd36b', { cast: [4, 4] }),
      ),
    ),
    thread('M142 700Q375 830 608 700', '#7a5a86', 4),
    each(hung, ([x, y, glow]) => put(x, y, lantern(12, glow), { scale: 0.72 })),
  ].join('');

/** The yard on which the cannon stands. */
const yard = () =>
  [
    patch(ellipse(375, 900, 196, 78), shade(lawn, 0.1)),
    land(ellipse(375, 892, 190, 74), '#efe0ef', { cast: [0, 9] }),
    thread(ellipse(375, 890, 150, 54), '#d8c2de', 4),
    patch(ellipse(375, 910, 122, 20), '#cbb9cb'),
    put(190, 1034, sheep(), { scale: 0.86 }),
    each(
      [
        [560, 1030],
        [600, 946],
        [150, 950],
      ],
      ([x, y], i) => put(x, y, flower(['#ffd0dc', '#fff2b0', '#ffffff'][i])),
    ),
  ].join('');

const puff = (x: number, y: number, width: number) => put(x, y, cloud(width, '#efe2fb', '#cdb8ec'));

export const island = () => puff(96, 1262, 260) + puff(664, 1270, 280) + turf() + road() + yard() + lights();
