/** The hill of the golems: four ledges, one above the other. */
import { LEDGES } from '#game/dEgg/active/ledges';
import { each, fill, stroke } from '../../interface/draw';
import { mix } from '../../style';
import { put, sky } from '../draw';
import { clouds, falling, flake } from '../moving';
import { crystals, peak, pine } from '../nature';
import { igloo } from '../things';

const snow = '#f3f8ff';
const cliff = '#b9cdf0';
const fir = (x: number, y: number, height: number) => put(x, y, pine({ height, leaf: '#8fcabf', snow: '#f9fdff' }));

const ledge = ([x, y]: number[], i: number) => {
  const out = x < 375 ? -1 : 1;
  const w = 188;
  const edge = `M${x - out * w} ${y + 2}Q${x - out * w * 0.9} ${y - 46} ${x} ${y - 44}H${x + out * 260}V${y + 96}H${x + out * 40}Q${x - out * w * 0.9} ${y + 70} ${x - out * w} ${y + 2}Z`;
  const top = `M${x - out * w} ${y + 2}Q${x - out * w * 0.9} ${y - 46} ${x} ${y - 44}H${x + out * 260}V${y + 44}H${x + out * 40}Q${x - out * w * 0.9} ${y + 42} ${x - out * w} ${y + 2}Z`;
  return (
    fill(edge, mix(cliff, '#8fa8dc', i * 0.08)) +
    stroke(edge, '#8fa6d8', 3.5) +
    fill(top, snow) +
    stroke(top, '#a9bfe6', 3)
  );
};

const slope = () =>
  [
    put(150, 400, peak({ width: 420, height: 250, lean: -3 })) +
      put(640, 400, peak({ width: 380, height: 200, lean: 3 })) +
      put(390, 400, peak({ width: 330, height: 150 })),
    fill('M-10 400Q190 340 400 380T760 360V1540H-10Z', '#dfeafb') +
      stroke('M-10 400Q190 340 400 380T760 360', '#a9bfe6', 3.5),
    fir(60, 450, 190) + fir(146, 470, 130) + fir(700, 410, 120) + put(318, 452, crystals({ height: 84 })),
    each([3, 2, 1, 0], (i) => ledge(LEDGES[i], i)),
    fir(716, 660, 150) +
      fir(36, 826, 170) +
      put(60, 560, crystals({ height: 72 })) +
      put(404, 1022, crystals({ height: 64, fill: '#d3c2ff' })),
    fir(712, 1092, 220) + fir(628, 1120, 140) + put(500, 1090, igloo(), { scale: 0.72 }),
    fill('M-10 1136Q375 1086 760 1136V1540H-10Z', '#cfdff6') + stroke('M-10 1136Q375 1086 760 1136', '#a9bfe6', 3.5),
  ].join('');

export const hill = {
  sky: () => sky('#86b4ee', '#e7f1fc', { bottom: 420 }),
  slope,
  movers: () => [
    clouds('sky', [
      [110, 150, 170],
      [640, 226, 150],
    ]),
    falling('slope', 'flake', flake, { count: 12, deep: 1100, seconds: 20 }),
  ],
};
