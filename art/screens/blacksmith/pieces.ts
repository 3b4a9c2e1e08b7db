/** The anvil and what happens on it, the wares, and the seals of orders and codex. */
import { at, box, disc, each, fill, rod, solid, spark, star, stroke } from '../../interface/draw';
import { forged as specials } from '../../interface/icons/forge';
import { forged, scrap, ware } from '../../interface/icons/wares';
import { color, light, mix, shade } from '../../style';

const IRON = '#a3b1d0';
const BLOCK =
  'M-190 -264H152V-192C112 -188 82 -186 80 -168V-156H104V-108H-104V-156H-78V-172C-100 -174 -178 -184 -190 -264Z';
const STUMP = 'M-118 -4V-100H118V-4Q0 26 -118 -4Z';

/** The colours of the stone under the anvil, by workshop. */
export const STONES = ['#c98f55', '#c98f55', '#a9d4f0', '#9a7288'];

/** The anvil, with its foot at 0,0 and its face 264 above. */
export const anvil = (stone: string) =>
  fill(disc(0, -14, 190, 26), color.ink, 'opacity=".18"') +
  solid(STUMP, stone, { cut: 14, cutY: 0, width: 6, rim: 4 }) +
  solid(disc(0, -100, 118, 22), light(stone, 0.5), { cut: 0, width: 6 }) +
  stroke('M-70 -54V-26M-24 -48V-10M34 -52V-16M78 -58V-30', mix(stone, color.ink, 0.35), 5) +
  solid(BLOCK, IRON, { cut: 12, cutY: 10, width: 7, rim: 5 }) +
  stroke('M-140 -248H122', light(IRON, 0.75), 8) +
  stroke('M-96 -224H128', mix(IRON, color.ink, 0.18), 5) +
  solid(star(0, -133, 17), color.yellow, { cut: 3, width: 4.5 });

export const anvilRim = () =>
  stroke(BLOCK + STUMP, '#ffe07a', 30, 'opacity=".6"') + stroke(BLOCK + STUMP, '#fff3b0', 18);

/** The hammer lies level, in 270 × 140, with the head at the left. */
export const hammer = () =>
  rod('M70 70H250', '#b9713a', 20, 6) +
  stroke('M206 63V77M222 63V77M238 63V77', shade('#b9713a', 0.4), 5) +
  solid(box(8, 8, 92, 124, 18), '#9fb0c2', { cut: 11, rim: 6, width: 7 }) +
  solid(box(4, 54, 100, 32, 7), color.yellow, { cut: 6, width: 6 }) +
  spark(28, 30, 14, -45, 7);

export const blow = () =>
  solid(star(0, 0, 96, 42, 9, 4), color.yellow, { cut: 0, width: 6 }) + fill(star(0, 0, 62, 27, 9, 3), '#fffbe0');

export const ingot = () =>
  solid('M8 46 22 8H118L132 46Z', color.orange, { cut: 0, cutY: 8, width: 6 }) + stroke('M34 20H104', '#ffe9a0', 8);

/** A wax seal around 0,0. */
export const seal = (paint: string, r: number) =>
  solid(star(0, 0, r, r * 0.84, 12, r / 11), paint, { cut: r / 10, rim: 4 });

const WAX = ['#b9c3d2', '#6fcf4f', '#48aef5', '#9b62e8', '#ff9a2b'];

export function orderSeal(grade: number) {
  const wax = WAX[grade - 1];
  const [away, size] = grade > 3 ? [18, 10] : grade > 1 ? [14, 13] : [0, 20];
  const stars = Array.from({ length: grade }, (_, i) => (2 * Math.PI * (i + (grade % 2 ? 0 : 0.5))) / grade);
  return (
    solid('M-26 34L-38 84L-18 74L-6 92L4 40ZM26 34L38 84L18 74L6 92L-4 40Z', shade(wax, 0.25), { cut: 0, width: 4.5 }) +
    seal(wax, 56) +
    solid(disc(0, 0, 33), shade(wax, 0.2), { cut: 0, width: 3.5 }) +
    each(stars, (turn) => fill(star(Math.sin(turn) * away, -Math.cos(turn) * away, size), '#fff6c9'))
  );
}

export const setDone = () => seal(color.red, 40) + fill(star(0, 0, 19), '#fff6c9');
export const setOpen = () =>
  fill(disc(0, 0, 32), '#e4cf9f') +
  stroke(disc(0, 0, 32), '#b9975f', 4, 'stroke-dasharray="9 9"') +
  fill(star(0, 0, 17), '#c9ab75');

const OWN_DRAWINGS: Record<number, () => string> = {
  2107: specials.onionRing,
  2110: specials.doughnut,
  2209: specials.pasta,
  2212: specials.sausages,
  2307: specials.fork,
  2309: specials.pan,
  2401: specials.bucket,
  2405: specials.robe,
  2506: specials.stormPot,
  2509: specials.duck,
  2512: specials.sock,
};
const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

/** The wares by uuid, each in 100 × 100. The second digit is the kind, the last two the ware. Kind 6 is failed work. */
export const WARES: [uuid: number, draw: () => string][] = [
  ...upTo(5).flatMap((kind) =>
    upTo(12).map((n): [number, () => string] => {
      const uuid = 2000 + kind * 100 + n;
      return [uuid, OWN_DRAWINGS[uuid] ?? (() => ware(forged[kind], n - 1))];
    }),
  ),
  ...Object.values(scrap).map((draw, i): [number, () => string] => [2601 + i, draw]),
];

export const centred = (size: number, drawing: () => string) => ({
  width: size,
  height: size,
  draw: () => at(size / 2, size / 2, drawing()),
});
