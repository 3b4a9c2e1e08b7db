/** Drawings of the pets' screens. A grade is its rank, 1 to 7. */
import { portrait, recipeOf } from '../../figures/index';
import { at, box, clip, disc, fill, rays, solid, spark, stroke, times } from '../../interface/draw';
import { icon } from '../../interface/icons';
import { shells } from '../../interface/icons/stock';
import { channels, color, light, mix, shade } from '../../style';

const paintOf = (rank: number) => shells[rank - 1];
const sheet = (w: number, h: number) => `M0 0H${w}V${h}H0Z`;

/** 720 × 660: a fence around sixteen places, each with the hollow in which a pet sits. */
export function paddock() {
  const lawn = box(21, 21, 678, 610, 30);
  const place = (index: number) => {
    const [column, row] = [index % 4, Math.floor(index / 4)];
    const [x, y] = [24 + column * 168, 21 + row * 152];
    const ground = (column + row) % 2 ? fill(`M${x} ${y}h168v152h-168Z`, '#a5d97b') : '';
    return ground + fill(disc(x + 84, y + 114, 56, 19), '#8cc768') + fill(disc(x + 84, y + 118, 52, 15), '#98d073');
  };
  return (
    solid(box(5, 5, 710, 648, 46), '#d9985c', { cut: 0, cutY: 12, rim: 5, width: 6 }) +
    clip(lawn, fill(sheet(720, 660), '#b5e389') + times(16, place)) +
    stroke(lawn, color.ink, 4)
  );
}

/** The pad under a pet in the colour of its grade, 144 × 52. */
export const pad = (rank: number) =>
  fill(disc(72, 26, 68, 23), light(paintOf(rank), 0.5), 'opacity=".55"') +
  solid(disc(72, 25, 57, 18), paintOf(rank), { cut: 0, cutY: 7, width: 4 }) +
  fill(disc(72, 22, 47, 11), light(paintOf(rank), 0.55));

/** A plate with a pet's grade, 50 high around 55, 55 of a picture of 110 × 90. The highest grade has a crown. */
export function gradePlate(rank: number) {
  const w = [50, 70, 92][Math.max(0, rank - 5)];
  const plate = solid(box(55 - w / 2, 30, w, 50, 18), paintOf(rank), { cut: 0, cutY: 5.5, rim: 3.5, width: 5.5 });
  return plate + (rank === 7 ? at(38, 2, icon('crown'), 0.34) : '');
}

/** The room in which a pet of a grade is shown, 618 × 338. */
export function room(rank: number) {
  const paint = paintOf(rank);
  const frame = box(4, 4, 610, 330, 32);
  const inside =
    fill(sheet(618, 338), light(paint, 0.55)) +
    rays(309, 194, 480, light(paint, 0.75), 16, 5) +
    fill(disc(309, 370, 420, 116), light(shade(paint, 0.1), 0.25)) +
    fill(disc(309, 288, 128, 30), shade(paint, 0.1)) +
    fill(disc(309, 282, 118, 25), light(paint, 0.7));
  return clip(frame, inside) + stroke(frame, color.ink, 5);
}

/** The card of a pet in the collection, 160 × 204. */
export function card(rank: number) {
  const paint = paintOf(rank);
  const window = box(10, 10, 140, 142, 18);
  const inside = fill(sheet(160, 204), light(paint, 0.6)) + rays(80, 86, 170, light(paint, 0.8), 10, 8);
  return (
    solid(box(2.5, 2.5, 155, 199, 28), paint, { cut: 0, cutY: 6, rim: 4, width: 5 }) +
    clip(window, inside) +
    stroke(window, color.ink, 3.5)
  );
}

/** 192 × 226: an egg in the colours of its grade. */
export function offer(rank: number) {
  const paint = paintOf(rank);
  const spots =
    disc(34, 36, 8, 10) + disc(66, 26, 7, 9) + disc(72, 62, 11, 12) + disc(40, 74, 10, 9) + disc(14, 62, 8, 10);
  const shell = 'M50 5C74 5 88 38 88 60C88 82 72 95 50 95S12 82 12 60C12 38 26 5 50 5Z';
  const egg = solid(shell, light(paint, 0.45), { cut: 8, over: fill(spots, paint) }) + spark(34, 20, 10, -52);
  return (
    solid(box(2.5, 2.5, 187, 221, 30), light(paint, 0.62), { cut: 0, cutY: 10, width: 5, deep: paint }) +
    clip(box(6, 6, 180, 202, 26), rays(96, 90, 200, light(paint, 0.8), 12, 6)) +
    at(32, 20, egg, 1.28)
  );
}

const STONE = '#cfc8de';

const carved = (drawing: string) =>
  drawing.replace(/#[0-9a-f]{6}\b/gi, (hex) => {
    const [red, green, blue] = channels(hex);
    return hex === color.ink ? hex : mix('#7d7796', '#f1edf8', (red * 0.3 + green * 0.59 + blue * 0.11) / 255);
  });

/** 260 × 330: a pet of stone on its pedestal. */
export const shrine = () =>
  at(
    130,
    310,
    fill(disc(0, 2, 118, 17), color.ink, 'opacity=".2"') +
      solid(box(-100, -34, 200, 36, 10), STONE, { cut: 0, cutY: 9, rim: 4 }) +
      solid(box(-80, -96, 160, 68, 8), light(STONE, 0.25), { cut: 14, rim: 4 }) +
      solid(box(-94, -116, 188, 28, 10), light(STONE, 0.4), { cut: 0, cutY: 8, rim: 4 }) +
      at(-4, -80, carved(portrait(recipeOf('puff'), { large: true })), 0.9),
  );
