/** The living chest of the idle income. */
import { color } from '../style';
import { at, box, disc, each, fill, solid, spark, stroke, thin } from './draw';

/** The layers of the chest that eats idle income, from back to front, so that its lid can move. `full` is 0 to 1. */
export function chestLayers(x: number, y: number, size = 200, { full = 0.6 } = {}) {
  const coin = ([cx, cy]: number[]) => solid(disc(cx, cy, 8.5), color.yellow, { cut: 2, rim: 2, width: 3.5 });
  const heap = [
    [24, 47],
    [76, 47],
    [36, 45],
    [64, 45],
    [30, 38],
    [70, 38],
    [43, 37],
    [57, 37],
    [50, 46],
    [50, 30],
  ].slice(0, 2 * Math.round(1 + full * 4));
  const lid = 'M9 36C0 28 -1 16 3 8C10 -8 30 -12 50 -12S90 -8 97 8C101 16 100 28 91 36Q50 14 9 36Z';
  const tooth = ([cx, cy, side]: number[]) =>
    solid(`M${cx - 6} ${cy}L${cx} ${cy + 12 * side}L${cx + 6} ${cy}Z`, color.white, { cut: 0, width: 3 });
  const eye = (cx: number) =>
    solid(disc(cx, 2, 12, 13), color.white, { cut: 0, width: 4 }) +
    fill(disc(cx + 2, 6, 6, 7), color.ink) +
    fill(disc(cx - 0.5, 2.5, 2.4), color.white);
  const back = [
    each([22, 78], (cx) => solid(disc(cx, 97, 12, 7), '#8f5a34', { cut: 0, cutY: 3, width: 4 })),
    solid('M12 34Q50 12 88 34L92 62H8Z', '#6b2440', { cut: 0, width: 4 }),
    each(heap, coin),
  ];
  const top = [
    solid(lid, '#d98a45', { cut: 6, rim: 4 }),
    stroke('M10 25Q50 3 90 25', color.yellow, 6.5),
    each(
      [
        [26, 30, 1],
        [74, 30, 1],
      ],
      tooth,
    ),
    eye(33),
    eye(67),
    spark(20, -1, 9, -40, 5),
  ];
  const front = [
    solid('M5 54Q50 64 95 54L91 88Q90 96 82 97H18Q10 96 9 88Z', '#c27a3e', {
      cut: 7,
      over: stroke('M0 60Q50 72 100 60', color.yellow, 6.5),
    }),
    each(
      [
        [38, 57, -1],
        [62, 57, -1],
      ],
      tooth,
    ),
    each([17, 83], (cx) => solid(box(cx - 6, 60, 12, 36, 3), color.yellow, { cut: 3, width: 3.5 })),
    solid('M40 62Q50 65 60 62V78Q59 89 50 89T40 78Z', '#ff7f9d', { cut: 4, width: 4 }),
    stroke('M50 66V78', '#c9476b', 3),
  ];
  const placed = (parts: string[]) =>
    at(x - size / 2, y - size / 2, thin(parts.join(''), Math.min(1, 130 / size)), size / 100);
  return { back: placed(back), lid: placed(top), front: placed(front) };
}
