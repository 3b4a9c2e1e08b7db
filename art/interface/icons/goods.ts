/** What a player collects: money, chests, papers, food. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, clip, disc, each, fill, rod, soft, solid, spark, star, stroke, thin } from '../draw';

const pink = '#ff5c9e';
const teal = '#35d0c0';
const wood = '#c27a3e';
const silver = '#c9d6e2';
const leather = '#d98a45';

export const coin = (x: number, y: number, r: number) =>
  solid(disc(x + r * 0.1, y + r * 0.16, r), '#e08a1e', { cut: 0 }) +
  solid(disc(x, y, r), color.yellow, { rim: r * 0.12, cut: r * 0.1 }) +
  stroke(disc(x, y, r * 0.68), '#e08a1e', r * 0.09) +
  fill(
    soft(
      [
        x - r * 0.42,
        y - r * 0.3,
        x - r * 0.16,
        y - r * 0.02,
        x,
        y - r * 0.42,
        x + r * 0.16,
        y - r * 0.02,
        x + r * 0.42,
        y - r * 0.3,
        x + r * 0.34,
        y + r * 0.34,
        x - r * 0.34,
        y + r * 0.34,
      ],
      r * 0.08,
    ),
    '#e08a1e',
  ) +
  spark(x - r * 0.5, y - r * 0.52, r * 0.3, -45, r * 0.14);

export const cut = (paint: string) =>
  solid(soft([6, 40, 27, 14, 73, 14, 94, 40, 50, 92], 7), paint, { cut: 0 }) +
  clip(
    soft([6, 40, 27, 14, 73, 14, 94, 40, 50, 92], 7),
    [
      fill('M50 92 68 40H100V100Z', shade(paint, 0.34)),
      fill('M0 40H32L50 92Z', light(paint, 0.18)),
      fill('M0 40 27 10 32 40ZM27 10H50L32 40Z', light(paint, 0.55)),
      fill('M73 10 100 40H68Z', shade(paint, 0.16)),
      fill('M50 10H73L68 40Z', light(paint, 0.25)),
    ].join(''),
  ) +
  stroke(soft([6, 40, 27, 14, 73, 14, 94, 40, 50, 92], 7), color.ink, 5) +
  spark(27, 29, 8, -50, 6);

/** A small gem around a point, with lines as thick as in the rest of the icon. */
export const gemAt = (x: number, y: number, size: number, paint = pink) =>
  at(x - size / 2, y - size / 2, thin(cut(paint), 82 / size), size / 100);

/** A chest; `lid` open shows what is in it. */
export function chest(body: string, metal: string, lid: 'open' | 'shut', goods = '') {
  const open = lid === 'open';
  const plank = (d: string) => stroke(d, shade(body, 0.35), 3);
  const lock =
    solid(soft([41, 52, 59, 52, 59, 66, 50, 74, 41, 66], 4), metal, { cut: 4, width: 4 }) +
    fill(disc(50, 60, 3.6), color.ink) +
    fill('M48.5 60h3l1 8h-5Z', color.ink);
  const bands = (y: number, h: number) =>
    solid(box(15, y, 13, h, 2), metal, { cut: 4, width: 4 }) + solid(box(72, y, 13, h, 2), metal, { cut: 4, width: 4 });
  if (!open)
    return (
      solid('M8 54V38C8 20 20 13 34 13H66C80 13 92 20 92 38V54Z', light(body, 0.12), { cut: 7 }) +
      solid(box(8, 52, 84, 38, 8), body, { cut: 7 }) +
      plank('M34 70H66M34 80H66M34 26H66') +
      bands(52, 38) +
      solid('M15 54V26Q17 17 28 14V54Z', metal, { cut: 4, width: 4 }) +
      solid('M85 54V26Q83 17 72 14V54Z', metal, { cut: 4, width: 4 }) +
      solid(box(5, 47, 90, 11, 5), metal, { cut: 0, cutY: 4, width: 4 }) +
      lock +
      spark(42, 20, 14, 0)
    );
  return (
    solid('M10 50 4 24C4 8 18 4 32 4H68C82 4 96 8 96 24L90 50Z', shade(body, 0.5), { cut: 0 }) +
    solid('M4 24C4 8 18 4 32 4H68C82 4 96 8 96 24L93 30C90 18 80 15 68 15H32C20 15 10 18 7 30Z', light(body, 0.12), {
      cut: 3,
      width: 4,
    }) +
    fill('M12 52Q50 34 88 52V60H12Z', '#ffe58a') +
    goods +
    solid(box(8, 54, 84, 38, 8), body, { cut: 7 }) +
    plank('M34 74H66M34 83H66') +
    bands(54, 38) +
    solid(box(5, 50, 90, 11, 5), metal, { cut: 0, cutY: 4, width: 4 }) +
    at(0, 4, lock)
  );
}
/** The light in an open chest. Coins would promise gold, and most chests hold something else. */
const shine =
  fill('M14 54C16 20 84 20 86 54Z', '#ffd95e') +
  fill('M27 54C30 31 70 31 73 54Z', '#fff3b8') +
  each(
    [
      [50, 33, 13],
      [32, 41, 8],
      [69, 40, 9],
    ],
    ([x, y, size]) => solid(star(x, y, size, size * 0.36, 4, 1), color.white, { cut: 0, width: 3 }),
  );

const scroll = (paper: string, seal: string) =>
  solid('M22 18H80V76Q80 84 72 84H22Z', paper, { cut: 5 }) +
  stroke('M34 34H66M34 46H66M34 58H52', shade(paper, 0.35), 5) +
  solid(box(10, 8, 80, 17, 8.5), light(paper, 0.3), { cut: 0, cutY: 5 }) +
  solid(box(10, 76, 72, 17, 8.5), light(paper, 0.3), { cut: 0, cutY: 5 }) +
  solid(star(70, 66, 19, 14, 9, 4), seal, { cut: 4, width: 4 }) +
  fill(star(70, 66, 8), light(seal, 0.6));

const potion = (liquid: string) =>
  solid(box(37, 5, 26, 18, 6), wood, { cut: 4 }) +
  solid('M40 20H60V38C78 44 88 56 88 70C88 86 72 94 50 94S12 86 12 70C12 56 22 44 40 38Z', '#d9f2fb', { cut: 0 }) +
  clip(
    'M40 20H60V38C78 44 88 56 88 70C88 86 72 94 50 94S12 86 12 70C12 56 22 44 40 38Z',
    fill('M0 62Q25 52 50 60T100 58V100H0Z', liquid) +
      fill('M100 54V100H20Q78 96 80 58Z', shade(liquid)) +
      fill(disc(38, 74, 5), light(liquid)) +
      fill(disc(54, 82, 3.5), light(liquid)),
  ) +
  stroke('M40 20H60V38C78 44 88 56 88 70C88 86 72 94 50 94S12 86 12 70C12 56 22 44 40 38Z', color.ink, 5) +
  solid(box(34, 18, 32, 9, 4), '#d9f2fb', { cut: 0, width: 4 }) +
  spark(27, 56, 13, -55, 6);

const key = (metal: string) =>
  at(
    50,
    50,
    rod('M0 4V38M0 26H14M0 37H18', metal, 10, 5) +
      solid(`${disc(0, -18, 23)}`, metal, { cut: 5 }) +
      solid(disc(0, -18, 9), color.paper, { cut: 0, width: 4 }) +
      spark(-13, -29, 8),
    1,
    40,
  );

export const piece =
  'M14 34H36C30 22 36 12 47 12S64 22 58 34H80V54C92 48 98 56 98 64S92 80 80 74V94H14V74C26 78 32 72 32 64S26 50 14 54Z';

export const goods = {
  gold: () => coin(48, 47, 41),
  gem: () => cut(pink),
  crystal: () => cut(teal),
  experience: () =>
    solid('M14 56C22 44 28 44 34 36S44 14 52 14S62 30 68 38S80 46 86 56Z', teal, { cut: 6 }) +
    fill(disc(44, 42, 4), '#e6fff6') +
    fill(disc(58, 48, 3), '#e6fff6') +
    solid('M6 54H94C94 76 78 92 50 92S6 76 6 54Z', wood, { cut: 8 }) +
    solid(box(3, 50, 94, 13, 6.5), light(wood, 0.25), { cut: 0, cutY: 4, width: 4 }) +
    solid(star(76, 24, 15, 5, 4, 1), '#fff6c9', { cut: 0, width: 4 }) +
    solid(star(23, 26, 10, 3.5, 4, 1), '#fff6c9', { cut: 0, width: 3.5 }),
  stamina: () =>
    solid(disc(50, 50, 44), color.green, { cut: 7, rim: 5 }) +
    solid(soft([57, 14, 27, 55, 46, 55, 41, 86, 73, 42, 53, 42], 4), '#fff6c9', { cut: 3, width: 4.5 }),
  shard: () =>
    solid(piece, color.violet, { cut: 7, rim: 4 }) +
    fill(disc(43, 60, 4), color.ink) +
    fill(disc(61, 60, 4), color.ink) +
    stroke('M44 72Q52 80 60 72', color.ink, 4),
  key: () => key(silver),
  chestWood: () => chest(wood, silver, 'shut'),
  chestWoodOpen: () => chest(wood, silver, 'open', shine),
  chestSilver: () => chest('#5f8fc9', silver, 'shut'),
  chestSilverOpen: () => chest('#5f8fc9', silver, 'open', shine),
  chestGold: () => chest(color.red, color.yellow, 'shut'),
  chestGoldOpen: () => chest(color.red, color.yellow, 'open', shine),
  scroll: () => scroll('#fbe3ac', color.blue),
  potion: () => potion(color.red),
  hourglass: () =>
    solid('M24 16H76C76 40 58 44 58 50S76 60 76 84H24C24 60 42 56 42 50S24 40 24 16Z', '#d9f2fb', { cut: 5 }) +
    fill('M32 34H68Q62 44 50 47Q38 44 32 34ZM30 80Q34 64 50 62T70 80Z', color.yellow) +
    stroke('M50 46V64', color.yellow, 4) +
    solid(box(14, 6, 72, 15, 6), wood, { cut: 4 }) +
    solid(box(14, 79, 72, 15, 6), wood, { cut: 4 }) +
    spark(33, 28, 8, -80),
  book: () =>
    solid(soft([14, 16, 76, 8, 88, 76, 26, 92], 8), color.violet, { cut: 0 }) +
    solid(soft([24, 78, 86, 68, 89, 80, 29, 91], 4), color.paper, { cut: 3, width: 4 }) +
    solid(soft([12, 16, 74, 7, 86, 68, 24, 80], 7), color.violet, { cut: 6, rim: 4 }) +
    solid(star(50, 42, 18), color.yellow, { cut: 3, width: 4 }),
  food: () =>
    rod('M64 64 84 84', '#fff3dc', 11, 5) +
    solid('M84 74C92 68 100 78 92 84C96 92 86 98 82 92C74 98 68 88 76 84Z', '#fff3dc', { cut: 3 }) +
    solid('M10 36C8 16 28 4 46 10C68 16 80 40 72 60C66 74 46 74 32 66C18 58 11 50 10 36Z', '#d9763a', { cut: 9 }) +
    stroke('M30 58Q46 66 58 62', '#8f3f2c', 4) +
    spark(28, 26, 16, -40, 7),
  egg: () =>
    solid('M50 6C72 6 88 40 88 62C88 82 72 94 50 94S12 82 12 62C12 40 28 6 50 6Z', '#fff1cf', {
      cut: 8,
      over:
        fill(disc(30, 48, 10), teal) +
        fill(disc(62, 34, 9), teal) +
        fill(disc(66, 72, 13), teal) +
        fill(disc(34, 80, 8), teal),
    }) + spark(34, 26, 12, -60, 6),
  ticket: () =>
    at(
      50,
      50,
      solid('M-44 -24H44V-9A9 9 0 0 0 44 9V24H-44V9A9 9 0 0 0 -44 -9Z', color.orange, { cut: 5, rim: 4 }) +
        stroke('M20 -18V18', color.paper, 4, 'stroke-dasharray="4 9"') +
        solid(star(-12, 0, 16), color.yellow, { cut: 3, width: 4 }),
      1,
      -18,
    ),
  gift: () =>
    solid(box(14, 42, 72, 50, 7), color.red, { cut: 7 }) +
    solid(box(40, 42, 20, 50, 2), color.yellow, { cut: 4, width: 4 }) +
    solid('M50 28C40 4 16 4 18 18S38 30 50 30S80 32 82 18S60 4 50 28Z', color.yellow, { cut: 4 }) +
    solid(box(8, 28, 84, 20, 7), light(color.red, 0.12), { cut: 0, cutY: 5 }) +
    solid(box(39, 28, 22, 20, 2), color.yellow, { cut: 4, width: 4 }),
  bag: () =>
    solid('M28 30C4 48 4 92 26 92H74C96 92 96 48 72 30Z', leather, { cut: 9 }) +
    solid('M30 30C20 14 26 8 36 12Q50 4 64 12C74 8 80 14 70 30Z', light(leather, 0.15), { cut: 4 }) +
    rod('M28 31H72', color.red, 7, 4) +
    solid(disc(50, 64, 16), color.yellow, { cut: 4, rim: 3, width: 4 }),
  ore: () =>
    solid(soft([10, 74, 22, 38, 48, 20, 78, 30, 92, 66, 76, 88, 28, 90], 9), '#8d86a8', { cut: 8 }) +
    solid(soft([34, 62, 42, 36, 54, 46, 60, 66, 46, 74], 3), teal, { cut: 4, width: 4 }) +
    solid(soft([62, 54, 72, 42, 80, 62, 70, 70], 3), teal, { cut: 3, width: 4 }) +
    spark(28, 44, 10),
  feather: () =>
    solid('M14 90C12 50 36 8 88 8C92 44 70 78 30 76Z', '#ffb0cf', { cut: 8 }) +
    stroke('M14 90Q30 56 68 28M42 56 40 38M52 46 66 48', color.ink, 4),
};
