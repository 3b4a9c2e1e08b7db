/** Things of the sugar desert. All stand with their foot at 0,0. */
import { light, mix } from '../style';
import { box, dice, ellipse, flat, oval, puff, put, sized, solid, spark, stroke } from './draw';
import { shade } from './tint';

export function lolly({ candy = '#f8a9b8', height = 200 } = {}) {
  const r = height * 0.27;
  const y = -height + r;
  const swirl = Array.from({ length: 6 }, (_, i) => {
    const turn = (i * Math.PI) / 3;
    const point = (angle: number, reach: number) =>
      `${(Math.cos(angle) * r * reach).toFixed(1)} ${(y + Math.sin(angle) * r * reach).toFixed(1)}`;
    return flat(
      `M0 ${y}Q${point(turn + 0.1, 0.7)} ${point(turn + 0.9, 1.1)}L${point(turn + 1.4, 1.1)}Q${point(turn + 0.7, 0.66)} 0 ${y}Z`,
      light(candy, 0.62),
    );
  }).join('');
  return (
    solid(box(-6, y, 12, -y, 4), '#fff7ea', { cast: [5, 0] }) +
    solid(ellipse(0, y, r), candy, { cast: [r * 0.16, r * 0.18], detail: swirl }) +
    spark(-r * 0.44, y - r * 0.5, r * 0.16, '#ffffff')
  );
}

/** Heap of 1 to 3 sugar cubes. */
export function cubes(count = 1, white = '#fffdf6') {
  const one = (x: number, y: number) =>
    put(
      x,
      y,
      flat('M-18 -24L-10 -34H24L18 -24V0H-18Z', white) +
        flat('M18 -24L24 -34V-8L18 0Z', mix(white, '#c9a6c4', 0.42)) +
        stroke('M-18 -24L-10 -34H24V-8L18 0H-18ZM-18 -24H18V0M18 -24L24 -34', '#cfa7a8', 2.5),
    );
  return [
    [-20, 0],
    [20, 0],
    [2, -25],
  ]
    .slice(0, count)
    .map(([x, y]) => one(count > 1 ? x : 0, y))
    .join('');
}

/** A half-eaten mountain of ice cream. */
export function sundae({ cream = '#fff4e0', sauce = '#f7a3ae' } = {}) {
  const peak =
    'M-150 14C-140 -50 -96 -70 -84 -110C-74 -150 -40 -160 -22 -196Q-6 -224 16 -204C30 -180 52 -160 62 -128C76 -90 130 -70 150 14Q0 44 -150 14Z';
  const drip = flat(
    'M-60 -260H70V-120Q64 -96 52 -118Q40 -140 30 -104Q22 -70 6 -104Q-6 -134 -20 -112Q-34 -82 -46 -122Q-60 -150 -80 -120Z',
    sauce,
  );
  return (
    solid(peak, cream, { cast: [26, 4], tone: '#f3d3bc', rim: '#d9a98e', detail: drip }) +
    stroke('M20 -222Q30 -256 56 -262', '#a87a62', 5) +
    solid(ellipse(14, -214, 25), '#f2837f', { cast: [6, 6] }) +
    spark(5, -224, 7, '#ffffff') +
    put(
      96,
      -84,
      solid('M-7 0L-5 -96C-24 -108 -24 -150 0 -152C24 -150 24 -108 5 -96L7 0Z', '#d9deea', { cast: [6, 0] }),
      { turn: 24 },
    )
  );
}

export function cane({ height = 150, red = '#f58f8a' } = {}) {
  const d = `M0 0V${-height + 34}Q0 ${-height} 30 ${-height}Q58 ${-height} 58 ${-height + 34}`;
  return (
    stroke(d, shade(red, 0.45), 25) +
    stroke(d, '#fff7ee', 19) +
    stroke(d, red, 19, 'stroke-dasharray="15 17" style="stroke-linecap:butt"')
  );
}

/** Sprinkles on the ground. */
export function sprinkles(seed = 1, spread = 60) {
  const roll = dice(seed);
  return ['#f8a9b8', '#a9d8ee', '#c4e39a', '#ffd36b', '#c9aee8']
    .map((fill) =>
      put((roll() - 0.5) * spread * 2, (roll() - 0.5) * spread * 0.5, stroke('M-5 0H5', fill, 5), {
        turn: Math.round(roll() * 180),
      }),
    )
    .join('');
}

export const cookie = (size = 1) =>
  put(
    0,
    0,
    solid(puff(oval(0, -40, 44, 40, 12), 0.54), '#e6b984', {
      cast: [8, 8],
      detail: [
        [-16, -54],
        [12, -60],
        [18, -30],
        [-8, -26],
        [-30, -36],
      ]
        .map(([x, y]) => flat(ellipse(x, y, 7, 6), '#a97660'))
        .join(''),
    }),
    {
      scale: size,
    },
  );

/** Three ants and one lump, on their way. */
export const ants = () =>
  [-34, 0, 34]
    .map((x) =>
      put(
        x,
        0,
        stroke('M-10 0L-6 -8M0 0V-8M9 0L6 -8M11 -14L18 -22', '#8a5a62', 3) +
          solid(ellipse(-8, -11, 8, 6.5), '#b9757a', { cast: [2, 2], width: 2 }) +
          solid(ellipse(3, -11, 5, 4.5), '#b9757a', { cast: [1, 1], width: 2 }) +
          solid(ellipse(12, -13, 6, 5.5), '#b9757a', { cast: [2, 2], width: 2 }) +
          flat(ellipse(14, -14, 1.7), '#fff'),
      ),
    )
    .join('') + put(-2, -18, cubes(1), { scale: 1.25 });

/** A birthday cake as large as a fortress. */
export function cake({ dough = '#ffd9b0', icing = '#ffb3c3', cream = '#fff8ee' } = {}) {
  const tier = (y: number, half: number, tall: number) => {
    const [foot, top] = [y, y - tall];
    const drips = [0.38, 0.14, 0.38, 0.14, 0.38]
      .map((long) => sized(`q.3 ${long} .5 -.02q.3 -.14 .5 .02`, half * 0.4, tall))
      .join('');
    return (
      solid(`M${-half} ${top}V${foot}Q0 ${foot + half * 0.26} ${half} ${foot}V${top}Z`, dough, {
        cast: [half * 0.24, 0],
        detail: stroke(
          `M${-half} ${foot - tall * 0.3}Q0 ${foot - tall * 0.3 + half * 0.26} ${half} ${foot - tall * 0.3}`,
          cream,
          8,
        ),
      }) +
      solid(`M${-half} ${top}V${top + tall * 0.36}${drips}V${top}Q0 ${top - half * 0.4} ${-half} ${top}Z`, icing, {
        cast: [0, -6],
      }) +
      solid(ellipse(0, top, half, half * 0.2), light(icing, 0.45), { cast: [0, 0] })
    );
  };
  const candle = (x: number, y: number, paint: string) =>
    solid(box(x - 5, y - 40, 10, 40, 3), paint, { cast: [4, 0], width: 2.5 });
  return (
    tier(0, 118, 82) +
    tier(-78, 80, 62) +
    candle(-36, -134, '#a9dcf2') +
    candle(0, -130, '#c8e89c') +
    candle(36, -134, '#cbb2f0')
  );
}
