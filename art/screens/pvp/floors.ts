/** The tower in which neighbours on the ladder live, one a floor, and the shields of a match's rounds. */
import { at, box, clip, disc, each, fill, flip, soft, solid, stroke } from '../../interface/draw';
import { mix, shade } from '../../style';

const FLOOR = { w: 702, h: 232, foot: 200 };
const SLAB = '#efe0cf';

/** The colours of the walls by stage, the lowest first. */
export const WALLS = ['#d9ebbf', '#c5e2f5', '#f6d5b8', '#bfe8df', '#dccdf4', '#fbe6ae', '#c9b9e6'];

const BRICKS = [150, 470, 560, 166, 420, 640, 36].map((x, index) => [x, [40, 36, 150, 168, 176, 28, 176][index]]);

/** Two windows over a slab, which reaches 14 out at either side. */
export function room(wall: string) {
  const { w, h, foot } = FLOOR;
  const pane = (x: number) => {
    const arch = `M${x - 34} 128V66A34 34 0 0 1 ${x + 34} 66V128Z`;
    const clouds = `M${x - 40} 104Q${x - 16} 84 ${x} 100T${x + 40} 96V130H${x - 40}Z`;
    return (
      clip(arch, fill(arch, '#a9d4fb') + fill(clouds, '#ffffff')) +
      stroke(arch, shade(wall, 0.4), 5) +
      stroke(`M${x} 32V128M${x - 34} 84H${x + 34}`, shade(wall, 0.4), 4)
    );
  };
  const slab = { cut: 0, cutY: 10, deep: mix(SLAB, '#9a7a8c', 0.35), width: 4, ink: '#8d6a80' };
  return (
    fill(`M0 0H${w}V${foot}H0Z`, wall) +
    fill(`M0 0H${w}V16H0Z`, shade(wall, 0.14)) +
    each(BRICKS, ([x, y]) => stroke(`M${x} ${y}h30`, shade(wall, 0.14), 5)) +
    each([238, 404], pane) +
    solid(`M-14 ${foot - 6}H${w + 14}V${h - 2}H-14Z`, SLAB, slab) +
    stroke(`M2 0V${foot - 8}M${w - 2} 0V${foot - 8}`, slab.ink, 4)
  );
}

export function roof() {
  const tiles = { cut: 0, cutY: 14, width: 5, ink: '#553a86' };
  const attic = 'M334 122V84L375 58L416 84V122Z';
  const light = 'M354 118V96A21 21 0 0 1 396 96V118Z';
  return (
    solid(box(176, 8, 44, 60, 6), '#f0a478', { cut: 6, width: 4, ink: tiles.ink }) +
    stroke('M560 50V4', '#8d6a80', 6) +
    solid('M563 5L616 18L563 32Z', '#ff8a7a', { cut: 4, width: 4, ink: tiles.ink }) +
    solid(soft([-10, 136, 144, 40, 606, 40, 760, 136], 12), '#8d6fc4', tiles) +
    each([150, 246, 450, 552], (x) => stroke(`M${x} 78q17 16 34 0t34 0`, '#73559f', 5)) +
    solid(attic, SLAB, { cut: 6, width: 4, ink: tiles.ink }) +
    stroke('M322 92L375 54L428 92', tiles.ink, 13) +
    stroke('M322 92L375 54L428 92', '#a98ae0', 6) +
    fill(light, '#ffe27a') +
    stroke(`${light}M375 75V118`, tiles.ink, 4)
  );
}

/** The upper edge of the clouds in which the tower stands. */
export function cloudEdge() {
  const radii = [44, 34, 42, 34, 44, 36, 42, 34, 44, 36, 42, 36, 44];
  const bank = (up: number, less: number) =>
    each(radii, (r, i) => disc(i * 62.6, 40 + (i % 2) * 8 - up, r - less, (r - less) * 0.8));
  return (
    stroke(bank(0, 0), '#a9b8ea', 6) +
    fill(bank(0, 0), '#dfe6fb') +
    fill(bank(7, 5), '#ffffff') +
    fill('M0 40H750V100H0Z', '#ffffff')
  );
}

/** The shield of one side, for a round of a match. Around 0,0. */
export const shield = (paint: string) =>
  solid('M0 -30C10 -23 20 -21 29 -22C31 4 22 22 0 32C-22 22 -31 4 -29 -22C-20 -21 -10 -23 0 -30Z', paint, {
    cut: 5,
    rim: 4,
    width: 5,
  });

export function brokenShield() {
  const half = (paint: string) =>
    solid('M2 -28C10 -23 20 -21 29 -22C31 4 22 22 4 30L10 14L0 2L10 -12Z', paint, { cut: 4, width: 5 });
  return at(-5, 2, flip(half('#8f86a0')), 1, -9) + at(5, -2, half('#a79fb6'), 1, 9);
}
