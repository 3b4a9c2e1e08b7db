/** Effects that heal, protect, reward or celebrate. `t` runs from 0 to 1. */
import { flat, times } from '../../paint';
import { color } from '../../style';
import { dice } from '../draw';
import { cloudlet, disc, during, hoop, inked, move, plus, pop, settle, star, streak, turnOf, twinkle } from './shapes';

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
          inked(plus([25, 21, 32, 16, 17][i]), color.green, 5) + flat(plus([25, 21, 32, 16, 17][i] * 0.55), '#d6ffb0'),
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
      inked(star(25), color.yellow, 5) + flat(star(12), '#fff0a6', 'transform="translate(-2 -2)"'),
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

/** The light that opens under a summoned figure, which appears while the light is widest. */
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
        flat(streak(angle, 20, reach * 0.86, 18), color.white),
    );
  });
  return open < 0.06
    ? ''
    : move(0, 104 * (1 - open), blades.join(''), { scale: open }) +
        move(
          0,
          104,
          inked(disc(134 * open, 38 * open), color.violet, 6) +
            flat(disc(106 * open, 28 * open), '#d9bcff') +
            flat(disc(70 * open, 16 * open), color.white),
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

export function confetti(t: number) {
  const roll = dice(11);
  const paints = [color.red, color.yellow, color.green, color.blue, color.violet, color.orange];
  return times(26, (i) => {
    const [side, up, fall, spin] = [roll() * 2 - 1, 130 + roll() * 150, 190 + roll() * 120, roll() * 6];
    const size = 1 - during(t, 0.84, 1.05);
    if (size < 0.05) return '';
    const width = Math.cos(t * 11 + spin) * 0.8;
    const bit = i % 4 === 3 ? inked(disc(11), paints[i % 6], 4) : inked('M-11 -15H11V15H-11Z', paints[i % 6], 4);
    return move(side * 170 * settle(Math.min(1, t * 1.3)), 70 - up * settle(Math.min(1, t * 1.6)) + fall * t * t, bit, {
      turn: spin * 60 + t * 240 * side,
      scale: size,
      wide: size * (Math.abs(width) * 0.7 + 0.3),
    });
  });
}
