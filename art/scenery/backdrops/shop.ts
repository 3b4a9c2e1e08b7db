/** The inside of the trader's tent, with a cat on a cushion. */
import { napper } from '../beasts';
import { awning } from '../buildings';
import { box, edge, flat, overscan, put, solid, stroke } from '../draw';
import { crateOf } from '../farmyard';
import { mover } from '../living';
import { flames, glints, snores } from '../moving';
import { book, bottle, candle, cup, lantern, painting, planks, rug, shelf } from '../room';
import { barrel, crate, sheep } from '../things';
import { shade } from '../tint';

const [cloth, stripe] = ['#f99f92', '#fff3de'];
const wood = '#dfae80';

/** Cloth of the tent: stripes from the mast down the roof, then straight down the wall. */
const tent = () => {
  const width = 750 / 9;
  const sag = (x: number) => 300 + 46 * (1 - ((x - 375) / 375) ** 2);
  return Array.from({ length: 9 }, (_, i) => {
    const [a, b] = [i * width, (i + 1) * width];
    const [first, second] = i % 2 ? [stripe, cloth] : [cloth, stripe];
    const flap = `M${a} ${sag(a)}L${b} ${sag(b)}V${sag(b) + 30}A${width / 2} 34 0 0 1 ${a} ${sag(a) + 30}Z`;
    return (
      flat(`M${a} ${sag(a)}H${b}V900H${a}Z`, shade(first, 0.05)) +
      flat(`M375 -160L${a} ${sag(a) + 6}L${b} ${sag(b) + 6}Z`, first) +
      stroke(`M375 -160L${a} ${sag(a)}V860`, shade(cloth, 0.2), 3) +
      solid(flap, second, { cast: [0, 6], rim: edge(cloth) })
    );
  }).join('');
};

const inside = () =>
  `<rect y="${-overscan}" width="750" height="${1334 + 2 * overscan}" fill="${stripe}"/>` +
  tent() +
  shelf(140, 540, 240, wood, [
    [-90, bottle('#f58f8a', 70)],
    [-44, bottle('#9bd3f0', 54)],
    [0, bottle('#cbb2f0', 78)],
    [52, cup()],
    [98, candle(40)],
  ]) +
  shelf(610, 540, 240, wood, [
    [-96, book('#82b6ee', 56, 18)],
    [-76, book('#f58f8a', 62, 18)],
    [-56, book('#9ad08a', 50, 18)],
    [-10, bottle('#ffd36b', 66)],
    [38, bottle('#9ad08a', 50)],
    [88, cup('#dfe8f2')],
  ]) +
  shelf(140, 710, 240, wood, [
    [-74, crateOf('#f58f8a')],
    [0, crateOf('#ffd36b')],
    [74, crateOf('#9ad08a')],
  ]) +
  shelf(610, 710, 240, wood, [
    [-84, bottle('#9bd3f0', 60)],
    [-36, bottle('#f58f8a', 44)],
    [26, crateOf('#cbb2f0')],
    [92, candle(52)],
  ]) +
  painting(375, 540, 104, 112, '#bfe492', put(-4, 46, sheep(), { scale: 1.3 })) +
  planks(850, '#f3cfa2') +
  put(60, 930, barrel(), { scale: 1.5 }) +
  put(704, 930, crate(), { scale: 1.6 }) +
  rug(375, 1190, 330, 84, ['#82b6ee', '#fff3de']) +
  solid(box(70, 930, 610, 190, 12), wood, {
    cast: [20, 0],
    detail: stroke('M272 940V1130M476 940V1130', shade(wood, 0.22), 5),
  }) +
  solid(box(40, 890, 670, 50, 14), '#f6c993', { cast: [0, 16] }) +
  awning(70, 680, 938, 60, [cloth, stripe], 9) +
  put(118, 892, bottle('#cbb2f0', 66)) +
  put(168, 892, bottle('#f58f8a', 46)) +
  solid('M500 892Q488 872 512 872H650Q674 872 662 892Z', '#cbb2f0', { cast: [8, 5] }) +
  put(582, 878, napper());

export const shop = {
  inside,
  movers: () => [
    (
      [
        [375, 160, '#ffe38a'],
        [120, 110, '#ffc9a0'],
        [630, 110, '#c8e89c'],
      ] as const
    ).map(([x, length, glow], i) =>
      mover(`lantern-${i + 1}`, 'inside', x, -20, lantern(length, glow), { sway: [2, 4.4], phase: i * 0.3 }),
    ),
    flames('inside', 238, 494, undefined, { name: 'flame-left' }),
    flames('inside', 702, 652, undefined, { name: 'flame-right' }),
    snores('inside', 552, 822, { size: 0.7, paint: '#fffaf0' }),
    glints(
      'inside',
      [
        [96, 470],
        [600, 474],
        [660, 848],
      ],
      { size: 13 },
    ),
  ],
};
