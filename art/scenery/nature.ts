/** Plants, rocks, clouds and water. All stand with their foot at 0,0. */
import { light, mix } from '../style';
import { box, clip, curve, edge, ellipse, flat, oval, puff, put, rounded, sized, solid, strip, stroke } from './draw';
import { shade } from './tint';

/** Flat shadow on the ground under a thing. */
export const shadow = (width: number) =>
  flat(ellipse(width * 0.08, 2, width / 2, width * 0.15), '#6b3f66', 'fill-opacity=".2"');

export function cloud(width = 200, fill = '#ffffff', tone = mix(fill, '#8fbcec', 0.34)) {
  const w = width / 2;
  const lobes = [
    [-0.72, -0.14, 0.27],
    [-0.3, -0.34, 0.36],
    [0.2, -0.3, 0.34],
    [0.6, -0.14, 0.25],
    [0.86, -0.02, 0.13],
  ];
  const foot = sized(
    'M-1 0.02A0.12 0.12 0 0 0 -0.88 0.14H0.88A0.12 0.12 0 0 0 1 0.02Q0.98 -0.1 0.86 -0.12H-0.9Q-1 -0.1 -1 0.02Z',
    w,
  );
  const heads = lobes.map(([x, y, r]) => ellipse(w * x, w * y, w * r)).join('');
  // As one path, the heads would cut holes into the foot.
  const body = (paint: string) => flat(foot, paint) + flat(heads, paint);
  return body(tone) + put(0, -w * 0.05, body(fill));
}

/** Sea of clouds: round heads at `y`, one colour down to the ground. It repeats like a layer. */
export function cloudBank(y: number, fill = '#ffffff', seed = 1) {
  const heads = Array.from({ length: 10 }, (_, i) => [
    i * 120 + (i ? (i * seed * 37) % 44 : 0),
    y + ((i * seed * 53) % 44),
  ]);
  const heaped = (points: number[][], from: number, to: number) =>
    points
      .slice(from, to + 1)
      .map(([x, top], i, all) => {
        const radius = i ? Math.round(Math.hypot(x - all[i - 1][0], top - all[i - 1][1]) * 0.56) : 0;
        return i ? `A${radius} ${radius} 0 0 1 ${x} ${top}` : `M${x} ${top}`;
      })
      .join('');
  return strip(heads, fill, { draw: heaped, width: 0, detail: () => '' });
}

export function tree({ leaf = '#a5d977', wood = '#c79c74', height = 230, seed = 1 } = {}) {
  const r = height * 0.36;
  const crown = puff(oval(0, -height + r, r * 0.88, r * 0.84, 8, 0.2, seed), 0.56);
  const trunk = `M-15 0C-9 -20 -10 -60 -9 ${-height * 0.5}H10C10 -60 10 -22 19 0Q2 7 -15 0Z`;
  const curl = (x: number, y: number, size: number) =>
    `M${(r * x).toFixed(1)} ${(-height + r * y).toFixed(1)}${sized('q.2 1 1 .55', r * size)}`;
  return (
    solid(trunk, wood, {
      cast: [7, 0],
      detail: flat(ellipse(0, -height * 0.3, 30, height * 0.09), shade(wood, 0.24)),
    }) +
    solid(crown, leaf, {
      cast: [r * 0.2, r * 0.24],
      detail:
        flat(
          ellipse(-r * 0.36, -height + r * 0.52, r * 0.25, r * 0.13),
          light(leaf, 0.5),
          `transform="rotate(-32 ${-r * 0.36} ${-height + r * 0.52})"`,
        ) +
        stroke(
          curl(-0.2, 0.9, 0.24) + curl(0.26, 0.66, 0.22) + curl(-0.5, 1.3, 0.2) + curl(0.16, 1.34, 0.22),
          shade(leaf, 0.24),
          Math.max(2, r * 0.045),
        ),
    })
  );
}

export function pine({ leaf = '#7fc4a0', wood = '#b98a68', height = 260, snow = '' } = {}) {
  const h = height;
  const tier = (top: number, half: number, drop: number) => {
    const skirt = sized(
      'M0 0C.2 .45 .6 .75 1 1Q.76 1.15 .5 1.03Q.25 1.2 0 1.05Q-.25 1.2 -.5 1.03Q-.76 1.15 -1 1C-.6 .75 -.2 .45 0 0Z',
      half,
      drop,
    );
    const cap = flat(
      puff(
        [
          [-1, -0.2],
          [1, -0.2],
          [0.75, 0.62],
          [0.2, 0.5],
          [-0.2, 0.66],
          [-0.7, 0.52],
        ].map(([x, y]) => [x * half, y * drop]),
        0.56,
      ),
      snow,
    );
    return put(0, top, solid(skirt, leaf, { cast: [h * 0.06, h * 0.02], detail: snow ? cap : '' }));
  };
  return (
    solid(`M-12 0V${-h * 0.25}H12V0Q0 6 -12 0Z`, wood, { cast: [8, 0] }) +
    tier(-h * 0.62, h * 0.3, h * 0.42) +
    tier(-h * 0.82, h * 0.24, h * 0.36) +
    tier(-h, h * 0.17, h * 0.29)
  );
}

export function bush({ leaf = '#a5d977', width = 120, seed = 1, berries = '' } = {}) {
  const w = width / 2;
  const top = oval(0, -w * 0.04, w * 0.94, w * 0.72, 11, 0.1, seed)
    .filter(([, y], i) => i < 6 || y < 0)
    .slice(0, 6);
  const lobes = puff([[-w, 0], ...top.slice(1, 5), [w, 0]], 0.56).replace(/A[^A]*Z$/, '');
  const dots = berries
    ? [
        [-0.4, -0.35],
        [0.1, -0.2],
        [0.42, -0.4],
        [-0.05, -0.58],
      ]
        .map(([x, y]) => flat(ellipse(x * w, y * w, w * 0.08), berries))
        .join('')
    : '';
  const curls = sized('M-.5 -.2q.05 .16 .2 .1M.12 -.42q.05 .16 .2 .1', w);
  return solid(`${lobes}Q0 ${w * 0.1} ${-w} 0Z`, leaf, {
    cast: [w * 0.12, w * 0.16],
    detail: stroke(curls, shade(leaf, 0.22), Math.max(2.5, w * 0.03)) + dots,
  });
}

export const tuft = (leaf = '#8fcb68', size = 1) =>
  put(
    0,
    0,
    solid(
      'M-22 2Q-26 -16 -34 -24Q-18 -20 -13 -8Q-12 -30 -2 -42Q4 -26 5 -9Q14 -22 30 -26Q20 -12 21 2Q0 8 -22 2Z',
      leaf,
      { cast: [5, 2], width: 2.5 },
    ),
    { scale: size },
  );

export function flower(petal = '#fff2b0', heart = '#ffb84d', size = 1) {
  const d = puff(oval(0, -26, 9, 9, 5), 0.62);
  return put(
    0,
    0,
    stroke('M0 0Q-3 -12 0 -24', '#86bf63', 4) +
      flat(d, petal) +
      stroke(d, edge(petal), 2) +
      flat(ellipse(0, -26, 5), heart),
    {
      scale: size,
    },
  );
}

/** Boulder with a lit upper face; `snow` lies on top. */
export function rock({ stone = '#cfd3dc', width = 110, height = 70, snow = '' } = {}) {
  const [w, h] = [width / 2, height];
  const soft = Math.min(w, h) * 0.2;
  const d = rounded(
    [
      [-w, 4],
      [-w * 0.9, -h * 0.52],
      [-w * 0.46, -h * 0.94],
      [w * 0.18, -h],
      [w * 0.66, -h * 0.7],
      [w * 0.82, -h * 0.34],
      [w, 4],
    ],
    soft,
  );
  const top = sized('M-1 -.46L-.5 -1.1H.3L.06 -.66L-.42 -.5L-.62 -.2Z', w, h);
  const cap = snow
    ? flat(
        puff(
          [
            [-w * 1.2, -h * 0.6],
            [-w, -h * 1.3],
            [w, -h * 1.3],
            [w * 0.8, -h * 0.62],
            [w * 0.25, -h * 0.66],
            [-w * 0.3, -h * 0.5],
          ],
          0.56,
        ),
        snow,
      )
    : flat(top, light(stone, 0.42));
  return solid(d, stone, { cast: [w * 0.3, h * 0.06], detail: cap });
}

/** Far mountain: lit side, shadow side behind a crooked ridge, snow on top. `lean` moves the summit sideways. */
export function peak({ width = 360, height = 260, stone = '#bcd0ea', snow = '#f6fbff', lean = 0 } = {}) {
  const shape = (d: string) => sized(d, width / 2, height);
  const d = shape('M-1 .08C-.6 -.3 -.3 -.8 -.08 -.97Q0 -1.04 .1 -.95C.34 -.7 .66 -.26 1 .08Z');
  const dark = shape('M0 -1.1L.06 -.74L-.06 -.52L.14 -.26L.04 .12H1.2V-1.1Z');
  const cap = (fill: string) =>
    flat(shape('M-1 -1.2H1V-.6L.36 -.62L.24 -.5L.1 -.66L-.06 -.52L-.2 -.64L-.34 -.5L-1 -.6Z'), fill);
  const rock = solid(d, stone, {
    cast: [0, 0],
    detail: cap(snow) + clip(dark, flat(d, shade(stone, 0.16)) + cap(mix(snow, '#9db9e6', 0.42))),
    rim: shade(stone, 0.3),
  });
  return `<g transform="skewX(${lean})">${rock}</g>`;
}

export function mushroom({ cap = '#f4a08e', stem = '#fbeed6', height = 150, spots = '#fff6e4', door = '' } = {}) {
  const h = height;
  const w = h * 0.52;
  const stalk = sized('M-0.4 0C-0.56 -0.14 -0.3 -0.3 -0.3 -0.55H0.3C0.3 -0.3 0.56 -0.14 0.4 0Q0 0.06 -0.4 0Z', w, h);
  const hat = sized(
    'M-1 -0.46C-1.02 -0.84 -0.5 -1 0 -1C0.5 -1 1.02 -0.84 1 -0.46C0.86 -0.36 0.4 -0.41 0 -0.41C-0.4 -0.41 -0.86 -0.36 -1 -0.46Z',
    w,
    h,
  );
  const dots = [
    [-0.5, -0.66, 0.15],
    [0.06, -0.8, 0.17],
    [0.58, -0.62, 0.13],
    [-0.06, -0.54, 0.09],
    [-0.9, -0.52, 0.1],
  ]
    .map(([x, y, r]) => flat(ellipse(w * x, h * y, w * r, w * r * 0.82), spots))
    .join('');
  const entry = door
    ? solid(`M${-h * 0.07} 0V${-h * 0.14}A${h * 0.07} ${h * 0.07} 0 0 1 ${h * 0.07} ${-h * 0.14}V0Z`, door, {
        cast: [3, 0],
        width: 2.5,
      }) + flat(ellipse(h * 0.035, -h * 0.09, h * 0.012), '#fff0c0')
    : '';
  return (
    solid(stalk, stem, {
      cast: [w * 0.18, 0],
      detail: flat(ellipse(0, -h * 0.42, w * 0.6, h * 0.07), shade(stem, 0.22)),
    }) +
    entry +
    solid(hat, cap, { cast: [w * 0.16, h * 0.07], detail: dots })
  );
}

/** With `hat` it has a face and a straw hat instead of a flower. */
export function cactus({ leaf = '#a3d79a', height = 170, bloom = '#ff9db4', hat = false } = {}) {
  const h = height;
  const body = `M-24 0V${-h + 24}A24 24 0 0 1 24 ${-h + 24}V0Q0 7 -24 0Z`;
  const arm = (y: number, up: number, left = false) =>
    put(
      0,
      y,
      solid(`M16 0H46Q56 0 56 -12V${-up}A13 13 0 0 1 82 ${-up}V2Q82 26 56 26H16Z`, leaf, { cast: [left ? -6 : 6, 4] }),
      { flip: left },
    );
  const ribs = [-9, 8].map((x) => stroke(`M${x} -12V${-h + 26}`, shade(leaf, 0.24), 3)).join('');
  const top = hat
    ? flat(ellipse(-8, -h * 0.78, 3.5, 4.5), '#6d4a5a') +
      flat(ellipse(9, -h * 0.78, 3.5, 4.5), '#6d4a5a') +
      stroke(`M-5 ${-h * 0.7}q6 5 12 0`, '#6d4a5a', 3) +
      put(
        0,
        -h * 0.9,
        solid('M-54 4Q-30 -7 -22 -4C-20 -40 20 -40 22 -4Q30 -7 54 4Q0 22 -54 4Z', '#fbdc92', {
          cast: [8, 4],
          detail: stroke('M-30 -5Q0 5 30 -5', bloom, 8),
        }),
      )
    : solid(puff(oval(0, -h, 12, 9, 5), 0.6), bloom, { cast: [3, 3], width: 2.5 });
  return arm(-h * 0.42, 36, true) + arm(-h * 0.56, 30) + solid(body, leaf, { cast: [11, 2], detail: ribs }) + top;
}

/** A group of pointed crystals or ice. */
export function crystals({ fill = '#bfe8f7', height = 130 } = {}) {
  const h = height;
  const one = (x: number, lean: number, width: number, tall: number) => {
    const shape = (d: string) => sized(d, width, tall, lean);
    return put(
      x,
      0,
      solid(shape('M-1 0L-.9 -.7L0 -1L.9 -.64L1 0Q0 .05 -1 0Z'), fill, {
        cast: [width * 0.9, 0],
        tone: shade(fill, 0.16),
        detail: stroke(shape('M-.5 -.3L-.4 -.66'), light(fill, 0.7), 5),
      }),
    );
  };
  return (
    one(-h * 0.24, -h * 0.2, h * 0.13, h * 0.62) +
    one(h * 0.26, h * 0.18, h * 0.12, h * 0.54) +
    one(0, h * 0.03, h * 0.17, h)
  );
}

/** A knot in a tree that looks like an eye, open or `shut`. It sits at 0.36 of the height of a `snag`. */
export const knot = (wood = '#b7a0a8', shut = false) =>
  flat(ellipse(0, 0, 13, 17), shade(wood, 0.6)) +
  (shut
    ? stroke('M-8 -2h7M3 -2h7', '#fff3a8', 3)
    : [-4, 7]
        .map((x) => flat(ellipse(x, -3, 4.5, 5.5), '#fff3a8') + flat(ellipse(x + 1, -3, 1.8, 2.6), '#5b3550'))
        .join(''));

/** Leafless tree. */
export function snag({ wood = '#b7a0a8', height = 220 } = {}) {
  const trunk =
    'M-.08 0C-.04 -.08 -.055 -.4 -.065 -.56Q-.16 -.66 -.32 -.68Q-.17 -.75 -.05 -.69Q-.055 -.88 -.1 -1Q.01 -.92 .03 -.72';
  return solid(
    sized(`${trunk}Q.14 -.8 .24 -.95Q.25 -.74 .05 -.53C.03 -.36 .05 -.07 .1 0Q.01 .03 -.08 0Z`, height),
    wood,
    { cast: [8, 0] },
  );
}

export const reeds = (leaf = '#a9c47c', head = '#b98a68') =>
  [
    [-18, 70, -6],
    [0, 96, 2],
    [17, 62, 8],
  ]
    .map(
      ([x, h, lean]) =>
        stroke(`M${x} 2Q${x} ${-h / 2} ${x + lean} ${-h}`, edge(leaf), 7) +
        stroke(`M${x} 2Q${x} ${-h / 2} ${x + lean} ${-h}`, leaf, 3.5) +
        solid(box(x + lean - 6, -h - 22, 12, 34, 6), head, { cast: [4, 0], width: 2.5 }),
    )
    .join('');

export const lily = (leaf = '#a6d48c', bloom = '#ffc3d4') =>
  solid('M-44 0A44 15 0 1 1 30 10L4 1L14 15A44 15 0 0 1 -44 0Z', leaf, { cast: [0, 4], width: 2.5 }) +
  (bloom ? solid(puff(oval(-14, -6, 12, 8, 5), 0.62), bloom, { cast: [3, 3], width: 2 }) : '');

/** A flat pool: rim, water, two streaks of light. */
export function pool(width: number, height: number, water = '#a8def2', bank = '#e8dcae') {
  const d = curve(oval(0, 0, width / 2, height / 2, 9, 0.16, 3), true);
  return (
    put(0, 4, flat(d, bank), { scale: 1.08 }) +
    solid(d, water, {
      cast: [0, -7],
      width: 2.5,
      detail: stroke(
        `M${-width * 0.26} ${height * 0.02}h${width * 0.16}M${width * 0.02} ${height * 0.18}h${width * 0.2}`,
        light(water, 0.7),
        5,
      ),
    })
  );
}

/** Torn lump of earth with grass on top, for things that float. Its top is at 0. */
export function islet({ width = 260, depth = 150, top = '#a9dc84', earth = '#d9b08c' } = {}) {
  const w = width / 2;
  const body = sized(
    'M-1 0C-0.9 0.4 -0.62 0.42 -0.5 0.6C-0.36 0.82 -0.2 0.74 -0.06 1C0.12 0.86 0.18 0.68 0.4 0.62C0.6 0.5 0.9 0.4 1 0Z',
    w,
    depth,
  );
  const fringe = Array.from({ length: 7 }, (_, i) => [w - (i * width) / 6, i % 2 ? 26 : 16]);
  const lawn = `M${-w} 2C${-w * 0.9} -24 ${w * 0.9} -24 ${w} 2${fringe.map(([x, y], i) => (i ? `Q${x + width / 12} ${y + 22} ${x} ${i === 6 ? 2 : y}` : '')).join('')}Z`;
  return (
    solid(body, earth, {
      cast: [w * 0.26, 0],
      detail: [
        [-0.4, 0.38, 9],
        [0.1, 0.56, 12],
        [0.34, 0.32, 7],
      ]
        .map(([x, y, r]) => flat(ellipse(w * x, depth * y, r * 1.3, r), shade(earth, 0.24)))
        .join(''),
    }) + solid(lawn, top, { cast: [0, 9] })
  );
}
