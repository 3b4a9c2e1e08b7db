/** The burrow below the hill, with a treasure in every chamber. */
import { MAP_SIZE, PLACES } from '#game/mine/layouts';
import { at, disc, each, fill, soft, solid, star, stroke, times } from '../../interface/draw';
import { iconAt } from '../../interface/icons';
import { curve, edge, ellipse, flat, stroke as line, solid as painted, box as plank, put } from '../../scenery/draw';
import { miner } from '../../scenery/folk';
import { bush, crystals, tree } from '../../scenery/nature';
import { candle, painting } from '../../scenery/room';
import { sheep } from '../../scenery/things';
import { shade } from '../../scenery/tint';
import { bone, lostSock, snail } from '../../scenery/trifles';
import { color, light, mix } from '../../style';

export type Goods = 'gold' | 'diamond';
type Point = readonly [x: number, y: number];

const STONE: Record<number, { earth: string; room: string; trifles(): string }> = {
  1: {
    earth: '#c9a0a6',
    room: '#f4dfca',
    trifles: () =>
      put(376, 1560, miner(), { scale: 0.8 }) +
      put(88, 1526, crystals({ height: 70, fill: '#c9b2ff' })) +
      put(676, 1452, crystals({ height: 64, fill: '#9fdcf6' })) +
      put(372, 1330, bone()) +
      put(378, 1090, miner(), { scale: 0.8 }) +
      put(690, 1230, lostSock(), { scale: 1.2 }) +
      put(66, 1046, snail(), { scale: 1.1 }) +
      put(390, 846, candle(50)) +
      put(94, 590, crystals({ height: 80, fill: '#ffc2dc' })),
  },
  2: {
    earth: '#8f9dd0',
    room: '#dfe9fb',
    trifles: () =>
      put(366, 1640, miner(), { scale: 0.8 }) +
      put(690, 1500, crystals({ height: 110, fill: '#9fdcf6' })) +
      put(60, 1480, crystals({ height: 84, fill: '#d9c6ff' })) +
      put(390, 1270, snail('#9fd0f6'), { scale: 1.2 }) +
      put(80, 1180, bone()) +
      put(700, 1120, candle(44)) +
      put(390, 960, miner(), { scale: 0.8 }) +
      put(70, 800, crystals({ height: 90, fill: '#bfe8f7' })),
  },
};

/** Stones that are strewn over 750 × 1650. */
const stones = (paint: string) =>
  times(34, (i) => {
    const [x, y, r] = [(i * 211 + 40) % 750, (i * 397) % 1650, 12 + ((i * 7) % 17)];
    const tone = i % 2 ? shade(paint, 0.1) : light(paint, 0.22);
    return painted(ellipse(x, y, r * 1.25, r * 0.9), tone, { cast: [r * 0.3, r * 0.22], width: 2.5 });
  });

/** Draws all chambers and tunnels as one shape: first the rim, then the ground, then the light from above. */
function hollow(rooms: readonly Point[], paint: string) {
  // Tunnels leave and enter their rooms level.
  const ways = rooms.slice(1).map(([x, y], i) => {
    const [fromX, fromY] = rooms[i];
    const reach = (x - fromX) * 0.36;
    return curve([
      [fromX, fromY - 40],
      [fromX + reach, fromY - 46],
      [x - reach, y - 32],
      [x, y - 40],
    ]);
  });
  const [topX, topY] = rooms[rooms.length - 1];
  ways.push(
    curve([
      [topX, topY - 40],
      [topX + 40, topY - 150],
      [topX + 20, 190],
    ]),
  );
  const layer = (wide: number, grow: number, tone: string) =>
    each(ways, (way) => line(way, tone, wide)) +
    each(rooms, ([x, y]) => flat(ellipse(x, y - 46, 132 + grow, 92 + grow), tone));
  return layer(100, 4, edge(shade(paint, 0.25))) + layer(92, 0, shade(paint, 0.14)) + at(0, 6, layer(80, -7, paint));
}

const rails = ([x, y]: Point) =>
  times(7, (i) => painted(plank(x - 98 + i * 29, y + 6, 23, 10, 3), '#c98f63', { cast: [0, 3], width: 2.5 })) +
  line(`M${x - 104} ${y + 2}H${x + 104}`, edge('#aab4d0'), 8) +
  line(`M${x - 104} ${y + 2}H${x + 104}`, '#aab4d0', 4);

const meadow = () =>
  flat('M0 0H750V260H0Z', '#bfe6fb') +
  painted(
    `${curve([
      [-40, 196],
      [140, 176],
      [330, 200],
      [560, 180],
      [800, 204],
    ])}V300H-40Z`,
    '#bfe896',
    { cast: [0, -12] },
  ) +
  put(92, 196, tree({ height: 150 })) +
  put(640, 192, bush({ width: 110 })) +
  put(420, 196, sheep(), { scale: 0.9 }) +
  put(520, 200, sheep(), { scale: 0.7, flip: true });

export function burrow(layout: number) {
  const { earth, room, trifles } = STONE[layout];
  const ground = `M-20 236Q180 222 390 240T770 230V${MAP_SIZE.h + 20}H-20Z`;
  return (
    meadow() +
    painted(ground, earth, { cast: [0, -12], tone: shade(earth, 0.14) }) +
    at(0, 290, stones(earth)) +
    hollow(PLACES[layout], room) +
    each(PLACES[layout], rails) +
    trifles()
  );
}

const twinkle = (x: number, y: number, r: number) =>
  fill(star(x, y, r, r * 0.26, 4, 1), '#fffbe0') + stroke(star(x, y, r, r * 0.26, 4, 1), '#e8a93c', 2);

/** A treasure by quality: a heap, a full crate, or several. Its foot is at 0,0. */
export function treasure(goods: Goods, quality: number) {
  const [pile, crate] = goods === 'gold' ? ['goldPile', 'goldBox'] : ['gemPile', 'gemBox'];
  const shadow = fill(disc(0, 0, [56, 70, 98][quality - 1], 13), color.ink, 'opacity=".2"');
  if (quality === 1) return shadow + iconAt(pile, 0, -42, 104);
  if (quality === 2) return shadow + iconAt(crate, 0, -52, 128);
  const heaps = iconAt(pile, -58, -40, 104) + iconAt(pile, 60, -38, 98) + iconAt(crate, 0, -60, 146);
  return shadow + heaps + twinkle(-62, -98, 15) + twinkle(66, -104, 18) + twinkle(10, -138, 13);
}

/** One chamber from close by, without its treasure. */
export function inside(goods: Goods) {
  const { earth, room } = STONE[1];
  return (
    flat('M-10 -110H760V700H-10Z', earth) +
    flat('M-40 320C-60 60 60 -70 375 -80S810 60 790 320Z', edge(shade(earth, 0.1))) +
    flat('M-34 320C-50 66 68 -62 375 -72S800 66 784 320Z', shade(room, 0.14)) +
    flat('M-30 330C-40 90 84 -36 375 -46S790 90 780 330Z', room) +
    painted('M-30 296Q200 286 375 298T780 294V700H-30Z', mix(earth, '#ffffff', 0.16), { cast: [0, -10] }) +
    put(70, 300, crystals({ height: 120, fill: goods === 'gold' ? '#ffd98a' : '#c9b2ff' })) +
    put(690, 302, crystals({ height: 90, fill: '#9fdcf6' })) +
    painting(630, 148, 64, 70, '#cfe8f6', put(-2, 24, sheep(), { scale: 0.7 }))
  );
}

/** The left one of two rocks that part, 420 × 1500. */
export function door() {
  const paint = '#8d6a86';
  const rim = times(13, (i) => `L${i % 2 ? 410 : 384} ${i * 125}`);
  return painted(`M-20 0${rim}H-20Z`, paint, { cast: [14, 0], width: 6 }) + at(-420, 0, stones(paint));
}

export const arrow = () =>
  solid(soft([23, 6, 49, 6, 49, 28, 66, 28, 36, 60, 6, 28, 23, 28], 4), color.green, { cut: 4, rim: 3, width: 5 });

/** The curved lower edge of the band with the player's money, 760 × 56. */
export function hood() {
  const arc = (y: number) => `M0 ${y}Q380 ${y + 28} 760 ${y}`;
  return fill(`${arc(35)}V0H0Z`, '#8a62cf') + fill(`${arc(26)}V0H0Z`, color.plum) + stroke(arc(35), color.ink, 6);
}
