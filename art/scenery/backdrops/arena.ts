/** The arena: four rows of spectators round the fighting ground. */
import { light } from '../../style';
import { dice, ellipse, flat, put, sky, solid, stroke } from '../draw';
import { flags } from '../lands/ground';
import { mover } from '../living';
import { clouds, pennant } from '../moving';
import { banner } from '../things';
import { shade } from '../tint';

const stone = '#f1dcc0';
const sand = '#f8e3b4';

/** One spectator, of whom only the round head shows. */
function fan(roll: () => number) {
  const fill = ['#f7b9a8', '#b9d8f0', '#cfe6a8', '#d9c5ee', '#fbdc9c', '#f4c3d4'][Math.floor(roll() * 6)];
  const look = (roll() - 0.5) * 6;
  const hop = roll() * 8;
  return put(
    0,
    -hop,
    (roll() > 0.7 ? stroke('M-18 6L-26 -22M18 6L26 -22', shade(fill, 0.3), 9) : '') +
      solid('M-22 26C-26 -6 -20 -24 0 -24C20 -24 26 -6 22 26Z', fill, { cast: [5, 4], width: 2.5 }) +
      [-7, 8]
        .map(
          (x) =>
            flat(ellipse(x + look * 0.5, -4, 4.6, 5.4), '#ffffff') + flat(ellipse(x + look, -3, 2.3, 2.9), '#5b4056'),
        )
        .join('') +
      (roll() > 0.5
        ? flat(ellipse(look * 0.6, 9, 5, 4.5), '#a05a6c')
        : stroke(`M${-5 + look * 0.6} 7q5 5 10 0`, '#a05a6c', 3)),
  );
}

const masts = [
  [60, 264],
  [220, 250],
  [375, 236],
  [530, 250],
  [690, 264],
];
const rows = [0, 1, 2, 3];
/** The height of a row of seats at `x`; rows sag in the middle. */
const seat = (x: number, row: number) => 364 + row * 74 + 29 * (1 - ((x - 375) / 385) ** 2);
/** Who sits where, row by row. */
const crowd = () => {
  const roll = dice(5);
  return rows.map((row) => Array.from({ length: 14 }, (_, i) => [-10 + i * 58 + (row % 2) * 29, fan(roll)] as const));
};
/** The seats in the first row whose spectators jump. */
const jumpers = [2, 4, 5, 8, 11];

const tier = (row: number) => {
  const y = 360 + row * 74;
  return solid(`M-10 ${y + 20}Q375 ${y + 78} 760 ${y + 20}V${y + 130}H-10Z`, light(stone, 0.12 - row * 0.03), {
    cast: [0, -9],
    tone: light(stone, 0.6),
  });
};
const stands = () =>
  crowd()
    .map(
      (fans, row) =>
        fans.map(([x, drawn], i) => (row === 3 && jumpers.includes(i) ? '' : put(x, seat(x, row), drawn))).join('') +
        (row < 3 ? tier(row) : ''),
    )
    .join('');

const ring = () =>
  tier(3) +
  solid('M-10 640Q375 716 760 640V770Q375 850 -10 770Z', stone, {
    cast: [0, 14],
    detail: Array.from({ length: 12 }, (_, i) =>
      stroke(`M${20 + i * 66} ${700 + (i % 3) * 20 + 40 * (1 - ((i - 5.5) / 6) ** 2)}h30`, shade(stone, 0.16), 5),
    ).join(''),
  }) +
  solid('M295 800V742A80 66 0 0 1 455 742V800Q375 812 295 800Z', '#8e6a84', { cast: [-12, 0] }) +
  stroke('M335 804V690M375 806V680M415 804V690M296 744H454', '#c9aab8', 8) +
  [130, 620].map((x) => put(x, 690, banner(x < 375 ? '#8fb9e8' : '#f58f8a', 84, 110))).join('') +
  flags([0, 600], [375, 640], 26, ['#ffd36b', '#f58f8a', '#8fb9e8', '#9ad08a']) +
  flags([375, 640], [750, 600], 26, ['#9ad08a', '#ffd36b', '#f58f8a', '#8fb9e8']) +
  solid('M-10 776Q375 850 760 776V1500H-10Z', sand, { cast: [0, -12], tone: light(sand, 0.5) }) +
  stroke(ellipse(375, 1010, 300, 110), shade(sand, 0.16), 9) +
  stroke('M375 900V1120', shade(sand, 0.16), 9) +
  [
    [120, 900],
    [640, 930],
    [80, 1180],
    [680, 1220],
    [300, 1260],
  ]
    .map(([x, y]) => flat(ellipse(x, y, 34, 9), shade(sand, 0.1)))
    .join('');

export const arena = {
  sky: () =>
    sky('#94cff5', '#f8efd8', { bottom: 420 }) + masts.map(([x, y]) => stroke(`M${x} 380V${y}`, '#b98a68', 8)).join(''),
  stands,
  ring,
  movers: () => [
    clouds('sky', [
      [150, 160, 220],
      [620, 120, 240],
    ]),
    masts.map(([x, y], i) => pennant('sky', x, y, i % 2 ? '#8fb9e8' : '#f58f8a', { size: 1.5, name: `flag-${i + 1}` })),
    jumpers.map((i) => {
      const [x, drawn] = crowd()[3][i];
      return mover(`fan-${i}`, 'stands', x, seat(x, 3) - 8, drawn, {
        bob: [9, 0.9 + (i % 3) * 0.14],
        phase: (i % 4) / 4,
      });
    }),
  ],
};
