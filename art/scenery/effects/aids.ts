/** What helps, protects, rewards or merely celebrates. `t` runs from 0 to 1. */
import { times } from '../../paint';
import { color } from '../../style';
import { dice } from '../draw';
import {
  arrow,
  cloudlet,
  disc,
  during,
  hoop,
  inked,
  move,
  plain,
  plus,
  pop,
  settle,
  spot,
  star,
  streak,
  turnOf,
  twinkle,
} from './shapes';

export const heal = (t: number) =>
  (t < 0.9
    ? move(0, 88, hoop(40 + 64 * settle(t), 26 * (1 - during(t, 0.2, 0.95)), color.green, { squash: 0.34 }))
    : '') +
  times(5, (i) => {
    const rise = during(t, i * 0.07, 0.62 + i * 0.09);
    const size = pop(during(rise, 0, 0.4)) * (1 - during(rise, 0.7, 1));
    return size > 0.05
      ? move(
          [-58, 42, -8, 66, -36][i],
          70 - rise * [130, 150, 176, 108, 90][i],
          inked(plus([25, 21, 32, 16, 17][i]), color.green, 5) + plain(plus([25, 21, 32, 16, 17][i] * 0.55), '#d6ffb0'),
          { scale: size },
        )
      : '';
  }) +
  times(4, (i) =>
    t > 0.2
      ? move([70, -74, 22, -20][i], [10, -40, -96, 40][i] - t * 30, inked(twinkle(17), color.white, 3.5), {
          scale: Math.max(0, Math.sin((t * 1.4 + i * 0.3) * Math.PI)),
        })
      : '',
  );

/** Circles over a dizzy head; loops. */
export function stunStars(t: number) {
  const seats = [0, 1, 2].map((i) => ({ i, angle: turnOf(t / 3 + i / 3) }));
  const draw = ({ angle }: { angle: number }) => {
    const near = (Math.sin(angle) + 1) / 2;
    return move(
      Math.cos(angle) * 62,
      Math.sin(angle) * 17,
      inked(star(25), color.yellow, 5) + plain(star(12), '#fff0a6', 'transform="translate(-2 -2)"'),
      { scale: 0.66 + near * 0.42, turn: Math.cos(angle) * 22 },
    );
  };
  const track = (half: number) =>
    `<path d="M-62 0A62 17 0 0 ${half} 62 0" fill="none" stroke="#fff" stroke-width="5" stroke-dasharray="3 13" stroke-linecap="round"/>`;
  const [back, front] = [
    seats.filter(({ angle }) => Math.sin(angle) < 0),
    seats.filter(({ angle }) => Math.sin(angle) >= 0),
  ];
  return track(1) + back.map(draw).join('') + track(0) + front.map(draw).join('');
}

/** Bar of light with round ends. */
const bar = (x: number, from: number, to: number, half: number, paint: string, ink = 0) => {
  const d = `M${x - half} ${from}V${to}A${half} ${half} 0 0 1 ${x + half} ${to}V${from}A${half} ${half} 0 0 1 ${x - half} ${from}Z`;
  return ink ? inked(d, paint, ink) : plain(d, paint);
};

export const levelUp = (t: number) => {
  const bars = [
    [-62, 0.1, 13, 190],
    [62, 0.16, 13, 170],
    [-34, 0.02, 19, 270],
    [36, 0.06, 19, 250],
    [0, 0, 26, 310],
  ]
    .map(([x, late, half, tall]) => {
      const [head, tail] = [settle(during(t, late - 0.1, late + 0.42)), settle(during(t, late + 0.4, late + 0.86))];
      const [top, foot] = [140 - tall * head, 140 - tall * tail];
      return foot - top < half
        ? ''
        : bar(x, foot, top, half, color.yellow, 5) + bar(x - half * 0.16, foot, top + 3, half * 0.5, '#fff6c4');
    })
    .join('');
  return (
    move(0, 146, hoop(70 + 56 * settle(t), 30 * (1 - during(t, 0.3, 0.9)), color.yellow, { squash: 0.32 })) +
    bars +
    times(3, (i) => {
      const rise = during(t, 0.08 + i * 0.14, 0.66 + i * 0.16);
      return rise > 0 && rise < 1
        ? move(
            [0, -66, 68][i],
            100 - rise * 240,
            inked(arrow([46, 30, 30][i]), color.green, 5.5) + plain(arrow([25, 15, 15][i]), '#d6ffb0'),
            {
              scale: pop(during(rise, 0, 0.3)) * (1 - during(rise, 0.8, 1)),
            },
          )
        : '';
    }) +
    times(6, (i) => {
      const rise = during(t, i * 0.08, 0.5 + i * 0.1);
      return rise > 0 && rise < 1
        ? move(
            [-106, 102, -86, 110, -114, 84][i],
            110 - rise * [200, 230, 160, 140, 90, 260][i],
            inked(i % 2 ? twinkle(27) : star(23), i % 2 ? color.white : color.yellow, 4.5),
            { scale: 1 - rise * 0.7 },
          )
        : '';
    })
  );
};

/** Opens under somebody who is called; the figure appears while it is widest. */
export const summonLight = (t: number) => {
  const open = pop(during(t, -0.1, 0.4)) * (1 - during(t, 0.75, 1.03));
  const blades = [0, 6, 1, 5, 2, 4, 3].map((i) => {
    const flicker = Math.sin(t * 16 + i * 2.3) * 16;
    const angle = -Math.PI / 2 + (i - 3) * 0.24;
    const reach = [150, 210, 236, 300, 236, 210, 150][i] + flicker;
    return move(
      (i - 3) * 30,
      104,
      inked(streak(angle, 0, reach, 46), i % 2 ? '#c79dff' : '#ecdcff', 5) +
        plain(streak(angle, 20, reach * 0.86, 18), color.white),
    );
  });
  return open < 0.06
    ? ''
    : move(0, 104 * (1 - open), blades.join(''), { scale: open }) +
        move(
          0,
          104,
          inked(disc(134 * open, 38 * open), color.violet, 6) +
            plain(disc(106 * open, 28 * open), '#d9bcff') +
            plain(disc(70 * open, 16 * open), color.white),
        ) +
        times(7, (i) =>
          move(
            [-126, -84, -34, 40, 94, 130, 4][i],
            64 - ((t * 260 + i * 90) % 250),
            inked(i % 2 ? twinkle(28) : star(20), i % 3 ? color.yellow : color.white, 4.5),
            { scale: open * 0.9 },
          ),
        );
};

/** Coin turned about its upright axis; `turn` 0 shows its face. */
const coin = (r: number, turn: number) => {
  const face = Math.abs(Math.cos(turn)) * 0.82 + 0.18;
  return (
    inked(disc(r * face, r), '#e8941f', 5) +
    plain(
      disc(r * face * 0.82, r * 0.84),
      color.yellow,
      `transform="translate(${(-r * 0.07 * face).toFixed(1)} ${(-r * 0.05).toFixed(1)})"`,
    ) +
    (face > 0.5 ? move(0, 0, plain(star(r * 0.46), '#fff0a6'), { wide: face }) : '')
  );
};

/** Each coin has its own throw: sideways, up, size. */
const throws = [
  [-96, 210, 30],
  [-58, 270, 24],
  [-20, 236, 34],
  [26, 290, 26],
  [62, 226, 30],
  [104, 256, 24],
  [-134, 170, 24],
  [138, 176, 27],
  [4, 176, 24],
];

export const coinBurst = (t: number) =>
  (t < 0.35 ? inked(star(84 * pop(during(t, -0.1, 0.2)) * (1 - during(t, 0.15, 0.4)), 9, 0.6), color.white, 6) : '') +
  throws
    .map(([side, up, r], i) => {
      const size = 1 - during(t, 0.84, 1.04);
      return size > 0.05
        ? move(side * 1.2 * t ** 0.8, 60 - up * 2 * t + 360 * t * t, coin(r, t * 9 + i * 1.3), { scale: size })
        : '';
    })
    .join('');

export const stepDust = (t: number) =>
  times(4, (i) =>
    cloudlet(
      [-6, -24, 10, -38][i] - 34 * settle(t) * [0.4, 0.9, -0.3, 1.1][i],
      -6 - [8, 26, 14, 12][i] * t,
      [19, 15, 13, 10][i] * pop(during(t, -0.2 + i * 0.06, 0.3)) * (1 - during(t, 0.45, 1.1)),
      '#fffaf0',
      '#e2cbb0',
      i + 1,
      3,
    ),
  );

/** Turns slowly behind a prize; wide and narrow rays take turns, so it loops over two gaps. */
export const shineRays = (t: number) =>
  times(12, (i) => {
    const angle = turnOf((i + t * 2) / 12);
    const half = i % 2 ? 0.085 : 0.13;
    const [a, b, c, d] = [
      spot(angle - half * 0.7, 44),
      spot(angle - half, i % 2 ? 190 : 232),
      spot(angle + half, i % 2 ? 190 : 232),
      spot(angle + half * 0.7, 44),
    ].map((p) => p.map((v) => v.toFixed(1)).join(' '));
    return `<path d="M${a}L${b}L${c}L${d}Z" fill="${i % 2 ? '#fff3b0' : color.yellow}" fill-opacity="${i % 2 ? 0.75 : 0.85}"/>`;
  });

export function confetti(t: number) {
  const roll = dice(11);
  const paints = [color.red, color.yellow, color.green, color.blue, color.violet, color.orange];
  return times(26, (i) => {
    const [side, up, fall, spin] = [roll() * 2 - 1, 130 + roll() * 150, 190 + roll() * 120, roll() * 6];
    const size = 1 - during(t, 0.84, 1.05);
    if (size < 0.05) return '';
    const flat = Math.cos(t * 11 + spin) * 0.8;
    const bit = i % 4 === 3 ? inked(disc(11), paints[i % 6], 4) : inked('M-11 -15H11V15H-11Z', paints[i % 6], 4);
    return move(side * 170 * settle(Math.min(1, t * 1.3)), 70 - up * settle(Math.min(1, t * 1.6)) + fall * t * t, bit, {
      turn: spin * 60 + t * 240 * side,
      scale: size,
      wide: size * (Math.abs(flat) * 0.7 + 0.3),
    });
  });
}

/** Lies over a button as long as it wants to be pressed. */
export const buttonSparkle = (t: number) =>
  times(5, (i) => {
    const life = (t + i * 0.21) % 1;
    const size = Math.sin(Math.min(1, life * 1.6) * Math.PI);
    return size > 0.05
      ? move(
          [-92, 84, -38, 104, 28][i],
          [-26, -32, 30, 18, -38][i],
          inked(twinkle([25, 30, 19, 17, 16][i]), color.white, 3.5),
          { scale: size, turn: life * 50 },
        )
      : '';
  });
