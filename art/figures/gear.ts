/** What a figure has besides its weapon: shields, the streak of a blow, the props of single skills. */
import { bit, curve, flat, move, oval, shade, spark, stroke, THIN, toon } from './pen';
import { STEEL } from './weapons';

/** Shields are drawn with the fist behind them at 0,0. */
export const shields = {
  lid: (c = STEEL) =>
    toon(oval(0, 0, 50, 56), c, { on: stroke(oval(0, 0, 33, 38), THIN, shade(c, 0.4)) }) +
    toon(oval(0, 0, 14), '#3f3550', { line: 6, cut: [-3, -4] }) +
    spark(-26, -30, 22, -50),
  loaf: () =>
    toon(curve('0 -66, 40 -46, 50 4, 36 56, 0 70, -36 56, -50 4, -40 -46'), '#e09545', {
      on: stroke('M-24 -34L20 -18M-28 -2L24 14M-24 30L18 44', 11, '#ffe0a3'),
    }) + spark(-30, -34, 16, -60),
  pan: () =>
    toon(oval(0, 0, 56, 58), '#5d6480') +
    bit(oval(0, 0, 44, 46), '#454a66', 4) +
    bit(curve('-6 -34, 24 -30, 36 -4, 22 20, 4 34, -24 24, -36 0, -26 -20'), '#ffffff', 5) +
    toon(oval(2, -2, 14), '#ffc431', { line: 4, cut: [-3, -4] }),
  clam: (c = '#ff9fb0') =>
    toon(curve('0 60, -20 50, -58 10, -52 -34, -28 -40, -22 -62, 0 -54, 22 -62, 28 -40, 52 -34, 58 10, 20 50'), c, {
      on: stroke('M0 56L-40 -26M0 56L-14 -44M0 56L14 -44M0 56L40 -26', 5, shade(c, 0.3)),
    }) + toon(oval(0, 50, 15, 12), '#fff5de', { line: 6, cut: [-3, -3] }),
  slice: () =>
    toon(oval(0, 0, 52, 58), '#8a5a3b') +
    bit(oval(0, 0, 40, 45), '#f3cf95', 4) +
    stroke(oval(-3, 0, 26, 30) + oval(-4, 0, 12, 14), 4, '#b67a45') +
    stroke('M10 -2L38 8', 4, '#b67a45'),
  pillow: (c = '#fff5de', d = '#9b62e8') =>
    toon(curve('-50 -58^, 0 -50, 50 -58^, 46 0, 52 60^, 0 52, -50 60^, -46 0'), c) +
    toon('M0 -30l9 19l21 3l-15 14l4 21l-19 -10l-19 10l4 -21l-15 -14l21 -3Z', d, { line: 5, cut: [-3, -4] }),
};

/** The streak that a swung weapon leaves behind it in the air. */
export function streak(length: number) {
  const arc = (radius: (share: number) => number, from: number, to: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const turn = ((from + ((to - from) * i) / 8) * Math.PI) / 180;
      return [Math.sin(turn) * radius(i / 8), -Math.cos(turn) * radius(i / 8), ...(i % 8 ? [] : [1])];
    });
  return bit(
    curve([...arc(() => length, 0, -115), ...arc((share) => length - 4 - length * 0.5 * share ** 0.7, -115, 0)]),
    '#ffffff',
    4,
  );
}

/** Things that are only seen while a figure uses its own skill. */
export const props = {
  tongue: `${toon(curve('24 14, 120 4, 196 -12, 214 -4, 212 18, 190 24, 120 26, 26 30'), '#ff7a86', { line: 7, cut: [-3, -6] })}`,
  bat: move(
    0,
    0,
    toon(
      curve('-20 -4, -56 -46, -120 -60^, -134 -10, -142 26^, -110 20, -94 44^, -66 24, -40 36^, -14 18'),
      '#d8344a',
    ) +
      toon(curve('20 -4, 56 -46, 116 -60^, 128 -10, 134 26^, 106 20, 90 44^, 64 24, 40 36^, 14 18'), '#b02a48') +
      toon(curve('-26 -24, -30 -62^, -6 -38'), '#3d3163', { line: 7 }) +
      toon(curve('10 -38, 34 -62^, 32 -20'), '#3d3163', { line: 7 }) +
      toon(oval(2, 0, 40, 38), '#3d3163') +
      [
        [-8, 1],
        [22, 0.86],
      ]
        .map(([x, s]) => bit(oval(x, -6, 11 * s, 13), '#ffffff', 4) + flat(oval(x + 3, -4, 5 * s, 7), '#f2524b'))
        .join('') +
      bit('M0 14l5 11l6 -10ZM16 15l5 10l5 -11Z', '#ffffff', 3),
  ),
};
