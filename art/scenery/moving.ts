/** Moving parts that many places use, such as clouds and flames. Each function gives movers on `layer`. */
import { box, curve, ellipse, flat, oval, type Placing, puff, put, solid, stroke } from './draw';
import { mover, stream } from './living';
import { cloud, knot } from './nature';
import { sheep, star } from './things';

/** The nearer a cloud, the larger and faster. */
export const clouds = (layer: string, list: number[][], [fill, tone]: string[] = []) =>
  list.map(([x, y, width], i) => mover(`cloud-${i + 1}`, layer, x, y, cloud(width, fill, tone), { drift: width / 45 }));

/** The letters over somebody asleep. */
export const snores = (
  layer: string,
  x: number,
  y: number,
  { size = 1, paint = '#ffffff', name = 'z', lean = 1 } = {},
) =>
  stream(3, name, layer, x, y, put(0, 0, stroke('M-9 -10H9L-9 10H9', paint, 6), { turn: 10, scale: size }), {
    rise: {
      path: [
        [0, 0],
        [22, -34],
        [50, -74],
        [66, -120],
      ].map(([right, down]) => [right * size * lean, down * size]),
      seconds: 6,
      grow: [0.5, 1.35],
    },
  });

export const smoke = (layer: string, x: number, y: number, { size = 1, fill = '#ffffff', name = 'smoke' } = {}) =>
  stream(4, name, layer, x, y, flat(puff(oval(0, 0, 17 * size, 13 * size, 6, 0.12, 4), 0.6), fill), {
    rise: {
      path: [
        [0, 0],
        [12, -26],
        [6, -62],
        [34, -100],
      ].map((spot) => spot.map((v) => v * size)),
      seconds: 8,
      grow: [0.3, 1.5],
    },
  });

export const notes = (layer: string, x: number, y: number, { size = 1, paint = '#ffffff' } = {}) =>
  stream(
    3,
    'note',
    layer,
    x,
    y,
    put(0, 0, stroke('M8 0V-34Q20 -30 22 -18', paint, 5) + flat(ellipse(1, 1, 9, 7), paint), { scale: size, turn: 8 }),
    {
      rise: {
        path: [
          [0, 0],
          [34, -30],
          [26, -74],
          [62, -112],
        ].map((spot) => spot.map((v) => v * size)),
        seconds: 6,
        grow: [0.6, 1.1],
      },
    },
  );

/** Flakes, petals or confetti that fall all over a page. */
export const falling = (
  layer: string,
  name: string,
  drawing: (i: number) => string,
  { count = 8, from = -20, deep = 700, seconds = 14, wide = 750 } = {},
) =>
  Array.from({ length: count }, (_, i) =>
    mover(`${name}-${i + 1}`, layer, Math.round(((i * 0.618) % 1) * wide * 0.94 + 20), from, drawing(i), {
      rise: {
        path: [
          [0, 0],
          [26, deep * 0.3],
          [-12, deep * 0.64],
          [18, deep],
        ],
        seconds: seconds + (i % 3) * 2,
      },
      phase: Math.round(((i * 0.37) % 1) * 100) / 100,
    }),
  );

export const flake = (i: number) => flat(ellipse(0, 0, 4 + (i % 3) * 1.6), '#ffffff');

/** Flame of a candle or lamp, its foot at 0,0. */
export const flame = (size = 1, lean = 0) =>
  put(
    0,
    0,
    flat(`M0 0C-10 -4 -9 -16 ${lean} -29C8 -16 10 -4 0 0Z`, '#ffb347') +
      flat(`M0 -1C-5 -4 -4 -10 ${lean * 0.6} -18C4 -10 5 -4 0 -1Z`, '#fff0a6'),
    {
      scale: size,
    },
  );

/** Several flames that belong together flicker as one part; places are relative to x, y. */
export function flames(layer: string, x: number, y: number, places = [[0, 0]], { size = 1, name = 'flame' } = {}) {
  const lit = (turn: number) =>
    places
      .map(([right, down], i) =>
        put(right, down, flame(size * [1, 0.9, 1.08][(i + turn) % 3], [0, 4, -4][(i * 2 + turn) % 3])),
      )
      .join('');
  return mover(name, layer, x, y, lit(0), { blink: { frames: [lit(1), lit(2), lit(1)], seconds: 0.22 } });
}

/** Flag in the wind, its mast at 0,0. */
export function pennant(layer: string, x: number, y: number, fill: string, { size = 1, name = 'flag' } = {}) {
  const cloth = (a: number, b: number) =>
    put(
      0,
      0,
      solid(`M3 0Q${22 + a} ${-10 - b} 44 ${4 - b}Q${30 + a} ${12 - b} 42 ${26 - b}Q20 ${18 + b} 3 28Z`, fill, {
        cast: [4, 4],
        width: 2.5,
      }),
      { scale: size },
    );
  return mover(name, layer, x, y, cloth(0, 0), {
    blink: { frames: [cloth(2, 4), cloth(0, 7), cloth(-3, 3)], seconds: 0.28 },
  });
}

/** Points of light that come and go: stars, glints on water, crystals, fireflies. */
export const glints = (
  layer: string,
  places: number[][],
  {
    size = 12,
    paint = '#ffffff',
    name = 'glint',
    seconds = 0.5,
    shape = (r: number) => flat(star(0, 0, r, 4, 0.3), paint),
  } = {},
) =>
  places.map(([x, y], i) =>
    mover(`${name}-${i + 1}`, layer, x, y, shape(size), {
      blink: { frames: [shape(size * 0.6), '', '', '', shape(size * 0.6)], seconds },
      phase: Math.round(((i * 0.37) % 1) * 100) / 100,
    }),
  );

/** A firefly wanders about its place while it glows. */
export const fireflies = (layer: string, places: number[][], paint = '#f4f7b4') =>
  places.map(([x, y], i) =>
    mover(`firefly-${i + 1}`, layer, x, y, flat(ellipse(0, 0, 11), paint) + flat(ellipse(0, 0, 5), '#ffffff'), {
      rise: {
        path: [
          [0, 0],
          [30, -18],
          [10, -44],
          [-24, -20],
          [0, 0],
        ],
        seconds: 7 + (i % 3),
      },
      phase: Math.round(((i * 0.41 + 0.2) % 1) * 100) / 100,
    }),
  );

/** Bubbles of mud, lava or soup. */
export const bubbles = (layer: string, x: number, y: number, paint: string, { size = 1, name = 'bubble' } = {}) =>
  stream(3, name, layer, x, y, solid(ellipse(0, 0, 8 * size), paint, { cast: [2, 2], width: 2.5 }), {
    rise: {
      path: [
        [-20, 0],
        [-14, -12],
        [4, -30],
        [12, -52],
      ].map((spot) => spot.map((v) => v * size)),
      seconds: 4,
      grow: [0.4, 1.2],
    },
  });

/** A sheep that chews, with pauses. */
export const grazer = (
  layer: string,
  x: number,
  y: number,
  { name = 'sheep', ...how }: Placing & { name?: string } = {},
) => {
  const drawn = (nod: number) => put(0, 0, sheep({ nod }), how);
  return mover(name, layer, x, y, drawn(0), {
    blink: { frames: [drawn(2.5), drawn(0), drawn(2.5), drawn(0), drawn(0), drawn(0)], seconds: 0.34 },
  });
};

/** A knot that blinks like an eye, in a `snag` of this height. x and y are the foot of the tree. */
export const watcher = (layer: string, x: number, y: number, height: number, wood: string, { name = 'eyes' } = {}) =>
  mover(name, layer, x - 4, Math.round(y - height * 0.36), knot(wood), {
    blink: { frames: [...Array(11).fill(knot(wood)), knot(wood, true)], seconds: 0.3 },
  });

/** Dust in a beam of sun. */
export const dust = (layer: string, places: number[][]) =>
  places.map(([x, y], i) =>
    mover(`dust-${i + 1}`, layer, x, y, flat(ellipse(0, 0, 5), '#fffbe6'), {
      rise: {
        path: [
          [0, 0],
          [16, -40],
          [-8, -90],
          [10, -150],
        ],
        seconds: 10 + i,
      },
      phase: (i * 0.37) % 1,
    }),
  );

/** An open fire behind its log, 150 wide. */
export function fire(layer: string, x: number, y: number, { size = 1, name = 'fire' } = {}) {
  const tongues = [
    [
      'M-64 0C-80 -50 -50 -70 -46 -110C-22 -100 -20 -80 -16 -70C-10 -110 4 -140 20 -156C22 -110 48 -100 46 -64C54 -70 58 -78 58 -88C76 -56 74 -20 62 0Z',
      'M-42 0C-50 -34 -28 -46 -24 -70C-8 -56 -8 -46 -4 -40C2 -66 12 -80 18 -92C22 -60 40 -50 36 -20L34 0Z',
    ],
    [
      'M-64 0C-82 -44 -60 -66 -58 -96C-34 -88 -30 -74 -22 -64C-18 -104 -8 -126 4 -146C14 -108 40 -96 42 -60C52 -72 62 -84 64 -100C78 -62 74 -20 62 0Z',
      'M-42 0C-52 -30 -34 -44 -32 -62C-14 -52 -12 -44 -8 -36C-4 -58 4 -72 8 -84C18 -56 38 -48 36 -20L34 0Z',
    ],
    [
      'M-64 0C-76 -54 -44 -74 -38 -118C-18 -104 -16 -86 -12 -74C0 -112 20 -134 34 -150C30 -108 50 -96 50 -62C56 -66 56 -74 54 -80C74 -54 74 -20 62 0Z',
      'M-42 0C-48 -38 -24 -48 -18 -74C-4 -60 -4 -48 0 -42C8 -68 20 -80 26 -90C26 -60 42 -50 36 -20L34 0Z',
    ],
  ];
  const [first, ...frames] = tongues.map(([outer, inner]) =>
    put(
      0,
      0,
      flat(outer, '#f79a5c') + flat(inner, '#ffd36b') + solid(box(-74, -18, 148, 24, 11), '#a97d62', { cast: [0, 8] }),
      { scale: size },
    ),
  );
  return mover(name, layer, x, y, first, { blink: { frames, seconds: 0.2 } });
}

/** Shadows of clouds that pass over a page of the map. */
export const shadows = (layer: string, places: number[][], paint = '#3f6a86') =>
  places.map(([x, y], i) =>
    mover(
      `shadow-${i + 1}`,
      layer,
      x,
      y,
      `<g opacity=".08">${flat(curve(oval(0, 0, 190 - i * 30, 70 - i * 8, 9, 0.24, i + 3), true), paint)}</g>`,
      {
        drift: 9 + i * 3,
      },
    ),
  );
