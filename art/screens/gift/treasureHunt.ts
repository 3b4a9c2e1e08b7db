/** The old map that the hunt's cells lie on, the bowl of luck in its middle, and the lightning that comes out of it. */
import { disc, fill, soft, solid, spark, stroke } from '../../interface/draw';
import { color } from '../../style';

const EDGE = [
  ...[6, 20, 156, 6, 316, 16, 476, 4, 608, 16, 600, 166, 610, 336, 602, 476, 608, 612],
  ...[446, 604, 286, 616, 126, 606, 8, 614, 14, 436, 4, 296, 14, 146],
];

/** The treasure map with its stains, 614 × 622. */
export const chart = () =>
  solid(soft(EDGE, 14), '#f5dfa8', { cut: 0, cutY: 10, deep: '#d8ab66', width: 5 }) +
  stroke(
    'M158 176Q182 136 232 142M384 142Q432 140 448 184M452 384Q448 434 394 444M220 446Q168 440 156 390',
    '#c98a4e',
    6,
    'stroke-dasharray="16 15"',
  ) +
  stroke('M148 420l24 24m0 -24l-24 24', '#d8553f', 8);

/** The bowl of luck, around 0,0. */
export const glass = (r: number) =>
  stroke(disc(0, 0, r), color.ink, 7) +
  stroke(disc(0, 0, r - 9), '#ffffff', 4, 'opacity=".7"') +
  spark(-70, -62, 34, -48, 10);

/** Two waves, each `wave` long, so that it can slide by one of them for ever. */
export function water(wave: number, depth: number) {
  const half = wave / 2;
  const layer = (y: number, swing: number, paint: string) =>
    fill(`M0 ${y}q${half / 2} ${swing} ${half} 0t${half} 0t${half} 0t${half} 0V${depth}H0Z`, paint);
  const bubbles = (x: number) => fill(disc(x + 66, 72, 7) + disc(x + 174, 90, 5) + disc(x + 120, 150, 6), '#a9ecf2');
  return layer(12, -16, '#35bccb') + layer(38, 14, '#1f9db2') + bubbles(0) + bubbles(wave);
}

/** A flash of lightning from left to right, 300 × 90. */
export const bolt = () =>
  solid(soft([4, 40, 92, 6, 104, 38, 186, 10, 196, 40, 296, 45, 168, 82, 160, 54, 78, 84, 68, 52], 2), '#fff27a', {
    cut: 0,
    cutY: 7,
    deep: color.yellow,
    width: 5,
  });
