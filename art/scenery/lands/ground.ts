/**
 * The ground of a fight land: a verge, the lighter road on which the troop walks, and calm ground below it, behind the
 * hero cards.
 */
import { light, mix } from '../../style';
import { at, curve, dice, edge, ellipse, flat, oval, repeatWidth, ridge, strip, stroke } from '../draw';
import { shade } from '../tint';

/** Heights on the screen. Figures stand between `road` and `low`. */
export const level = { verge: 632, road: 662, low: 996 };

const wave = (y: number, lift: number, seed: number, step = 150) => {
  const roll = dice(seed);
  return Array.from({ length: repeatWidth / step }, (_, i) => [i * step, y + (roll() - 0.5) * lift * 2]);
};

/** Points at uneven distances, for edges that look natural. */
function uneven(y: number, seed: number, step: number, lift: number) {
  const roll = dice(seed);
  const stops = [];
  for (let x = 0; x < repeatWidth - step * 0.6; x += step * (0.6 + roll() * 0.8))
    stops.push([Math.round(x), Math.round(y + (roll() - 0.5) * lift)]);
  return stops;
}

/** Edge of turf: round lobes along a line. */
const lobes = (points: number[][], from: number, to: number) =>
  points
    .slice(from, to + 1)
    .map(([x, y], i, all) =>
      i
        ? `A${Math.round((x - all[i - 1][0]) * 0.62)} ${Math.round((x - all[i - 1][0]) * 0.5)} 0 0 1 ${x} ${y}`
        : `M${x} ${y}`,
    )
    .join('');

/** Broken edge of stone. */
const cracks = (points: number[][], from: number, to: number) =>
  `M${points
    .slice(from, to + 1)
    .map((point) => point.join(' '))
    .join('L')}`;

const turf = (y: number, seed: number, fill: string, size: number) =>
  strip(uneven(y, seed, size, 8), fill, {
    draw: lobes,
    detail: (top) => stroke(top, light(fill, 0.4), 15, 'transform="translate(1 4)"'),
  });
const crag = (y: number, seed: number, fill: string) =>
  strip(uneven(y, seed, 84, 26), fill, { draw: cracks, detail: (top) => stroke(top, light(fill, 0.45), 22) });

/** Shallow patch with an uneven outline. */
const patch = (width: number, height: number, fill: string, seed: number) =>
  flat(curve(oval(0, 0, width / 2, height / 2, 9, 0.14, seed), true), fill);

/** Three short blades, drawn with the pen only. */
const blades = (ground: string) =>
  stroke('M-13 0Q-13 -9 -19 -15M0 0Q-1 -12 1 -20M13 0Q13 -8 20 -14', shade(ground, 0.24), 4);

interface Floor {
  ground: string;
  road: string;
  seed?: number;
  /** Colour of the calm ground below the road. */
  low?: string;
  /** Small things strewn beside the road. */
  marks?: string[];
  /** One mark repeated on the calm ground; an empty one leaves it bare. */
  texture?: string;
  /** One mark repeated on the road. */
  stones?: string;
  /** The edge of the ground, and the size of its turf. */
  brink?: 'turf' | 'soft' | 'crag';
  lobe?: number;
  /** Small animals and plants on the calm ground. */
  life?: string[];
}

export function floor({
  ground,
  road,
  seed = 1,
  low = mix(ground, shade(ground, 0.2), 0.28),
  marks = [],
  texture = blades(low),
  stones,
  brink = 'turf',
  lobe = 46,
  life = [],
}: Floor) {
  const roll = dice(seed + 40);
  const border = (y: number, fill: string, step: number) =>
    ({
      turf: () => turf(y, seed + y, fill, lobe),
      crag: () => crag(y, seed + y, fill),
      soft: () =>
        ridge(wave(y, 8, seed + y, step), fill, { cast: [0, -13], tone: light(fill, 0.5), rim: shade(fill, 0.4) }),
    })[brink]();
  const patches = !texture
    ? ''
    : Array.from({ length: 8 }, (_, i) =>
        at(
          (i * 322 + 120) % repeatWidth,
          level.low + [82, 206, 140, 262][i % 4],
          patch(170 + roll() * 150, 34 + roll() * 26, i % 2 ? light(low, 0.2) : shade(low, 0.04), i + seed),
        ),
      ).join('');
  const strokes = texture
    ? Array.from({ length: 17 }, (_, i) =>
        at((i * 263 + 40) % repeatWidth, level.low + 54 + ((i * 97) % 270), texture, { reach: 30 }),
      ).join('')
    : '';
  const pebble = stones ?? flat(ellipse(0, 0, 13, 5), mix(road, shade(road, 0.24), 0.5));
  const pebbles = Array.from({ length: 20 }, (_, i) =>
    at((i * 211 + 60) % repeatWidth, level.road + 40 + ((i * 67) % 262), pebble, {
      reach: 40,
      scale: 0.7 + roll() * 0.6,
    }),
  ).join('');
  const scatter = marks
    .map((mark, i) =>
      at(
        (i * 463 + 130) % repeatWidth,
        i % 2 ? level.low + 34 + ((i * 37) % 40) : level.verge + 26 + ((i * 13) % 8),
        mark,
        {
          reach: 40,
        },
      ),
    )
    .join('');
  const settled = life
    .map((thing, i) => at((i * 211 + 236) % repeatWidth, level.low + 96 + ((i * 89) % 120), thing, { reach: 60 }))
    .join('');
  return (
    border(level.verge, ground, 150) +
    ridge(wave(level.road, 6, seed + 1, 200), road, { cast: [0, -10], tone: shade(road, 0.1), rim: shade(road, 0.3) }) +
    pebbles +
    border(level.low, low, 120) +
    patches +
    strokes +
    settled +
    scatter
  );
}

/** A hanging line of little flags from point to point. */
export function flags(from: number[], to: number[], sag: number, colours: string[]) {
  const middle = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 + sag * 2];
  const spot = (t: number) => [0, 1].map((k) => (1 - t) ** 2 * from[k] + 2 * (1 - t) * t * middle[k] + t * t * to[k]);
  const count = Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 34);
  return (
    stroke(`M${from.join(' ')}Q${middle.join(' ')} ${to.join(' ')}`, '#a47b86', 3) +
    Array.from({ length: count }, (_, i) => {
      const [x, y] = spot((i + 0.5) / count);
      const fill = colours[i % colours.length];
      const d = `M${Math.round(x - 11)} ${Math.round(y)}h22l-11 24Z`;
      return flat(d, fill) + stroke(d, edge(fill), 2);
    }).join('')
  );
}
