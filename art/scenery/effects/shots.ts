/** Projectiles. All fly to the right and loop; `t` runs from 0 to 1. */
import { flat } from '../../paint';
import { color } from '../../style';
import { sized } from '../draw';
import { disc, inked, move, smoke, star, streak, turnOf, twinkle } from './shapes';

/** Two or three lines of wind that run backwards behind the thing. */
const wind = (t: number, from: number, fill = color.white, heights = [-15, 12, -2]) =>
  heights
    .map((y, i) => {
      const run = (t + i * 0.37) % 1;
      return run < 0.86
        ? move(-from - run * 30, y, inked(streak(Math.PI, 0, 66 * (1 - run * 0.7), 10), fill, 3.5))
        : '';
    })
    .join('');

export const arrow = (t: number) =>
  wind(t, 70) +
  move(
    0,
    0,
    inked('M-62 -5H44V5H-62Z', '#d99b5c', 5) +
      flat('M-58 0H44V4H-58Z', '#b5734a') +
      inked('M-76 -20H-44L-32 0L-44 20H-76L-62 0Z', color.red, 5) +
      flat('M-70 -16H-47L-38 -2H-60Z', '#ff8f83') +
      inked('M38 -17L76 0L38 17L46 0Z', '#d6e0ec', 5),
    { turn: Math.sin(turnOf(t)) * 3 },
  );

/** A crossbow bolt with a rubber cup. */
export const bolt = (t: number) => {
  const squeeze = 1 + Math.sin(turnOf(t)) * 0.1;
  return (
    wind(t, 58) +
    inked('M-50 -7H30V7H-50Z', color.yellow, 5) +
    flat('M-46 1H30V6H-46Z', '#e09a24') +
    inked('M-62 -19L-34 -7V7L-62 19Z', color.blue, 5) +
    move(
      30,
      0,
      inked('M0 -9C14 -10 16 -26 34 -27Q41 -27 41 -20V20Q41 27 34 27C16 26 14 10 0 9Z', color.red, 5) +
        flat('M7 -8C18 -11 20 -21 32 -22V-8Z', '#ff9a90'),
      { scale: squeeze, wide: 2 - squeeze },
    )
  );
};

export const bullet = (t: number) =>
  wind(t, 34, '#ffe98a', [-11, 11, 0]) +
  inked(
    `M-30 -18C-${44 + Math.sin(turnOf(t)) * 6} -8 -${60 + Math.cos(turnOf(t)) * 8} -4 -${74 + Math.cos(turnOf(t)) * 10} 0C-60 4 -44 8 -30 18Z`,
    color.orange,
    5,
  ) +
  inked('M-30 -20H4C26 -20 40 -10 44 0C40 10 26 20 4 20H-30Q-38 0 -30 -20Z', '#6f7fa6', 5) +
  flat('M-24 -15H4C18 -15 27 -11 32 -5Q4 -8 -26 -5Z', '#b4c3e4') +
  flat('M4 -8a7 8 0 1 0 14 0a7 8 0 1 0 -14 0Z', color.white) +
  flat('M11 -7a3 4 0 1 0 6 0a3 4 0 1 0 -6 0Z', color.ink) +
  `<path d="M2 -20L20 -12" stroke="${color.ink}" stroke-width="5" stroke-linecap="round"/>`;

export function fireball(t: number, frame: number) {
  const tail = (size: number, fill: string, ink = false) => {
    const lick = (Math.sin(turnOf(t)) * 9) / size;
    const tips = [-1.4 - lick, -2.1 - lick, lick - 2.7, -2 - lick].map((x) => x.toFixed(3));
    const d = sized(
      `M0 -1C-.9 -1.1 ${tips[0]} -.9 ${tips[1]} -.8Q-1.5 -.36 -1.5 -.26Q-2 0 ${tips[2]} .06` +
        `Q-1.9 .3 -1.46 .4Q-1.7 .7 ${tips[3]} .96C-1 1.1 -.6 1 0 1A1 1 0 0 0 0 -1Z`,
      size,
    );
    return ink ? inked(d, fill, 6) : flat(d, fill);
  };
  return move(
    18,
    0,
    tail(40, color.red, true) +
      tail(30, color.orange) +
      tail(19, color.yellow) +
      flat(disc(10), color.white, 'transform="translate(8 -5)"') +
      move(-78 - (frame % 3) * 14, [-26, 22, -6][frame % 3], inked(disc(7), color.yellow, 3.5)),
  );
}

export const iceShard = (t: number) =>
  wind(t, 58, '#d9f4ff') +
  inked('M-46 -20L-14 -34L22 -30L-8 -10ZM-50 16L-20 32L16 26L-10 8Z', '#b9e8ff', 5) +
  inked('M-62 2L-44 -12L-30 -6L-20 -20L24 -17L74 1L22 17L-22 18L-34 8L-46 12Z', '#7fcdfb', 5.5) +
  flat('M-18 -16L23 -13L62 -1L4 0L-24 -4Z', '#eefaff') +
  move(20, -30, inked(twinkle(17), color.white, 3.5), { scale: 0.4 + Math.abs(Math.sin(turnOf(t))) * 0.8 });

export const magicOrb = (t: number) =>
  [1, 2, 3]
    .map((i) =>
      move(
        -20 - i * 24,
        Math.sin(turnOf(t) + i * 1.3) * 12,
        inked(i === 2 ? star(13) : disc(12 - i * 2), i === 2 ? color.yellow : '#c9a2ff', 4),
        {
          turn: t * 72,
        },
      ),
    )
    .join('') +
  inked(smoke(38, 2, 8), color.violet, 6) +
  flat(disc(27), '#c9a2ff', 'transform="translate(-3 -4)"') +
  move(
    0,
    0,
    `<path d="M-16 4A17 17 0 1 1 4 16A11 11 0 1 1 8 -4" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"/>`,
    {
      turn: -360 * t,
    },
  );

export const musicNote = (t: number) =>
  wind(t, 44, '#ffd0ea', [-20, 16]) +
  move(
    0,
    Math.sin(turnOf(t)) * 7,
    inked('M-12 -42L40 -54Q46 -54 46 -47V12A18 14 -18 1 1 30 0V-28L4 -22V24A18 14 -18 1 1 -12 12Z', '#ff6fb1', 5.5) +
      flat('M-6 -37L36 -47V-40L-6 -30Z', '#ffc1de') +
      flat(disc(5, 3.5), '#ffc1de', 'transform="translate(-17 20)"') +
      flat(disc(5, 3.5), '#ffc1de', 'transform="translate(25 8)"'),
    { turn: Math.sin(turnOf(t) + 1) * 12 },
  );

/** A long loaf that turns end over end. */
export const thrownBread = (t: number) =>
  wind(t, 52, '#fff0c9', [-20, 18]) +
  move(
    0,
    0,
    inked('M-60 -8C-56 -24 -30 -24 0 -23C30 -24 56 -24 60 -8C64 10 46 20 0 20C-46 20 -64 10 -60 -8Z', '#d98a3d', 5.5) +
      flat('M-53 -9C-48 -19 -28 -18 0 -18C28 -18 46 -19 52 -8C52 2 36 8 0 8C-36 8 -54 2 -53 -9Z', '#f3b765') +
      [-32, -6, 20]
        .map((x) => flat(`M${x} 6C${x + 4} -8 ${x + 10} -14 ${x + 20} -16C${x + 18} -4 ${x + 12} 4 ${x} 6Z`, '#ffe6b0'))
        .join(''),
    {
      turn: 360 * t + 20,
    },
  );

/** A snowball. It is white, so that a skin can tint it in its thrower's colour. */
export const snowball = (t: number) =>
  [3, 2, 1]
    .map((i) => move(-26 - i * 24, Math.sin(turnOf(t) + i * 2) * 10, inked(disc(17 - i * 3), color.white, 4)))
    .join('') +
  move(0, 0, inked(smoke(42, 3, 6), '#cfdcf2', 6), { turn: t * 60 }) +
  flat(disc(31), color.white, 'transform="translate(-4 -6)"');
