/** The summoning altar under the stars, with a bell. */
import { light } from '../../style';
import { clip, curve, dice, ellipse, flat, oval, overscan, put, sized, solid, stroke } from '../draw';
import { mover } from '../living';
import { flames, glints } from '../moving';
import { crystals, islet as rock } from '../nature';
import { bell, candle, pillar } from '../room';
import { star } from '../things';
import { shade } from '../tint';

const dusk = '#8d7fd6';
const stone = '#d5c9f0';

/** One arm of the swirl in the gate. */
const arm = (reach: number) => sized('M0 0C0.3 -0.36 0.9 -0.3 1 0.16C0.74 -0.06 0.4 -0.04 0 0Z', reach);

/** The swirl that turns in the gate. */
const whirl = () =>
  Array.from({ length: 7 }, (_, i) =>
    put(0, 0, flat(arm(176), i % 2 ? '#d3bbff' : '#ece0ff'), { turn: Math.round((i * 360) / 7) }),
  ).join('') + flat(ellipse(0, 0, 46), '#ffffff');

const gate = () =>
  solid(ellipse(375, 560, 250), stone, { cast: [18, 20] }) +
  stroke(ellipse(375, 560, 236), light(stone, 0.5), 5) +
  Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 12) * Math.PI * 2 - Math.PI / 2;
    return put(
      375 + Math.cos(angle) * 216,
      560 + Math.sin(angle) * 216,
      i % 3 ? flat(star(0, 0, 14, 4, 0.36), '#fff0b0') : solid(star(0, 0, 19), '#ffd36b', { cast: [3, 4], width: 2.5 }),
    );
  }).join('') +
  clip(
    ellipse(375, 560, 184),
    flat(ellipse(375, 560, 184), '#a17df0') + flat(curve(oval(375, 560, 158, 158, 12, 0.1, 3), true), '#b897fb'),
  ) +
  stroke(ellipse(375, 560, 184), shade(stone, 0.46), 4);

const candles = [
  [190, 838, 56],
  [232, 850, 36],
  [560, 840, 40],
  [524, 850, 62],
];

const hall = () => {
  const roll = dice(21);
  const stars = Array.from({ length: 40 }, () =>
    put(roll() * 750, roll() * 700, flat(star(0, 0, 5 + roll() * 8, 4, 0.36), '#fff3c4')),
  ).join('');
  const steps = [0, 1, 2]
    .map((i) => {
      const [x, y] = [110 - i * 46, 800 + i * 56];
      return (
        solid(
          `M${x + 14} ${y}H${736 - x}L${750 - x} ${y + 26}V${y + 56}H${x}V${y + 26}Z`,
          shade(stone, 0.1 + i * 0.02),
          { cast: [0, 0] },
        ) +
        solid(`M${x + 14} ${y}H${736 - x}L${750 - x} ${y + 26}H${x}Z`, light(stone, 0.35 - i * 0.1), { cast: [0, 0] })
      );
    })
    .join('');
  return (
    `<rect y="${-overscan}" width="750" height="${1334 + 2 * overscan}" fill="${dusk}"/>` +
    (
      [
        [480, '#9c8ee4'],
        [384, '#b0a1f0'],
        [306, '#cabbfa'],
      ] as const
    )
      .map(([r, fill]) => flat(ellipse(375, 560, r), fill))
      .join('') +
    stars +
    put(52, 880, pillar({ height: 470 })) +
    put(700, 880, pillar({ height: 330, broken: true })) +
    gate() +
    steps +
    put(108, 880, crystals({ height: 150, fill: '#e0bdfd' })) +
    put(650, 880, crystals({ height: 130, fill: '#b9dcff' })) +
    candles.map(([x, y, tall]) => put(x, y, candle(tall))).join('') +
    solid(`M-10 968H760V${1354 + overscan}H-10Z`, '#a596e2', { cast: [0, -12] }) +
    solid('M250 972H500L540 1070H210Z', '#f08f9c', {
      cast: [0, 0],
      detail: stroke('M262 982H488L522 1060H228Z', '#ffd9c4', 5),
    }) +
    stroke(ellipse(375, 1200, 290, 84), '#cbbcf8', 8) +
    stroke(ellipse(375, 1200, 236, 64), '#cbbcf8', 5)
  );
};

const islet = (width: number, fill: string) => {
  const height = width * 0.52;
  return (
    rock({ width, depth: width * 0.62, top: '#b7a6ea', earth: '#9484cf' }) + put(0, -2, crystals({ height, fill }))
  );
};

export const altar = {
  hall,
  movers: () => [
    mover('whirl', 'hall', 375, 560, whirl(), { turn: 14 }),
    glints(
      'hall',
      [
        [270, 470],
        [470, 450],
        [500, 620],
        [300, 660],
        [210, 250],
        [560, 190],
      ],
      { size: 15, paint: '#fff0b0' },
    ),
    mover('islet', 'hall', 110, 190, islet(130, '#cfe0ff'), { bob: [6, 6] }),
    mover('small-islet', 'hall', 652, 260, islet(110, '#f0c9fb'), { bob: [6, 7], phase: 0.4 }),
    candles.map(([x, y, tall], i) => flames('hall', x, y - tall - 6, undefined, { name: `flame-${i + 1}` })),
    mover('bell', 'hall', 375, 852, bell(), { sway: [2, 2.4] }),
  ],
};
