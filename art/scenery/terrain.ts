/** Flat pieces of land for the map, seen from above at an angle. */
import { light, mix } from '../style';
import type { Thing } from './draw';
import { box, curve, dice, edge, ellipse, flat, oval, put, sized, solid, stroke } from './draw';
import type { Mover } from './living';
import { shade } from './tint';

export interface Chapter {
  ground: string;
  cliff?: string;
  paving: string;
  /** Points of the road, from the foot of the page up. */
  way: number[][];
  /** What lies flat, under the road. */
  land: () => string;
  bridges?: () => string;
  things: () => Thing[];
  /** Moving parts. They keep away from the page's upper and lower edge. */
  movers: () => (Mover | Mover[])[];
}

/** The winding way of a chapter, wide enough between its turns for a house or a mountain. */
export const winding = [
  [354, 1252],
  [306, 1216],
  [230, 1192],
  [183, 1156],
  [147, 1090],
  [186, 1004],
  [300, 958],
  [480, 948],
  [582, 896],
  [606, 790],
  [562, 702],
  [390, 682],
  [210, 660],
  [154, 572],
  [184, 462],
  [300, 410],
  [480, 398],
  [581, 340],
  [591, 236],
  [530, 182],
  [436, 158],
  [386, 122],
  [375, 70],
];
export const mirrored = winding.map(([x, y]) => [750 - x, y]);

/** Field with furrows, on which copies of `plant` stand. */
export function field(width: number, height: number, soil: string, { lean = 24, rows = 5, plant = '' } = {}) {
  const d = box(-width / 2, -height / 2, width, height, 16, { lean });
  const furrows = Array.from({ length: rows }, (_, i) => {
    const x = -width / 2 + ((i + 0.5) * width) / rows;
    return stroke(`M${x + lean} ${-height / 2}L${x} ${height / 2}`, shade(soil, 0.16), width / rows / 2.6);
  }).join('');
  const plants = plant
    ? Array.from({ length: rows * 3 }, (_, i) =>
        put(
          -width / 2 + (((i % rows) + 0.5) * width) / rows + lean * (0.75 - Math.floor(i / rows) * 0.3),
          -height * 0.24 + Math.floor(i / rows) * height * 0.33,
          plant,
        ),
      ).join('')
    : '';
  return solid(d, soil, { cast: [0, 8], detail: furrows }) + plants;
}

/** A wide patch in a slightly different colour, without an outline, on which things are easier to see. */
export const patch = (width: number, height: number, fill: string, seed = 1, count = 9) =>
  flat(curve(oval(0, 0, width / 2, height / 2, count, 0.13, seed), true), fill);

/** Several flat patches on the ground of a room or square: [x, y, half their width]. */
export const patches = (places: number[][], fill: string) =>
  places.map(([x, y, half], i) => put(x, y, patch(half * 2, half * 0.3, fill, i + 2))).join('');

/** Joints of paving that runs away from us: heights of its rows, the first at the far end. */
export const pavingJoints = ([far, ...rows]: number[], fill: string) =>
  rows.map((y) => stroke(`M0 ${y}H750`, fill, 4)).join('') +
  [-3, -2, -1, 0, 1, 2, 3].map((i) => stroke(`M${375 + i * 115} ${far}L${375 + i * 270} 1360`, fill, 4)).join('');

/** River or lake as a band along points: bank, water, streaks of light. */
export function river(points: number[][], width: number, water = '#a5dcf2', bank = '#f3e2b6') {
  const d = curve(points);
  return (
    stroke(d, shade(bank, 0.4), width + 22) +
    stroke(d, bank, width + 16) +
    stroke(d, shade(water, 0.34), width + 3) +
    stroke(d, shade(water, 0.12), width - 2) +
    stroke(d, water, width - 10, 'transform="translate(0 6)"') +
    stroke(d, light(water, 0.65), 4, 'stroke-dasharray="34 60" transform="translate(0 2)"')
  );
}

/** Small marks strewn over the open ground. */
export function strewn(seed: number, count: number, marks: string[]) {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => put(roll() * 750, 120 + roll() * 1200, marks[i % marks.length])).join(
    '',
  );
}

export const blades = (ground: string) =>
  stroke('M-10 0Q-9 -8 -13 -13M0 0V-16M10 0Q9 -8 13 -12', shade(ground, 0.24), 3.5);
export const speck = (fill: string, r = 5) => flat(ellipse(0, 0, r * 1.5, r), fill);
export const dune = (ground: string, width = 150) =>
  stroke(sized('M-.5 0Q-.1 -.3 .14 -.08Q.3 .04 .5 0', width), shade(ground, 0.2), 5);

/** Plank bridge; the road runs over it from bottom to top or, turned, from left to right. */
export function bridge(length = 130, width = 78, wood = '#dba878') {
  const planks = Array.from({ length: Math.round(length / 20) }, (_, i) =>
    solid(box(-width / 2, -length / 2 + i * 20, width, 18, 4), i % 2 ? wood : mix(wood, '#ffffff', 0.18), {
      cast: [0, 4],
      width: 2.5,
    }),
  ).join('');
  const rail = (x: number) =>
    stroke(`M${x} ${-length / 2 - 4}V${length / 2 + 4}`, edge(wood), 13) +
    stroke(`M${x} ${-length / 2 - 4}V${length / 2 + 4}`, light(wood, 0.35), 7);
  return planks + rail(-width / 2) + rail(width / 2);
}
