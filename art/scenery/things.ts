/** Buildings and things that people have left in the scenery. All stand with their foot at 0,0. */
import { light, mix } from '../style';
import { arch, box, edge, ellipse, flat, oval, puff, put, sized, solid, spark, stroke } from './draw';
import { shade } from './tint';

/** Window with a round top and a crossbar. */
export const pane = (x: number, y: number, width: number, height: number, glass = '#bfe3f2', frame = '#fff3d6') =>
  solid(arch(x, y, width, height), glass, { cast: [width * 0.3, 0], rim: frame, width: 5 }) +
  stroke(`M${x} ${y}V${y - height}M${x - width / 2} ${y - height * 0.42}H${x + width / 2}`, frame, 3.5);

export const door = (x: number, y: number, width: number, height: number, wood = '#c98f63') =>
  solid(arch(x, y, width, height), wood, {
    cast: [width * 0.14, 0],
    detail: stroke(
      `M${x - width * 0.17} ${y}V${y - height}M${x + width * 0.17} ${y}V${y - height}`,
      shade(wood, 0.22),
      3,
    ),
  }) + flat(ellipse(x + width * 0.3, y - height * 0.42, width * 0.07), '#ffe08a');

/** A cottage like a bun with a hat: crooked walls, heavy roof, chimney. */
export function cottage({ wall = '#fff1d6', roof = '#f3a58c', width = 150, height = 170, wood = '#c98f63' } = {}) {
  const [w, h] = [width / 2, height];
  const eaves = -h * 0.46;
  const roofLine = sized(
    'M-1.22 -.41C-.8 -.66 -.5 -1 -.12 -1C.3 -1 .82 -.7 1.22 -.41Q1.1 -.32 .9 -.37Q0 -.44 -.9 -.37Q-1.1 -.32 -1.22 -.41Z',
    w,
    h,
  );
  const tiles = [0.62, 0.78]
    .map((row, r) =>
      [-0.6, -0.2, 0.2, 0.6]
        .map((x) => stroke(`M${w * (x + r * 0.16) - 14} ${-h * row}q14 13 28 0`, shade(roof, 0.24), 3))
        .join(''),
    )
    .join('');
  return (
    solid(box(w * 0.4, -h * 1.04, w * 0.3, h * 0.4, 5, { lean: 4 }), '#e2c3b0', { cast: [7, 0] }) +
    solid(box(-w * 0.88, eaves, w * 1.76, -eaves, 6, { flare: 6 }), wall, { cast: [w * 0.2, 0] }) +
    door(-w * 0.3, 0, w * 0.5, h * 0.32, wood) +
    pane(w * 0.4, -h * 0.12, w * 0.42, h * 0.22) +
    solid(roofLine, roof, { cast: [w * 0.2, h * 0.05], detail: tiles })
  );
}

/** Round tower with a pointed roof. The flag on its mast is drawn apart, 42 above the tip. */
export function tower({
  stone = '#f0e3d2',
  roof = '#8fb9e8',
  width = 90,
  height = 260,
  mast = false,
  windows = 1,
} = {}) {
  const [w, h] = [width / 2, height];
  const neck = -h * 0.66;
  const hat = sized(
    `M-1.36 -.66Q-.4 -.82 0 -1Q.4 -.82 1.36 -.66Q0 ${((w * 0.44) / h - 0.66).toFixed(3)} -1.36 -.66Z`,
    w,
    h,
  );
  const bricks = [
    [-0.5, 0.2],
    [0.3, 0.3],
    [-0.2, 0.46],
    [0.5, 0.54],
    [-0.6, 0.58],
  ]
    .map(([x, y]) => stroke(`M${w * x - 9} ${-h * y}h18`, shade(stone, 0.2), 4))
    .join('');
  return (
    (mast ? stroke(`M0 ${-h + 6}V${-h - 42}`, '#a47b66', 5) : '') +
    solid(`M${-w} 0L${-w * 0.9} ${neck - 4}H${w * 0.9}L${w} 0Q0 ${w * 0.24} ${-w} 0Z`, stone, {
      cast: [w * 0.42, 0],
      detail: bricks,
    }) +
    Array.from({ length: windows }, (_, i) =>
      pane(-w * 0.08, neck + h * (0.19 + i * 0.22), w * 0.5, h * 0.12, '#9fc9e0'),
    ).join('') +
    solid(hat, roof, { cast: [w * 0.44, 0] })
  );
}

/** Wall with battlements, its top at `height`; an `endless` one has no line at its ends. */
export function wall({ stone = '#eadfd2', width = 300, height = 110, merlon = 34, endless = false } = {}) {
  const step = width / Math.round(width / (merlon * 1.8));
  let top = `M0 ${-height}`;
  for (let x = 0; x < width - 1; x += step)
    top += `H${x + step * 0.22}V${-height - merlon * 0.7}H${x + step * 0.78}V${-height}H${x + step}`;
  const bricks = Array.from({ length: Math.floor(width / 60) }, (_, i) =>
    stroke(`M${18 + i * 60} ${-height * [0.3, 0.66, 0.48][i % 3]}h24`, shade(stone, 0.17), 4),
  ).join('');
  return (
    solid(`${top}V0H0Z`, stone, { cast: [endless ? 0 : 7, 0], detail: bricks, width: endless ? 0 : undefined }) +
    (endless ? stroke(`${top}M0 0H${width}`, edge(stone)) : '')
  );
}

/** Sails of a windmill around their hub, which sits at 0.72 of its height. */
export function sails(cloth = '#fffaf0') {
  const blade =
    stroke('M0 0V-104', '#b98a68', 6) +
    solid('M4 -22H34V-104H4Z', cloth, { cast: [6, 0], width: 2.5, detail: stroke('M4 -50H34M4 -77H34', '#dccbb0', 3) });
  return (
    [20, 110, 200, 290].map((turn) => put(0, 0, blade, { turn })).join('') +
    solid(ellipse(0, 0, 11), '#d9a679', { cast: [3, 3] })
  );
}

/** A mill without its sails: those move. */
export function windmill({ wall: plaster = '#fff1d6', roof = '#f3a58c', height = 250 } = {}) {
  const h = height;
  const hub = -h * 0.74;
  return (
    solid(`M${-h * 0.2} 0L${-h * 0.13} ${hub}H${h * 0.13}L${h * 0.2} 0Q0 10 ${-h * 0.2} 0Z`, plaster, {
      cast: [h * 0.09, 0],
    }) +
    door(-4, 2, 34, 54) +
    pane(-4, -h * 0.34, 26, 34) +
    solid(
      `M${-h * 0.18} ${hub + 4}C${-h * 0.14} ${-h} ${h * 0.14} ${-h} ${h * 0.18} ${hub + 4}Q0 ${hub + 16} ${-h * 0.18} ${hub + 4}Z`,
      roof,
      {
        cast: [h * 0.06, 4],
      },
    )
  );
}

/** `nod` lowers its head, for chewing. */
export function sheep({ wool = '#fffaf0', face = '#7d6472', nod = 0 } = {}) {
  return (
    stroke('M-16 -10V2M-4 -8V3M10 -8V3M20 -10V2', shade(face, 0.2), 7) +
    solid(puff(oval(0, -28, 32, 20, 9, 0.08, 2), 0.58), wool, {
      cast: [6, 8],
      tone: mix(wool, '#b9a5d0', 0.4),
      rim: '#a58ca8',
    }) +
    put(
      0,
      nod,
      solid('M24 -46Q44 -50 48 -32Q50 -18 38 -17Q25 -18 24 -34Z', face, { cast: [4, 3], rim: shade(face, 0.4) }) +
        solid('M26 -44Q14 -46 13 -36Q20 -32 28 -38Z', face, { cast: [3, 3], width: 2.5 }) +
        flat(ellipse(39, -36, 4.5, 5.5), '#ffffff') +
        flat(ellipse(40.5, -35, 2.2, 2.8), '#3b1d2e') +
        flat(puff(oval(31, -50, 10, 6, 5, 0, 2), 0.6), wool),
    )
  );
}

/** A signpost with boards in all directions. */
export function sign({ wood = '#d9b083', boards = 3 } = {}) {
  const board = (right: boolean, y: number, turn: number, fill: string) =>
    put(
      0,
      y,
      solid(right ? 'M-26 -13H38L54 0L38 13H-26Z' : 'M26 -13H-38L-54 0L-38 13H26Z', fill, {
        cast: [3, 5],
        detail: stroke('M-16 -2h12M4 3h14', shade(fill, 0.3), 3.5),
      }),
      { turn },
    );
  return (
    solid('M-7 0L-6 -118Q0 -124 6 -118L8 0Q0 4 -7 0Z', wood, { cast: [5, 0] }) +
    (
      [
        [true, -100, -8, light(wood, 0.3)],
        [false, -70, 7, '#f4c8a0'],
        [true, -42, 52, light(wood, 0.15)],
      ] as const
    )
      .slice(0, boards)
      .map(([right, y, turn, fill]) => board(right, y, turn, fill))
      .join('')
  );
}

export function fence({ wood = '#e6c79d', posts = 4, gap = 44 } = {}) {
  const width = (posts - 1) * gap;
  const rail = (y: number) => solid(box(-8, y, width + 16, 9, 4), wood, { cast: [0, 3], width: 2.5 });
  return (
    rail(-40) +
    rail(-20) +
    Array.from({ length: posts }, (_, i) =>
      put(i * gap, 0, solid('M-7 2V-52L0 -60L7 -52V2Z', light(wood, 0.2), { cast: [5, 0], width: 2.5 }), {
        turn: [-3, 2, 5, -2][i % 4],
      }),
    ).join('')
  );
}

export const barrel = (wood = '#dba878') =>
  solid('M-24 0Q-33 -30 -24 -60Q0 -68 24 -60Q33 -30 24 0Q0 8 -24 0Z', wood, {
    cast: [12, 0],
    detail: stroke('M-34 -16Q0 -6 34 -16M-34 -44Q0 -36 34 -44', '#a9b2bf', 7),
  });

export const crate = (wood = '#e2b888', size = 56) =>
  solid(box(-size / 2, -size, size, size, 5), wood, {
    cast: [6, 4],
    detail:
      stroke(`M${-size * 0.4} ${-size * 0.1}L${size * 0.4} ${-size * 0.9}`, shade(wood, 0.2), 8) +
      stroke(
        `M${-size * 0.5} ${-size * 0.06}H${size * 0.5}M${-size * 0.5} ${-size * 0.94}H${size * 0.5}`,
        shade(wood, 0.2),
        7,
      ),
  });

/** Cloth hanging from a bar. */
export function banner(fill = '#f28f86', width = 60, height = 130, badge = '#ffe08a') {
  const w = width / 2;
  return (
    stroke(`M${-w - 8} 0H${w + 8}`, '#b98a68', 8) +
    solid(`M${-w} 0H${w}V${height}L0 ${height - w * 0.8}L${-w} ${height}Z`, fill, {
      cast: [w * 0.3, 0],
      detail: badge ? flat(star(0, height * 0.4, w * 0.56), badge) : '',
    })
  );
}

export function star(x: number, y: number, radius: number, points = 5, depth = 0.5, turn = 0) {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = -Math.PI / 2 + (i * Math.PI) / points + turn;
    const reach = i % 2 ? radius * depth : radius;
    return `${Math.round((x + Math.cos(angle) * reach) * 10) / 10} ${Math.round((y + Math.sin(angle) * reach) * 10) / 10}`;
  });
  return `M${corners.join('L')}Z`;
}

export function lamp(metal = '#9aa3c0', glow = '#ffe79a') {
  return (
    solid('M-5 0V-110H5V0Z', metal, { cast: [4, 0] }) +
    solid('M-16 2Q0 -14 16 2Z', metal, { cast: [4, 2] }) +
    solid('M-15 -146H15L10 -108H-10Z', glow, { cast: [5, 0], rim: edge(metal) }) +
    solid('M-20 -146Q0 -172 20 -146Z', metal, { cast: [5, 2] })
  );
}

export function snowman({ snow = '#f6fbff', upside = false } = {}) {
  const tone = mix(snow, '#8db4e2', 0.45);
  const ball = (y: number, r: number, detail = '') =>
    solid(ellipse(0, y, r, r * 0.94), snow, { cast: [r * 0.2, r * 0.2], tone, rim: '#8fa9cf', detail });
  const face = (y: number, up: number) =>
    flat(ellipse(-8, y, 3.4), '#5b4a66') +
    flat(ellipse(9, y, 3.4), '#5b4a66') +
    solid(`M-2 ${y + 6 * up}L26 ${y + 10 * up}L-2 ${y + 14 * up}Z`, '#ffb067', { cast: [2, 2], width: 2 });
  const arms = (y: number, up: number) =>
    put(
      0,
      y,
      stroke(sized('M-28 0Q-50 -12 -62 -32M-52 -18l-16 -2M28 0Q52 -6 64 -26M54 -13l17 2', 1, up), '#a8806e', 5),
    );
  return upside
    ? solid('M-30 0H30L26 -6H20V-26H-20V-6H-26Z', '#7d7aa0', { cast: [6, 0] }) +
        ball(-42, 24, face(-38, -1)) +
        arms(-86, -1) +
        ball(-88, 32) +
        ball(-146, 40)
    : arms(-86, 1) +
        ball(-34, 40) +
        ball(-90, 31) +
        ball(-134, 24, face(-138, 1)) +
        solid('M-30 -150H30V-156H19V-184H-19V-156H-30Z', '#7d7aa0', { cast: [6, 0] });
}

export function ship({ hull = '#d9a07c', sail = '#fff3dd', stripe = '#f19a8e' } = {}) {
  return (
    stroke('M0 -30V-210', '#a97d62', 9) +
    solid('M10 -200Q78 -170 84 -74Q44 -84 10 -70Z', sail, {
      cast: [12, 0],
      detail: stroke('M8 -160Q60 -150 90 -130M8 -112Q60 -112 100 -96', stripe, 15),
    }) +
    solid('M-10 -188Q-58 -140 -64 -72Q-38 -80 -10 -70Z', sail, { cast: [9, 0] }) +
    solid('M-104 -52Q-60 -34 0 -36Q70 -36 116 -66Q108 -12 74 6Q0 16 -66 6Q-96 -10 -104 -52Z', hull, {
      cast: [12, 12],
      detail: stroke('M-110 -26Q0 4 120 -34', shade(hull, 0.24), 5),
    }) +
    solid('M3 -210Q26 -224 46 -208Q30 -204 40 -192Q20 -198 3 -190Z', stripe, { cast: [4, 4], width: 2.5 })
  );
}

export function balloon({ cloth = '#f7a79b', stripe = '#fff1d6' } = {}) {
  const skin =
    'M0 -190C62 -190 82 -140 76 -104C70 -70 34 -50 24 -30H-24C-34 -50 -70 -70 -76 -104C-82 -140 -62 -190 0 -190Z';
  return (
    stroke('M-22 -30L-16 0M22 -30L16 0', '#a97d62', 3) +
    solid(skin, cloth, {
      cast: [16, 10],
      detail:
        flat('M-20 -200C-44 -140 -34 -60 -10 -20H10C34 -60 44 -140 20 -200Z', stripe, 'opacity=".85"') +
        spark(-44, -146, 15, cloth),
    }) +
    solid(box(-20, -2, 40, 30, 7), '#dba878', { cast: [8, 0], detail: stroke('M-22 10H22', '#b98a68', 4) })
  );
}

/** A snow house with a chimney and a doormat. */
export function igloo({ snow = '#f4faff' } = {}) {
  const tone = mix(snow, '#8db4e2', 0.42);
  const joints = stroke(
    'M-96 -34Q0 -20 96 -34M-86 -66Q0 -52 86 -66M-60 -94Q0 -84 60 -94M-50 -24V-60M50 -22V-62M-70 -4V-30M74 -4V-30M-20 -54V-88M28 -56V-86M0 -86V-112',
    '#b5cdea',
    4,
  );
  return (
    solid(box(34, -142, 24, 50, 4), '#c9a3a6', { cast: [6, 0] }) +
    solid('M-104 4C-104 -72 -58 -112 0 -112C58 -112 104 -72 104 4Z', snow, {
      cast: [22, 8],
      tone,
      rim: '#8fa9cf',
      detail: joints,
    }) +
    solid('M-66 6V-26A34 36 0 0 1 2 -26V6Z', snow, { cast: [10, 0], tone, rim: '#8fa9cf' }) +
    solid('M-54 6V-24A22 24 0 0 1 -10 -24V6Z', '#7f8fc2', { cast: [-6, 0] }) +
    flat(ellipse(-32, 8, 30, 6), '#f2a79b')
  );
}
