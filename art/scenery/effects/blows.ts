/** The effects of blows that land. `t` runs from 0 to 1. */
import { flat, times } from '../../paint';
import { color } from '../../style';
import {
  blast,
  cloudlet,
  disc,
  during,
  flame,
  hoop,
  inked,
  move,
  pop,
  settle,
  shard,
  smoke,
  spot,
  star,
  streak,
  turnOf,
  twinkle,
} from './shapes';

const evenodd = 'fill-rule="evenodd"';
const rays = (count: number, draw: (angle: number, i: number) => string) =>
  times(count, (i) => draw(turnOf(i / count), i));

/** Star that jumps out, opens from within and is gone before it gets thin. */
function bang(t: number, radius: number, [outer, inner]: string[], { points = 9, seed = 1 } = {}) {
  const r = radius * (t < 0.08 ? 0.55 : 0.86 + 0.2 * settle(during(t, 0.08, 0.6)));
  const hole = during(t, 0.34, 0.9);
  if (hole > 0.72) return '';
  const turn = t * 0.5;
  return (
    inked(blast(r, { points, hole, turn, seed }), outer, 7, evenodd) +
    (hole < 0.5 ? flat(blast(r * 0.76, { points, hole: hole * 1.32, turn, seed }), inner, evenodd) : '') +
    (t < 0.34 ? flat(blast(r * 0.5, { points, turn, seed }), color.white) : '')
  );
}

/** Pointed splinters that fly off and shorten. */
const splinters = (t: number, count: number, near: number, far: number, width: number, paints: string[], turn = 0.3) =>
  t < 0.1 || t > 0.94
    ? ''
    : rays(count, (angle, i) => {
        const from = near + (far - near) * settle(during(t, 0.1, 0.9)) * (i % 2 ? 1 : 0.84);
        return inked(
          streak(
            angle + turn,
            from,
            from + (far - near) * 0.75 * (1 - t) + 14,
            (i % 2 ? width : width * 0.7) * (1 - t * 0.55),
          ),
          paints[i % paints.length],
          4.5,
        );
      });

/** Dust that stays when the blow is over; it spreads and shrinks. */
const remains = (t: number, count: number, reach: number, radius: number, [fill, shadow]: string[], lift = 0) =>
  t < 0.5
    ? ''
    : rays(count, (angle, i) => {
        const [x, y] = spot(angle + 0.4, reach * (0.5 + 0.5 * settle(during(t, 0.5, 1))), lift ? 0.5 : 1);
        return cloudlet(
          x,
          y - lift * during(t, 0.5, 1) * (1 + (i % 3) * 0.5),
          radius * [1, 0.72, 0.86][i % 3] * (1 - during(t, 0.72, 1.12)),
          fill,
          shadow,
          i + 1,
          4.5,
        );
      });

export const hit = (t: number) =>
  splinters(t, 7, 70, 116, 20, [color.white, color.yellow]) +
  remains(t, 5, 82, 25, [color.white, '#e9cfc0']) +
  bang(t * 0.92, 84, [color.yellow, '#ffef9c']) +
  rays(3, (angle, i) =>
    t > 0.55
      ? move(
          ...spot(angle - 0.5, 46 + 70 * settle(during(t, 0.5, 1))),
          inked(star(22), i ? color.yellow : color.white, 4.5),
          {
            turn: t * 140,
            scale: 1.1 - during(t, 0.7, 1.1) * 0.7,
          },
        )
      : '',
  );

export const hitCritical = (t: number) =>
  remains(t, 7, 132, 36, [color.white, '#e9cfc0']) +
  splinters(t, 9, 112, 176, 28, [color.yellow, color.white, color.orange], 0.2) +
  bang(t * 0.96, 138, [color.red, color.orange], { points: 12, seed: 4 }) +
  bang(t, 92, [color.yellow, '#fff0a6'], { points: 9, seed: 2 }) +
  rays(5, (angle, i) =>
    t > 0.24
      ? move(
          ...spot(angle - 1.2, 64 + 100 * settle(during(t, 0.2, 1))),
          inked(star(30), i % 2 ? color.white : color.yellow, 5),
          {
            turn: i * 40 + t * 160,
            scale: 1.1 - during(t, 0.62, 1.1),
          },
        )
      : '',
  );

/** Crescent that runs round and thins out behind. */
export function slash(t: number) {
  const [from, to] = [-2.5 + 4.1 * during(t, 0.3, 1) ** 1.3, -2.5 + 4.3 * settle(during(t, -0.1, 0.6))];
  const moon = (radius: number, width: number) => {
    const steps = 18;
    const edge = (grow: number) =>
      Array.from({ length: steps + 1 }, (_, i) =>
        spot(from + ((to - from) * i) / steps, radius + grow * width * Math.sin((Math.PI * i) / steps) ** 0.8),
      );
    const points = [...edge(0.35), ...edge(-0.65).reverse()].map(
      ([x, y]) => `${x.toFixed(1)} ${(y * 0.74).toFixed(1)}`,
    );
    return `M${points.join('L')}Z`;
  };
  const fade = 1 - during(t, 0.5, 1.1);
  const tip = spot(to, 104);
  return to - from < 0.16
    ? ''
    : move(
        0,
        0,
        inked(moon(104, 62 * fade), color.blue, 5) +
          flat(moon(106, 40 * fade), '#bfe9ff') +
          flat(moon(108, 20 * fade), color.white) +
          (t > 0.15 && t < 0.8 ? move(tip[0], tip[1] * 0.74, inked(twinkle(30 * fade), color.white, 4)) : ''),
        { turn: -24 },
      );
}

export const fireBurst = (t: number) =>
  rays(7, (angle, i) =>
    t > 0.45
      ? cloudlet(...spot(angle, 44 + 66 * t), 26 * (1 - during(t, 0.55, 1.1)), '#8a6a80', '#5e4562', i + 1, 4)
      : '',
  ) +
  rays(8, (angle, i) => {
    const size = (i % 2 ? 23 : 17) * (1 - during(t, 0.45, 1)) * pop(during(t, 0.05, 0.3));
    const [x, y] = spot(angle + 0.2, 34 + 82 * settle(t));
    return size < 3
      ? ''
      : move(x, y, inked(flame(size), i % 2 ? color.orange : color.red, 4) + flat(flame(size * 0.5), color.yellow), {
          turn: (angle + 0.2) * 57.3 + 90,
        });
  }) +
  (t < 0.75
    ? inked(smoke(90 * pop(during(t, -0.15, 0.4)) * (1 - during(t, 0.4, 0.8) * 0.75), 3, 9), color.red, 6) +
      flat(smoke(70 * pop(during(t, -0.15, 0.4)) * (1 - during(t, 0.4, 0.78)), 4, 8), color.orange) +
      flat(smoke(46 * pop(during(t, -0.15, 0.35)) * (1 - during(t, 0.3, 0.65)), 5, 7), color.yellow) +
      (t < 0.4 ? flat(disc(24 * (1 - t * 2)), color.white) : '')
    : '');

export const iceBurst = (t: number) =>
  rays(9, (angle, i) => {
    const grown = pop(during(t, -0.1 + (i % 3) * 0.06, 0.35));
    const flight = settle(during(t, 0.5, 1)) * 66;
    const length = [106, 74, 90][i % 3] * grown * (1 - during(t, 0.6, 1.05));
    const [x, y] = spot(angle, flight);
    return length < 8
      ? ''
      : move(
          x,
          y,
          inked(shard(length, 36 * (length / 90)), '#8fd4fb', 5) +
            flat(`M${length * 0.1} 0L${length * 0.62} ${-length * 0.16}L${length * 0.92} 0Z`, '#e8f9ff'),
          { turn: (angle - 1.57) * 57.3 },
        );
  }) +
  (t < 0.6 ? inked(blast(38 * pop(during(t, -0.1, 0.3)), { points: 7, turn: 0.4 }), color.white, 5) : '') +
  rays(5, (angle, i) =>
    t > 0.35 && t < 0.97
      ? move(...spot(angle + 0.5, 60 + 70 * settle(t)), inked(twinkle(i % 2 ? 17 : 24), color.white, 3.5), {
          scale: 1 - during(t, 0.6, 1),
        })
      : '',
  );

/** Lightning that falls from above and stands for a moment. It strikes at 0,0. */
export function lightning(t: number, frame: number) {
  const zig = [
    [-14, -236],
    [58, -236],
    [24, -158],
    [70, -164],
    [20, -82],
    [56, -88],
    [0, 18],
    [-2, -46],
    [-46, -36],
    [-10, -116],
    [-58, -106],
  ];
  const path = (grow: number) =>
    `M${zig.map(([x, y], i) => `${(x * grow + Math.sin(frame * 9 + i * 5) * 5).toFixed(1)} ${y}`).join('L')}Z`;
  const width = frame === 0 ? 0.5 : 1 - during(t, 0.45, 0.85);
  const ground = bang(during(t, 0.05, 1), 96, [color.yellow, '#fff0a6'], { points: 8, seed: 6 });
  const bits = rays(5, (angle, i) =>
    t > 0.3 && t < 0.95
      ? move(
          ...spot(angle, 56 + 56 * t, 0.6),
          inked('M-4 -15L10 -15L3 -3L12 -3L-6 16L-1 2L-10 2Z', i % 2 ? color.white : color.yellow, 3.5),
          {
            scale: 2.2 - t * 1.3,
            turn: i * 50,
          },
        )
      : '',
  );
  const smoke = remains(t, 5, 78, 46, ['#f4ecfb', '#b7a3cc'], 62);
  return (
    smoke +
    move(0, 0, ground, { scale: 0.62, wide: 1 }) +
    bits +
    (width > 0.3
      ? inked(path(width), frame % 2 ? color.white : color.yellow, 6) +
        (frame % 2 ? '' : flat(path(width * 0.42), color.white))
      : '')
  );
}

/** A green cloud with eyes. */
export function poisonPuff(t: number) {
  const size = pop(during(t, -0.15, 0.35)) * (1 - during(t, 0.7, 1.1));
  const [fill, shadow] = ['#a5e04e', '#6db53c'];
  const around = rays(6, (angle, i) =>
    cloudlet(...spot(angle + i * 0.1, 40 + 26 * settle(t), 0.72), (i % 2 ? 34 : 27) * size, fill, shadow, i + 2),
  );
  const bubbles = [
    [-46, 0.2],
    [10, 0.35],
    [48, 0.1],
  ]
    .map(([x, late], i) => {
      const rise = during(t, late, 1);
      return rise > 0 && rise < 1
        ? move(
            x,
            -30 - rise * 84,
            inked(disc(13 - i * 2), '#d6f58a', 4) + flat(disc(3.5), color.white, 'transform="translate(-4 -4)"'),
          )
        : '';
    })
    .join('');
  const face =
    size > 0.4
      ? move(
          0,
          -4,
          inked('M-30 2C-32 -34 32 -34 30 2Q30 16 17 18V30H-17V18Q-30 16 -30 2Z', '#f4ffd4', 4.5) +
            flat(
              'M-20 2a8 9 0 1 0 16 0a8 9 0 1 0 -16 0ZM4 2a8 9 0 1 0 16 0a8 9 0 1 0 -16 0ZM-3 18l3 -7l3 7Z',
              color.ink,
            ),
          { scale: size * 0.9, turn: Math.sin(t * 9) * 9 },
        )
      : '';
  return around + cloudlet(0, 0, 50 * size, fill, shadow, 9) + face + bubbles;
}

/** The puff of smoke in which a defeated figure vanishes, with its ghost rising out of the top. */
export function deathSmoke(t: number) {
  const size = pop(during(t, -0.12, 0.3)) * (1 - during(t, 0.5, 1.02));
  const puffs = rays(7, (angle, i) =>
    cloudlet(...spot(angle, 30 + 62 * settle(t), 0.62), (i % 2 ? 40 : 31) * size, '#ffffff', '#d3c3e6', i + 3),
  );
  const rise = during(t, 0.25, 1);
  const ghost =
    rise > 0
      ? move(
          Math.sin(t * 8) * 9,
          -10 - rise * 92,
          inked('M-25 28V-8A25 27 0 0 1 25 -8V28Q17 38 9 28Q0 18 -9 28Q-17 38 -25 28Z', color.white, 4.5) +
            flat(
              'M-12 -8a4.5 6 0 1 0 9 0a4.5 6 0 1 0 -9 0ZM4 -8a4.5 6 0 1 0 9 0a4.5 6 0 1 0 -9 0ZM-4 8a4.5 5.5 0 1 0 9 0a4.5 5.5 0 1 0 -9 0Z',
              color.ink,
            ) +
            move(0, -44, hoop(17, 5, color.yellow, { squash: 0.36, width: 3.5 })),
          { scale: pop(during(t, 0.22, 0.5)) * (1 - during(t, 0.86, 1.15)) },
        )
      : '';
  return puffs + cloudlet(0, 0, 56 * size, '#ffffff', '#d3c3e6', 8) + ghost;
}

export const snowSplat = (t: number) =>
  (t < 0.55 ? inked(smoke(64 * pop(during(t, -0.1, 0.35)), 4, 8), color.white, 5) : '') +
  rays(8, (angle, i) => {
    const [x, y] = spot(angle, 44 + (i % 2 ? 56 : 80) * settle(t));
    return move(x, y + 24 * t * t, inked(disc(i % 2 ? 20 : 14), color.white, 4.5), { scale: 1.1 - during(t, 0.4, 1) });
  });
