/** Parts of rooms: floors in perspective, walls, beams, shelves and windows. */
import { light, mix } from '../style';
import { arch, box, clip, edge, ellipse, flat, overscan, put, screen, sized, solid, stroke, type Ware } from './draw';
import { cloud } from './nature';
import { shade } from './tint';

const { width, height } = screen;

/** Planks running towards the back wall, which stands at `y`. */
export function planks(y: number, wood: string, count = 11) {
  const bottom = height + overscan + 4;
  const near = 1.06 + (1.24 * (bottom - y)) / (height + 60 - y);
  const lines = Array.from({ length: count + 1 }, (_, i) => {
    const share = i / count - 0.5;
    return `M${Math.round(width / 2 + share * width * 1.06)} ${y}L${Math.round(width / 2 + share * width * near)} ${bottom}`;
  });
  const dark = Array.from({ length: count }, (_, i) => {
    if (i % 2) return '';
    const [a, b] = [i / count - 0.5, (i + 1) / count - 0.5];
    return flat(
      `M${width / 2 + a * width * 1.06} ${y}H${width / 2 + b * width * 1.06}L${width / 2 + b * width * near} ${bottom}H${width / 2 + a * width * near}Z`,
      mix(wood, shade(wood, 0.2), 0.4),
    );
  });
  const joints = [
    [0.12, 0.2],
    [-0.3, 0.34],
    [0.36, 0.5],
    [-0.08, 0.7],
    [0.22, 0.86],
  ].map(([x, t]) => {
    const [yy, spread] = [y + t * (height - y), 1.06 + t * 1.24];
    const cell = Math.round(x * count) / count;
    return stroke(`M${width / 2 + cell * width * spread} ${yy}h${(width * spread) / count}`, shade(wood, 0.26), 3);
  });
  return (
    `<rect x="0" y="${y}" width="${width}" height="${bottom - y}" fill="${wood}"/>` +
    dark.join('') +
    stroke(lines.join(''), shade(wood, 0.26), 3) +
    joints.join('') +
    stroke(`M0 ${y}H${width}`, edge(wood), 4)
  );
}

/** Arched window with a piece of sky. */
export function view(x: number, y: number, wide: number, high: number, frame = '#dba878', weather = '#a9def7') {
  const d = arch(x, y, wide, high);
  return (
    stroke(d, edge(frame), 27) +
    stroke(d, frame, 21) +
    clip(
      d,
      flat(d, weather) +
        put(x - wide * 0.1, y - high * 0.5, cloud(wide * 0.8)) +
        put(x, y, flat(sized('M-1 0V-.16Q-.2 -.36 .1 -.18Q.3 -.08 1 -.2V0Z', wide, high), '#bfe495')),
    ) +
    stroke(`M${x} ${y}V${y - high}M${x - wide / 2} ${y - high * 0.44}H${x + wide / 2}`, frame, 9) +
    stroke(d, edge(frame), 3) +
    solid(box(x - wide / 2 - 22, y, wide + 44, 18, 6), light(frame, 0.2), { cast: [0, 6] })
  );
}

export const beam = (x: number, top: number, bottom: number, wide: number, wood: string) =>
  solid(box(x - wide / 2, top, wide, bottom - top, 6), wood, {
    cast: [wide * 0.28, 0],
    detail: stroke(
      `M${x - wide * 0.1} ${top + 40}v60M${x + wide * 0.1} ${top + 180}v80M${x - wide * 0.16} ${top + 330}v50`,
      shade(wood, 0.2),
      4,
    ),
  });

export const shelf = (x: number, y: number, wide: number, wood: string, things: Ware[] = []) =>
  things.map(([at, drawing, how]) => put(x + at, y, drawing, how)).join('') +
  solid(box(x - wide / 2, y, wide, 16, 5), wood, { cast: [0, 6] }) +
  solid(`M${x - wide * 0.36} ${y + 16}h16v10q0 14 -16 16ZM${x + wide * 0.36} ${y + 16}h-16v10q0 14 16 16Z`, wood, {
    cast: [4, 0],
    width: 2.5,
  });

export const rug = (x: number, y: number, rx: number, ry: number, [outer, inner]: string[]) =>
  solid(ellipse(x, y, rx, ry), outer, { cast: [0, 7] }) +
  stroke(ellipse(x, y - 3, rx * 0.88, ry * 0.86), light(outer, 0.55), 5, 'stroke-dasharray="4 16"') +
  solid(ellipse(x, y - 2, rx * 0.72, ry * 0.7), inner, { cast: [0, 0], width: 2.5 });

export const bottle = (fill: string, tall = 50) =>
  solid(
    `M-7 ${-tall}H7V${-tall * 0.66}C22 ${-tall * 0.56} 22 0 14 0H-14C-22 0 -22 ${-tall * 0.56} -7 ${-tall * 0.66}Z`,
    '#e9f4f7',
    { cast: [5, 0], width: 2.5, detail: flat(`M-30 ${-tall * 0.42}H30V4H-30Z`, fill) },
  ) + solid(box(-6, -tall - 9, 12, 12, 3), '#c98f63', { cast: [3, 0], width: 2.5 });

export const cup = (metal = '#ffd36b') =>
  stroke('M-18 -56C-40 -56 -36 -30 -16 -30M18 -56C40 -56 36 -30 16 -30', edge(metal), 9) +
  stroke('M-18 -56C-40 -56 -36 -30 -16 -30M18 -56C40 -56 36 -30 16 -30', metal, 4) +
  solid('M-22 -66H22C22 -40 16 -26 5 -22V-12H16V0H-16V-12H-5V-22C-16 -26 -22 -40 -22 -66Z', metal, {
    cast: [7, 0],
    detail: stroke('M-12 -58v14', '#ffffff', 5),
  });

export const book = (fill: string, tall = 44, wide = 13) =>
  solid(box(-wide / 2, -tall, wide, tall, 3), fill, {
    cast: [4, 0],
    width: 2.5,
    detail: stroke(`M${-wide} ${-tall * 0.74}H${wide}`, light(fill, 0.5), 4),
  });

/** A candle without its flame, which belongs 8 above the wax. */
export const candle = (tall = 50, wax = '#fff5e2') =>
  solid(`M-11 0V${-tall}Q0 ${-tall - 7} 11 ${-tall}V0Q0 5 -11 0Z`, wax, {
    cast: [6, 0],
    detail: put(0, -tall, flat('M-12 -8H12V8Q8 18 4 8Q-2 2 -4 12Q-8 18 -12 8Z', '#ffffff')),
  });

/** Framed picture; `sitter` is drawn around 0,0. */
export const painting = (
  x: number,
  y: number,
  wide: number,
  high: number,
  paper: string,
  sitter: string,
  frame = '#ffd36b',
) => {
  const d = box(x - wide / 2, y - high / 2, wide, high, 8);
  return (
    solid(box(x - wide / 2 - 13, y - high / 2 - 13, wide + 26, high + 26, 12), frame, { cast: [5, 6] }) +
    flat(d, paper) +
    clip(d, put(x, y, sitter)) +
    stroke(d, edge(frame), 3)
  );
};

/** Where the flames of a chandelier burn, seen from its middle. */
export const chandelierFlames = [...[-84, -42, 42, 84].map((x, i) => [x, -38 - (i % 3 ? 10 : 4)]), [0, -32]];

/** Round candle frame on a chain. */
export const chandelier = (x: number, y: number, metal = '#c9a06c') =>
  put(
    x,
    y,
    stroke(`M0 ${-y - overscan}V-30M-92 0L0 -54L92 0`, edge(metal), 5) +
      [-84, -42, 42, 84].map((at, i) => put(at, i % 3 ? -10 : -4, candle(30))).join('') +
      solid('M-104 -8Q0 22 104 -8V8Q0 40 -104 8Z', metal, { cast: [0, 6] }) +
      put(0, 10, candle(34)),
  );

/** Paper lantern that hangs from 0,0 on a line of this length. */
export const lantern = (length: number, glow = '#ffe38a') =>
  stroke(`M0 0V${length}`, '#a47b66', 4) +
  put(
    0,
    length + 60,
    solid(ellipse(0, 0, 40, 46), glow, {
      cast: [9, 7],
      detail: stroke('M-16 -60Q-34 0 -16 60M16 -60Q34 0 16 60', shade(glow, 0.16), 4),
    }) +
      solid(box(-18, -60, 36, 14, 5), '#c98f63', { cast: [5, 3] }) +
      solid(box(-18, 44, 36, 12, 5), '#c98f63', { cast: [5, 3] }) +
      stroke('M0 58v20', '#f58f8a', 7),
  );

/** A stone column; a `broken` one lacks its top. */
export function pillar({ stone = '#d9cfe8', height: tall = 420, wide = 80, broken = false } = {}) {
  const w = wide / 2;
  const top = broken
    ? `L${-w * 0.86} ${-tall}L${-w * 0.4} ${-tall - 26}L${-w * 0.1} ${-tall - 4}L${w * 0.4} ${-tall - 44}L${w * 0.86} ${-tall - 12}`
    : `L${-w * 0.86} ${-tall}H${w * 0.86}`;
  const flutes = [-0.44, 0, 0.44].map((x) => stroke(`M${w * x} -40V${-tall + 30}`, shade(stone, 0.16), 5)).join('');
  return (
    solid(`M${-w} -10${top}L${w} -10Z`, stone, { cast: [w * 0.5, 0], detail: flutes }) +
    solid(box(-w * 1.3, -26, w * 2.6, 30, 7), light(stone, 0.2), { cast: [6, 8] }) +
    (broken ? '' : solid(box(-w * 1.3, -tall - 22, w * 2.6, 32, 7), light(stone, 0.2), { cast: [6, 8] }))
  );
}

/** A reception bell. */
export const bell = (metal = '#ffd36b') =>
  solid('M-46 0C-46 -44 -26 -62 0 -62C26 -62 46 -44 46 0Z', metal, {
    cast: [11, 4],
    detail: stroke('M-28 -18Q-26 -38 -12 -46', '#ffffff', 8),
  }) +
  solid(box(-54, -4, 108, 16, 8), '#b58fc9', { cast: [0, 6] }) +
  solid(ellipse(0, -66, 9, 8), light(metal, 0.3), { cast: [3, 3] });

export const mug = (wood = '#dba878') =>
  stroke('M18 -44Q42 -46 40 -26Q38 -10 18 -12', edge(wood), 12) +
  stroke('M18 -44Q42 -46 40 -26Q38 -10 18 -12', wood, 6) +
  solid('M-22 -52H22L19 0Q0 6 -19 0Z', wood, { cast: [9, 0], detail: stroke('M-24 -14H24', '#a9b2bf', 7) }) +
  solid(
    'M-26 -46C-32 -66 -12 -74 0 -66C12 -76 32 -66 26 -48C20 -38 14 -46 8 -40C0 -34 -4 -44 -12 -42C-18 -36 -24 -38 -26 -46Z',
    '#fffaf0',
    {
      cast: [5, 6],
    },
  );

/** Roast on a plate with paper frills. */
export const roast = () =>
  solid(ellipse(0, 0, 92, 20), '#eef2f8', { cast: [0, 6] }) +
  [-1, 1]
    .map((side) =>
      put(
        side * 62,
        -18,
        solid(box(-6, -12, 34, 11, 5), '#fff6e6', { cast: [0, 4] }) +
          solid(ellipse(30, -12, 8, 7), '#fff6e6', { cast: [2, 3] }) +
          solid(ellipse(30, -2, 8, 7), '#fff6e6', { cast: [2, 3] }),
        { flip: side < 0, turn: side * -18 },
      ),
    )
    .join('') +
  solid('M-66 -6C-72 -44 -40 -72 0 -72C42 -72 72 -44 66 -6Q0 8 -66 -6Z', '#e9a366', {
    cast: [14, 8],
    detail: stroke('M-34 -44Q-24 -56 -8 -58', '#ffe0b4', 9),
  });

/** Stone floor that runs towards the back wall, which stands at `y`; some slabs are darker. */
export function slabs(
  y: number,
  stone: string,
  dark = [
    [1, 0],
    [4, 1],
    [2, 2],
    [5, 3],
    [0, 3],
    [3, 4],
    [6, 1],
  ],
) {
  const count = 7;
  const rows = [0, 0.07, 0.18, 0.34, 0.57, 0.88, 1.2, 1.6].map((share) => y + share * (height - y));
  const across = (column: number, row: number) =>
    Math.round(width / 2 + (column / count - 0.5) * width * (1.06 + ((row - y) / (height - y)) * 1.24));
  const slab = ([column, row]: number[]) => {
    const [top, bottom] = [rows[row], rows[row + 1]];
    return `M${across(column, top)} ${top}H${across(column + 1, top)}L${across(column + 1, bottom)} ${bottom}H${across(column, bottom)}Z`;
  };
  const joints =
    Array.from(
      { length: count + 1 },
      (_, i) => `M${across(i, y)} ${y}L${across(i, rows[rows.length - 1])} ${rows[rows.length - 1]}`,
    ).join('') + rows.map((row) => `M0 ${row}H${width}`).join('');
  return (
    `<rect x="0" y="${y}" width="${width}" height="${height - y + overscan + 4}" fill="${stone}"/>` +
    flat(dark.map(slab).join(''), mix(stone, shade(stone, 0.2), 0.35)) +
    stroke(joints, mix(stone, shade(stone, 0.3), 0.6), 3) +
    stroke(`M0 ${y}H${width}`, edge(stone), 4)
  );
}
