/**
 * Shapes that effects are put together from. An effect stands in front of everything, so it has the ink line.
 * Clips and see-through groups are not allowed here: the renderer fails on them when an effect flies off the page.
 */
import { flat } from '../../paint';
import { color } from '../../style';
import { dice, ellipse, puff, sized } from '../draw';

const n = (value: number) => Math.round(value * 10) / 10;
export const turnOf = (share: number) => share * Math.PI * 2;
export const spot = (angle: number, reach: number, squash = 1): [x: number, y: number] => [
  Math.cos(angle) * reach,
  Math.sin(angle) * reach * squash,
];

/** Starts fast and settles. */
export const settle = (t: number) => 1 - (1 - t) ** 3;
/** Where t stands between two moments, from 0 to 1. */
export const during = (t: number, from: number, to: number) => Math.min(1, Math.max(0, (t - from) / (to - from)));
/** Grows past its size and swings back. */
export const pop = (t: number) => (t <= 0 ? 0 : 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2);

export const inked = (d: string, fill: string, width = 5, more = '') =>
  `<path d="${d}" fill="${fill}" stroke="${color.ink}" stroke-width="${n(width)}" stroke-linejoin="round" stroke-linecap="round" ${more}/>`;
export const move = (
  x: number,
  y: number,
  content: string,
  { turn = 0, scale = 1, wide = scale }: { turn?: number; scale?: number; wide?: number } = {},
) =>
  scale > 0.02
    ? `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${n(turn)})` : ''}${scale !== 1 || wide !== 1 ? ` scale(${n(wide * 100) / 100} ${n(scale * 100) / 100})` : ''}">${content}</g>`
    : '';

const loop = (points: number[][]) => `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}Z`;

/** Star with uneven rays; `hole` opens it from within. */
export function blast(radius: number, { points = 9, depth = 0.58, turn = 0, hole = 0, seed = 1 } = {}) {
  const ring = (size: number) => {
    const roll = dice(seed);
    return Array.from({ length: points * 2 }, (_, i) =>
      spot(turn + (i * Math.PI) / points, i % 2 ? size * depth : size * ((i % 4 ? 0.78 : 1.04) + roll() * 0.16)),
    );
  };
  return loop(ring(radius)) + (hole > 0.12 ? loop(ring(radius * hole).reverse()) : '');
}

export const star = (radius: number, points = 5, depth = 0.5) =>
  loop(
    Array.from({ length: points * 2 }, (_, i) =>
      spot(-Math.PI / 2 + (i * Math.PI) / points, i % 2 ? radius * depth : radius),
    ),
  );

/** Four-pointed twinkle with hollow sides. */
export const twinkle = (r: number) => sized('M0 -1Q.14 -.14 1 0Q.14 .14 0 1Q-.14 .14 -1 0Q-.14 -.14 0 -1Z', r);

/** Speed line, pointed at both ends, along an angle. */
export function streak(angle: number, from: number, to: number, width = 9) {
  const middle = from + (to - from) * 0.62;
  const [a, b] = [spot(angle, from), spot(angle, to)];
  const side = (by: number) => {
    const [x, y] = spot(angle, middle);
    return [x - Math.sin(angle) * by, y + Math.cos(angle) * by];
  };
  return loop([a, side(width / 2), b, side(-width / 2)]);
}

/** Ball of smoke; `seed` turns its bulges. */
export const smoke = (radius: number, seed = 1, count = 7) => {
  const roll = dice(seed);
  const first = roll() * Math.PI;
  return puff(
    Array.from({ length: count }, (_, i) =>
      spot(first + (i + (roll() - 0.5) * 0.5) * (turnOf(1) / count), radius * (0.86 + roll() * 0.2)),
    ),
    0.56,
  );
};

/** Smoke ball with its shadow side and a light cap. */
export const cloudlet = (x: number, y: number, radius: number, fill: string, shadow: string, seed = 1, width = 5) =>
  radius < 3
    ? ''
    : move(
        x,
        y,
        inked(smoke(radius, seed), shadow, width) +
          flat(smoke(radius * 0.74, seed), fill, `transform="translate(${n(-radius * 0.14)} ${n(-radius * 0.16)})"`),
      );

/** Drop of flame, tip up, its round end around 0,0. */
export const flame = (r: number) => sized('M-1 0C-1 -.9 -.1 -1.2 0 -2.2C.5 -1.4 1 -.8 1 0A1 1 0 0 1 -1 0Z', r);

/** Long crystal, tip away from 0,0 along the x axis. */
export const shard = (length: number, width: number) =>
  `M0 0L${n(length * 0.62)} ${n(-width / 2)}L${n(length)} 0L${n(length * 0.62)} ${n(width / 2)}Z`;

export const plus = (r: number) => sized('M-.34 -1H.34V-.34H1V.34H.34V1H-.34V.34H-1V-.34H-.34Z', r);

/** An arrow that points up. */
export const arrow = (r: number) => sized('M0 -1L1 .1H.44V.9H-.44V.1H-1Z', r);

export const disc = (r: number, ry = r) => ellipse(0, 0, r, ry);

/** Ring as a band; both edges are inked. */
export function hoop(radius: number, band: number, fill: string, { squash = 1, width = 5 } = {}) {
  const inner = Math.max(0.5, radius - band);
  if (band < 8) return ''; // nothing but its outlines would be left
  return inked(
    disc(radius, radius * squash) + disc(inner, Math.max(0.5, inner * squash)),
    fill,
    width,
    'fill-rule="evenodd"',
  );
}
