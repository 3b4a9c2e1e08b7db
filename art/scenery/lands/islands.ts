/** Floating islands. */
import { at, ellipse, flat, put, repeatWidth, ridge, sky } from '../draw';
import { mover } from '../living';
import { clouds } from '../moving';
import { bush, cloud, cloudBank, flower, islet, tree } from '../nature';
import { balloon, sheep, sign } from '../things';
import { shade } from '../tint';
import { floor, level } from './ground';

const lawn = '#bdea9c';
const earth = '#e6b98f';
const deep = '#c2e6fb';
const pale = { top: '#cbeec2', earth: '#e6d0c6' };

/** The lower edge of the island that the troop walks on: torn earth, with air below it. */
function underside() {
  const hem = [
    [0, 142],
    [70, 108],
    [150, 164],
    [206, 232],
    [262, 162],
    [350, 116],
    [426, 176],
    [520, 132],
    [598, 200],
    [650, 252],
    [706, 172],
    [800, 114],
    [880, 178],
    [960, 142],
    [1030, 222],
    [1110, 152],
  ].map(([x, y]) => [x, level.low + y]);
  const lumps = Array.from({ length: 14 }, (_, i) =>
    at(
      (i * 173 + 60) % repeatWidth,
      level.low + 60 + ((i * 31) % 66),
      flat(ellipse(0, 0, 12 + (i % 3) * 5, 9 + (i % 3) * 3), shade(earth, 0.2)),
      {
        reach: 30,
      },
    ),
  ).join('');
  return (
    ridge(
      [
        [0, level.low + 38],
        [200, level.low + 30],
        [400, level.low + 42],
        [600, level.low + 32],
        [800, level.low + 40],
        [1000, level.low + 30],
      ],
      earth,
      { cast: [0, -10], tone: shade(earth, 0.24) },
    ) +
    lumps +
    ridge(hem, deep, { cast: [0, 0], rim: shade(earth, 0.46) })
  );
}

export const islands = {
  sky: () =>
    sky('#8fd3fb', '#fdf1f6') + flat(ellipse(130, 190, 58), '#fff3b8') + flat(ellipse(130, 190, 43), '#ffe58c'),
  far: () =>
    at(980, 396, islet({ ...pale, width: 240, depth: 130 })) +
    cloudBank(540, '#eaf2fc', 2) +
    cloudBank(572, '#ffffff', 3),
  middle: () =>
    at(880, 480, islet({ width: 220, depth: 140 }) + tree({ height: 170, seed: 5 })) +
    at(86, 640, tree({ height: 280, seed: 4 })) +
    at(1080, 640, tree({ height: 230, seed: 6 })),
  ground: () =>
    floor({ ground: lawn, road: '#f9edc8', seed: 24, texture: '', marks: [flower('#ffd0dc')] }) +
    underside() +
    at(760, 1240, cloud(330, '#ffffff', '#d5e6f8')) +
    at(1080, 1250, cloud(280, '#ffffff', '#d5e6f8')) +
    at(232, 670, sign()) +
    at(724, 672, bush({ width: 96 })),
  front: () => cloudBank(1262, '#dbe8fa', 3) + cloudBank(1296, '#ffffff', 5),
  movers: () => [
    clouds('sky', [
      [420, 150, 250],
      [880, 240, 300],
      [1100, 130, 160],
    ]),
    mover(
      'far-islet',
      'far',
      258,
      396,
      islet({ ...pale, width: 190, depth: 120 }) + tree({ height: 120, leaf: '#bce6b4' }),
      { bob: [5, 7] },
    ),
    mover(
      'lonely-islet',
      'far',
      690,
      300,
      put(0, 0, islet({ ...pale, width: 150, depth: 96 }) + sheep(), { scale: 0.9 }),
      {
        bob: [7, 6],
        phase: 0.4,
      },
    ),
    mover('balloon', 'middle', 404, 470, put(0, 0, balloon(), { scale: 0.82 }), { bob: [9, 8], sway: [2, 6.4] }),
    mover(
      'islet',
      'middle',
      596,
      500,
      islet({ width: 270, depth: 140 }) +
        put(-74, -4, tree({ height: 150 })) +
        put(20, -2, sheep()) +
        put(98, -4, flower('#ffd0dc')),
      {
        bob: [5, 6.4],
        phase: 0.6,
      },
    ),
    mover('low-cloud', 'ground', 330, 1250, cloud(300, '#ffffff', '#d5e6f8'), { drift: 5 }),
  ],
};
