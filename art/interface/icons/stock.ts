/** What is collected to be used up: metal, dust, stones, fragments, drinks, the smith's materials, festival goods. */
import { camp, color, light, quality, shade } from '../../style';
import { at, box, clip, disc, each, fill, rod, soft, solid, spark, star, stroke } from '../draw';
import { inset } from './inset';
import { glyphs } from './glyphs';
import { piece } from './goods';
import { question, turning } from './money';

const { white, yellow, red, green, blue, violet, orange, ink } = color;
const wood = '#c27a3e';
const steel = '#dbe6f2';
const glass = '#d9f2fb';
const teal = '#35d0c0';
const sign = (name, x, y, size) => at(x - size / 2, y - size / 2, glyphs[name](), size / 100);

/** A bar of cast iron; a sign pressed into it tells whose it is. */
const ingot = (paint, mark = '') =>
  solid(soft([14, 44, 86, 44, 97, 86, 3, 86], 7), paint, { cut: 8 }) +
  solid(soft([28, 20, 72, 20, 86, 44, 14, 44], 6), light(paint, 0.45), { cut: 0, over: fill('M0 38H100V46H0Z', light(paint, 0.15)) }) +
  (mark || spark(27, 58, 14, -72, 6)) +
  spark(40, 28, 10, 0, 5);
const irons = ['#a9b3c6', ...quality.slice(2, 5)];

const jar = (paint) => {
  const d = 'M24 26H76C92 36 94 52 92 70C90 88 78 95 50 95S10 88 8 70C6 52 8 36 24 26Z';
  return (
    solid(d, glass, { cut: 0, width: 0 }) +
    clip(
      d,
      fill('M0 62Q22 40 44 54T100 46V100H0Z', paint) +
        fill('M100 50V100H26Q78 94 84 50Z', shade(paint)) +
        each([[30, 70, 9], [52, 78, 7], [66, 62, 8]], ([x, y, r]) => fill(star(x, y, r, r * 0.36, 4, 1), light(paint, 0.75))),
    ) +
    stroke(d, ink, 5) +
    solid(box(22, 16, 56, 14, 6), glass, { cut: 0 }) +
    solid(box(28, 4, 44, 17, 6), wood, { cut: 4 }) +
    spark(22, 46, 14, -75, 6)
  );
};

/** Someone sleeps in every soul stone. */
const soul = (paint, mark = '') =>
  solid('M52 3C58 24 90 38 90 66C90 86 72 97 50 97S10 86 10 66C10 40 44 30 52 3Z', paint, { cut: 8, rim: 5 }) +
  (mark || stroke('M28 62Q35 69 42 62M58 62Q65 69 72 62', ink, 5.5) + fill(disc(50, 77, 5, 6), ink)) +
  spark(33, 40, 10, -50, 6);

const fragment = (paint, mark) => at(-4, -4, solid(piece, paint, { cut: 7, rim: 4 })) + mark;
/** What is left of an old vase. */
const sherd = (paint) => {
  const d = 'M32 18H68C70 34 94 40 95 64L80 56 70 80 56 62 44 90 32 64 17 76 5 58C8 40 30 34 32 18Z';
  return (
    solid(d, paint, { cut: 8, rim: 5 }) +
    clip(d, stroke('M4 54 18 42 32 54 46 42 60 54 74 42 88 54 98 46', light(paint, 0.65), 6)) +
    stroke(d, ink, 5) +
    solid(box(22, 7, 56, 16, 7), light(paint, 0.3), { cut: 0, cutY: 4 })
  );
};
/** Something old under a cloth. */
const covered = (paint) =>
  solid(box(14, 78, 72, 16, 6), wood, { cut: 4 }) +
  solid('M50 5C66 5 72 16 72 28C72 44 92 66 92 84Q78 76 68 86Q58 76 50 86Q40 76 32 86Q22 76 8 84C8 66 28 44 28 28C28 16 34 5 50 5Z', paint, {
    cut: 8,
    rim: 4,
  }) +
  question(50, 48, 44);
const shell = (paint) =>
  solid('M8 48 22 38 34 50 48 36 62 50 76 38 92 48C92 78 74 95 50 95S8 78 8 48Z', '#fff1cf', {
    cut: 8,
    over: each([[28, 72, 10], [60, 64, 9], [76, 80, 9], [48, 88, 8]], ([x, y, r]) => fill(disc(x, y, r), paint)),
  }) + solid(star(50, 22, 20, 9, 4, 2), paint, { cut: 3 });
export const shells = [quality[1], quality[2], quality[3], quality[4], quality[5], '#ff7fc0', teal];

const flask = (d, liquid, level, cap, mark = '') =>
  solid(d, glass, { cut: 0, width: 0 }) +
  clip(
    d,
    fill(`M0 ${level}Q25 ${level - 9} 50 ${level}T100 ${level - 2}V100H0Z`, liquid) +
      fill(`M100 ${level - 4}V100H30Q80 94 84 ${level}Z`, shade(liquid)),
  ) +
  stroke(d, ink, 5) +
  cap +
  mark;
const cork = (x, y, w = 24) => solid(box(x - w / 2, y, w, 17, 5), wood, { cut: 4 });

/** The smith's materials in the order of their numbers. */
export const materials = {
  copperOre: () =>
    solid(soft([8, 70, 24, 34, 52, 16, 80, 32, 94, 68, 74, 90, 26, 90], 9), '#9a8f9c', { cut: 8 }) +
    each([[34, 54, 11], [60, 42, 9], [66, 70, 12]], ([x, y, r]) => solid(disc(x, y, r), '#f08a4b', { cut: 3, width: 4.5 })),
  coal: () =>
    solid(soft([6, 78, 18, 50, 44, 52, 54, 84, 36, 94, 12, 94], 6), '#5f5a78', { cut: 6, rim: 3 }) +
    solid(soft([48, 88, 54, 54, 82, 50, 96, 76, 86, 94, 58, 95], 6), '#5f5a78', { cut: 6, rim: 3 }) +
    solid(soft([24, 48, 34, 16, 62, 10, 78, 36, 64, 58, 38, 62], 6), '#716b8e', { cut: 7, rim: 4 }) +
    fill(disc(48, 36, 6), orange),
  hide: () =>
    solid(
      soft(
        [
          30, 6, 70, 6, 72, 24, 92, 16, 94, 38, 78, 46, 80, 66, 95, 78, 80, 94, 62, 82, 50, 94, 38, 82, 20, 94, 5, 78, 20, 66, 22, 46, 6, 38, 8, 16,
          28, 24,
        ],
        9,
      ),
      '#d9935a',
      { cut: 7, rim: 4 },
    ) +
    each([[40, 36, 7], [62, 48, 8], [42, 62, 6]], ([x, y, r]) => fill(disc(x, y, r), shade('#d9935a', 0.35))),
  log: () =>
    inset(
      solid('M20 26H76C92 26 92 76 76 76H20Z', '#a5683c', { cut: 0, cutY: 8 }) +
        stroke('M44 40H70M52 60H78', shade('#a5683c', 0.4), 5) +
        solid(disc(22, 51, 17, 25), '#f3cf94', { cut: 0 }) +
        stroke(disc(22, 51, 7, 12), '#b9713a', 4) +
        solid('M60 24C58 10 74 4 84 6C84 18 74 26 60 24Z', green, { cut: 3 }),
      1,
      4,
      9,
    ),
  horn: () =>
    solid('M6 60C30 62 58 46 78 5C97 40 90 82 46 96C26 98 6 82 6 60Z', '#f7e6c8', { cut: 8 }) +
    stroke('M24 60Q30 80 46 92M46 50Q54 68 72 78M62 32Q70 46 86 52', shade('#f7e6c8', 0.35), 5),
  spool: () =>
    inset(
      solid(box(18, 8, 64, 17, 7), wood, { cut: 4 }) +
        solid('M28 24H72Q82 50 72 78H28Q18 50 28 24Z', red, { cut: 6 }) +
        stroke('M26 38 76 32M23 52 78 46M24 66 77 60', light(red, 0.5), 4) +
        solid(box(18, 76, 64, 17, 7), wood, { cut: 4 }) +
        rod('M74 62C92 64 84 84 96 84', red, 4, 3),
      1,
      -8,
    ),
  cloth: () =>
    solid('M24 22H90V84Q72 94 58 84T24 86Z', '#8f7be8', { cut: 7 }) +
    each([[52, 46], [74, 62], [44, 70], [76, 34]], ([x, y]) => fill(star(x, y, 7), yellow)) +
    solid(box(8, 8, 26, 82, 12), light('#8f7be8', 0.3), { cut: 6 }) +
    solid(disc(21, 16, 13, 7), light('#8f7be8', 0.55), { cut: 0, width: 4.5 }),
  bone: () =>
    at(
      50,
      50,
      solid(
        'M-26 -8C-28 -24 -48 -22 -46 -8C-56 0 -48 18 -38 14C-32 20 -24 16 -24 9H24C24 16 32 20 38 14C48 18 56 0 46 -8C48 -22 28 -24 26 -8Z',
        '#fff3dc',
        { cut: 6 },
      ),
      1,
      -38,
    ),
  honeycomb: () =>
    each(
      [[50, 27], [28, 66], [72, 66]],
      ([x, y]) =>
        solid(soft([x, y - 25, x + 22, y - 12, x + 22, y + 12, x, y + 25, x - 22, y + 12, x - 22, y - 12], 4), yellow, { cut: 5, rim: 4 }) +
        fill(disc(x, y, 10), shade(yellow, 0.3)),
    ) + solid('M50 50C56 62 60 68 60 74A10 10 0 0 1 40 74C40 68 44 62 50 50Z', orange, { cut: 3, width: 4.5 }),
  goo: () =>
    solid('M12 90C2 86 4 74 14 72C10 40 26 18 50 18S90 40 86 72C98 74 98 86 88 90Q50 99 12 90Z', '#8fdc5a', { cut: 8, rim: 5 }) +
    fill(disc(38, 54, 5, 7), ink) +
    fill(disc(62, 54, 5, 7), ink) +
    stroke('M42 68Q50 74 58 68', ink, 5) +
    solid(disc(80, 16, 8), '#8fdc5a', { cut: 3 }),
  scale: () =>
    inset(
      each(
        [[74, 62], [26, 62], [50, 34]],
        ([x, y]) =>
          solid(
            `M${x - 24} ${y - 26}Q${x} ${y - 36} ${x + 24} ${y - 26}C${x + 28} ${y + 4} ${x + 16} ${y + 20} ${x} ${y + 32}C${x - 16} ${y + 20} ${x - 28} ${y + 4} ${x - 24} ${y - 26}Z`,
            teal,
            { cut: 6, rim: 4 },
          ) + stroke(`M${x} ${y - 16}V${y + 12}`, shade(teal, 0.35), 5),
      ),
      0.95,
      0,
      1,
    ),
  crystals: () =>
    solid(soft([18, 88, 6, 48, 20, 30, 38, 46, 42, 88], 3), '#8fd3ff', { cut: 6 }) +
    solid(soft([60, 88, 66, 40, 82, 26, 95, 46, 86, 88], 3), '#8fd3ff', { cut: 6 }) +
    solid(soft([32, 90, 30, 28, 50, 4, 70, 28, 70, 90], 3), '#b9e6ff', { cut: 8 }) +
    stroke('M50 8V86M32 30 50 40 68 30', '#5fb2ec', 4) +
    solid(box(8, 82, 84, 13, 6), '#8d86a8', { cut: 0, cutY: 4 }),
  nails: () =>
    inset(
      each(
        [[30, -24], [70, 24], [50, 0]],
        ([x, turn]) =>
          at(
            x,
            50,
            solid(soft([-6, -30, 6, -30, 5, 30, 0, 44, -5, 30], 2), '#a9b9ca', { cut: 4 }) +
              solid(box(-16, -42, 32, 14, 5), steel, { cut: 0, cutY: 4 }),
            1,
            turn,
          ),
      ),
      0.92,
    ),
  seashell: () =>
    solid('M50 94C34 86 34 80 20 74C2 54 4 30 18 20C24 8 40 4 50 6S76 8 82 20C96 30 98 54 80 74C66 80 66 86 50 94Z', '#ffb0a0', { cut: 7, rim: 4 }) +
    stroke('M50 84V20M44 82 24 32M56 82 76 32', shade('#ffb0a0', 0.35), 5),
  oilCan: () =>
    inset(
      rod('M66 46 96 22', steel, 7, 4.5) +
        rod('M22 48C2 46 2 78 22 78', steel, 7, 4.5) +
        solid('M20 40H70L78 92H14Z', orange, { cut: 7, rim: 4 }) +
        solid(soft([34, 12, 56, 12, 68, 40, 22, 40], 5), steel, { cut: 5 }) +
        fill('M46 54C52 64 56 68 56 74A10 10 0 0 1 36 74C36 68 40 64 46 54Z', '#fff0c0'),
      0.93,
      -1,
      -2,
    ),
  starIron: () =>
    solid(star(50, 52, 47, 27), '#7f93c9', { cut: 7, rim: 5 }) +
    fill(disc(40, 50, 6), '#566a9f') +
    fill(disc(62, 62, 5), '#566a9f') +
    fill(disc(56, 40, 4), '#566a9f') +
    solid(star(84, 18, 12, 4, 4, 1), yellow, { cut: 0, width: 4.5 }),
};

/** Snow festival and New Year, in the order of their numbers. */
export const festive = {
  blueprint: () =>
    solid(soft([14, 18, 86, 18, 86, 86, 14, 86], 4), '#3f7fd8', { cut: 5 }) +
    stroke('M28 66V44L50 30 72 44V66ZM42 66V52H58V66', white, 4.5) +
    solid(box(6, 8, 88, 16, 8), light('#3f7fd8', 0.4), { cut: 0, cutY: 5 }) +
    solid(box(6, 78, 88, 16, 8), light('#3f7fd8', 0.4), { cut: 0, cutY: 5 }),
  wishStone: () =>
    solid(disc(50, 58, 40, 36), '#ff9fd0', { cut: 8, rim: 5 }) +
    solid(star(50, 58, 22), '#fff6c9', { cut: 4, width: 4.5 }) +
    solid(star(80, 16, 14, 5, 4, 1), yellow, { cut: 0 }) +
    solid(star(24, 14, 9, 3.5, 4, 1), yellow, { cut: 0, width: 4 }),
  jingleBell: () =>
    solid(soft([50, 26, 24, 6, 14, 30], 6), red, { cut: 3 }) +
    solid(soft([50, 26, 76, 6, 86, 30], 6), red, { cut: 3 }) +
    solid(disc(50, 60, 35), yellow, { cut: 8, rim: 5 }) +
    stroke('M17 62H83M50 62V82', ink, 6) +
    fill(disc(50, 82, 6), ink) +
    solid(disc(50, 25, 9), red, { cut: 3 }),
  stocking: () =>
    solid('M34 12H74V54C74 62 70 66 62 72L38 92C20 100 4 82 16 68L34 54Z', red, { cut: 7 }) +
    solid('M16 68C24 66 38 78 38 92C20 100 4 82 16 68Z', green, { cut: 4 }) +
    solid(box(26, 6, 56, 22, 10), white, { cut: 0, cutY: 5, deep: '#c6d2ec' }) +
    solid(star(54, 44, 10), yellow, { cut: 0, width: 4 }),
  candyCane: () => {
    const d = 'M62 90V36C62 12 26 12 26 36V42';
    return inset(
      stroke(d, ink, 30) +
        stroke(d, white, 20) +
        stroke(d, red, 20, 'stroke-dasharray="12 14" stroke-linecap="butt"').replace('stroke-linecap="round" ', '') +
        solid(soft([62, 66, 84, 54, 88, 78], 4), green, { cut: 3 }) +
        solid(soft([62, 66, 40, 54, 36, 78], 4), green, { cut: 3 }) +
        solid(disc(62, 66, 8), red, { cut: 2 }),
      0.96,
      0,
      -4,
    );
  },
  deerGrass: () =>
    each(
      [[-34, '#5fb83a'], [34, '#5fb83a'], [-14, green], [14, green]],
      ([turn, paint]) => at(50, 78, solid('M-8 0C-14 -30 -6 -56 4 -70C12 -50 14 -26 8 0Z', paint, { cut: 4 }), 1, turn),
    ) +
    rod('M26 74Q50 84 74 74', red, 9, 4.5) +
    solid('M32 80H68L74 95H26Z', green, { cut: 4 }),
  snowGlobe: () =>
    solid(disc(50, 44, 40), '#bfeaff', { cut: 7, over: fill('M0 62Q50 50 100 62V100H0Z', white) }) +
    solid(soft([50, 16, 68, 62, 32, 62], 4), green, { cut: 4 }) +
    each([[26, 34], [74, 32], [66, 16], [34, 18]], ([x, y]) => fill(disc(x, y, 4), white)) +
    solid('M18 74H82L90 95H10Z', red, { cut: 0, cutY: 6 }),
  gingerbread: () =>
    solid('M34 44 12 38Q0 50 12 58L32 62 26 88Q34 100 46 92L50 80 54 92Q66 100 74 88L68 62 88 58Q100 50 88 38L66 44Z', '#c9803f', { cut: 6 }) +
    solid(disc(50, 27, 23), '#c9803f', { cut: 6 }) +
    fill(disc(42, 24, 3.5), white) +
    fill(disc(58, 24, 3.5), white) +
    stroke('M41 33Q50 41 59 33M14 48 20 50M86 48 80 50M32 86 42 88M68 86 58 88', white, 4.5) +
    fill(disc(50, 56, 4.5), red) +
    fill(disc(50, 70, 4.5), green),
  bauble: () =>
    solid(box(38, 6, 24, 20, 5), yellow, { cut: 4 }) +
    solid(disc(50, 58, 37), violet, { cut: 8, rim: 5, over: fill('M0 48Q50 62 100 48V66Q50 80 0 66Z', yellow) }) +
    spark(32, 38, 12, -50, 7),
  lantern: () =>
    inset(
      rod('M50 4V14M50 82V97M38 84V92M62 84V92', yellow, 5, 3.5) +
        solid(disc(50, 48, 43, 31), red, {
          cut: 7,
          rim: 5,
          over: stroke('M34 10C20 36 20 60 34 90M66 10C80 36 80 60 66 90M50 10V90', shade(red, 0.35), 4),
        }) +
        solid(box(30, 10, 40, 13, 5), yellow, { cut: 3 }) +
        solid(box(30, 73, 40, 13, 5), yellow, { cut: 3 }),
      0.93,
    ),
  rocket: () =>
    inset(
      at(
        50,
        46,
        rod('M0 30V58', wood, 6, 4) +
          solid(box(-16, -26, 32, 58, 5), blue, { cut: 5, over: fill('M-20 -8 20 -22V-6L-20 8ZM-20 20 20 6V22L-20 36Z', yellow) }) +
          solid(soft([0, -56, 23, -22, -23, -22], 4), red, { cut: 5 }),
        0.94,
        30,
      ) +
        solid(star(20, 24, 14, 5, 4, 1), yellow, { cut: 0, width: 4.5 }) +
        solid(star(84, 78, 10, 4, 4, 1), yellow, { cut: 0, width: 4 }),
      0.97,
    ),
  redEnvelope: () =>
    at(
      50,
      50,
      solid(box(-30, -42, 60, 84, 8), red, { cut: 6 }) +
        solid('M-30 -36Q-30 -42 -22 -42H22Q30 -42 30 -36V-20Q0 6 -30 -20Z', light(red, 0.15), { cut: 0, cutY: 5 }) +
        solid(disc(0, -6, 13), yellow, { cut: 4, rim: 3 }),
      1,
      8,
    ),
  dumpling: () =>
    inset(
      solid('M4 62C6 34 26 20 50 20S94 34 96 62C90 84 70 90 50 90S10 84 4 62Z', '#fff3dc', { cut: 8 }) +
        stroke('M8 56Q16 34 26 46Q32 26 42 40Q50 22 58 40Q68 26 74 46Q84 34 92 56', ink, 5) +
        fill(disc(40, 64, 4), ink) +
        fill(disc(60, 64, 4), ink) +
        stroke('M45 72Q50 77 55 72', ink, 4.5) +
        rod('M36 12Q30 6 36 0M60 12Q54 6 60 0', white, 4, 2.5),
      1,
      0,
      6,
    ),
};

export const stock = {
  castIron: () => ingot(irons[0], question(50, 64, 32)),
  castIronBlue: () => ingot(irons[1]),
  castIronViolet: () => ingot(irons[2]),
  castIronGold: () => ingot(irons[3]),
  castIronCrusader: () => ingot('#ef6a45', sign('guard', 50, 65, 36)),
  castIronPriest: () => ingot('#4fb85a', sign('heal', 50, 65, 34)),
  castIronRanger: () => ingot('#3d9bee', sign('snipe', 50, 65, 36)),
  castIronMage: () => ingot('#9460e0', sign('thunder', 50, 65, 38)),
  remould: () =>
    inset(
      solid('M10 60H90L80 92Q50 99 20 92Z', '#8d86a8', { cut: 7 }) +
        solid(disc(50, 60, 42, 13), orange, { cut: 0 }) +
        fill(disc(48, 58, 26, 6), yellow) +
        turning(50, 26, 52),
      0.98,
      0,
      2,
    ),
  dustBlue: () => jar(quality[2]),
  dustViolet: () => jar(quality[3]),
  dustGold: () => jar(quality[4]),
  dustRed: () => jar(quality[5]),
  soulWhite: () => soul(quality[1]),
  soulBlue: () => soul(quality[2]),
  soulViolet: () => soul(quality[3]),
  soulGold: () => soul(quality[4]),
  soulRed: () => soul(quality[5]),
  soulCrusader: () => soul('#f2845f', sign('guard', 50, 68, 42)),
  soulPriest: () => soul('#7fd07a', sign('heal', 50, 68, 40)),
  soulRanger: () => soul('#6ab8f5', sign('snipe', 50, 68, 42)),
  soulMage: () => soul('#b18af0', sign('thunder', 50, 68, 44)),
  swapStone: () =>
    solid(disc(50, 50, 45), blue, { cut: 7, rim: 5, over: fill('M50 0C74 0 74 50 50 50S26 100 50 100H0V0Z', orange) }) +
    solid(star(30, 38, 13), yellow, { cut: 0, width: 4.5 }) +
    solid(star(70, 62, 13), white, { cut: 0, width: 4.5 }),
  jewel: () =>
    solid(soft([30, 8, 70, 8, 94, 32, 94, 68, 70, 92, 30, 92, 6, 68, 6, 32], 4), '#3fcf8e', { cut: 8 }) +
    solid(soft([38, 28, 62, 28, 74, 40, 74, 60, 62, 72, 38, 72, 26, 60, 26, 40], 3), '#8cf0bf', { cut: 5, width: 4 }) +
    stroke('M30 9 38 28M70 9 62 28M93 32 74 40M93 68 74 60M70 91 62 72M30 91 38 72M7 68 26 60M7 32 26 40', ink, 3.5) +
    spark(40, 40, 9, -45, 6),

  heroPieceAny: () => fragment(quality[2], question(46, 60, 38)),
  heroPieceEpic: () => fragment(quality[3], question(46, 60, 38, yellow)),
  relicPieceBlue: () => sherd(quality[2]),
  relicPieceViolet: () => sherd(quality[3]),
  relicPieceGold: () => sherd(quality[4]),
  relicPieceRed: () => sherd(quality[5]),
  relicWhite: () => covered('#a9b3c6'),
  relicBlue: () => covered(quality[2]),
  relicViolet: () => covered(quality[3]),
  relicGold: () => covered(quality[4]),
  relicRed: () => covered(quality[5]),
  factions: () =>
    solid(disc(50, 50, 46), white, {
      cut: 0,
      over: each([[0, 0, camp[1]], [50, 0, camp[2]], [50, 50, camp[3]], [0, 50, camp[4]]], ([x, y, paint]) => fill(`M${x} ${y}h50v50h-50Z`, paint)),
    }) +
    stroke('M50 5V95M5 50H95', ink, 5) +
    solid(disc(50, 50, 17), '#fff1cf', { cut: 4 }) +
    fill(star(50, 50, 10), orange),

  eggShellViolet: () => shell(shells[2]),
  eggShellGold: () => shell(shells[3]),
  eggShellRed: () => shell(shells[4]),
  eggShellPink: () => shell(shells[5]),
  eggShellTeal: () => shell(shells[6]),
  petEgg: () =>
    solid('M50 8C70 8 85 38 85 60C85 80 70 93 50 93S15 80 15 60C15 38 30 8 50 8Z', '#ffe1a8', { cut: 8 }) +
    fill('M30 52 40 60 50 50 60 60 72 50V64H30Z', ink) +
    fill(disc(42, 58, 5), yellow) +
    fill(disc(62, 58, 5), yellow) +
    stroke('M20 52 30 62 40 54 50 64 60 54 70 64 81 52', ink, 5) +
    each([[36, 28, 6], [60, 34, 7], [48, 80, 7]], ([x, y, r]) => fill(disc(x, y, r), '#f2a03d')),
  petExperience: () =>
    solid(disc(50, 50, 45), '#e0a35a', { cut: 7, rim: 5 }) +
    fill(disc(50, 62, 17, 14), '#fff1cf') +
    each([[28, 46], [42, 32], [58, 32], [72, 46]], ([x, y]) => fill(disc(x, y, 7.5, 9), '#fff1cf')),

  heroElixir: () =>
    flask(
      'M40 18H60V34C72 40 78 46 78 58V84Q78 95 66 95H34Q22 95 22 84V58C22 46 28 40 40 34Z',
      green,
      50,
      cork(50, 4),
      solid(star(50, 70, 17), yellow, { cut: 3, width: 4.5 }),
    ),
  revivalPotion: () =>
    inset(
      each(
        [1, -1],
        (side) =>
          `<g transform="translate(50 0) scale(${side} 1)">${solid('M20 30C26 24 38 10 47 12C51 22 50 30 46 34C50 42 46 50 40 50C40 58 32 62 20 58Z', white, { cut: 4, deep: '#c6d2ec' })}</g>`,
      ) +
        flask(
          'M42 18H58V32C72 28 82 38 80 54C78 72 62 82 50 94C38 82 22 72 20 54C18 38 28 28 42 32Z',
          '#ff6f91',
          50,
          cork(50, 4, 22),
          spark(31, 50, 10, -60, 6),
        ),
      0.94,
      0,
      1,
    ),
  mightPotion: () => flask('M38 18H62L58 40 92 84Q94 95 82 95H18Q6 95 8 84L42 40Z', orange, 62, cork(50, 4, 28), sign('power', 50, 74, 32)),
  doublePotion: () =>
    at(-6, 6, flask('M38 18H62V36C80 42 90 54 90 68C90 86 74 95 50 95S10 86 10 68C10 54 20 42 38 36Z', violet, 56, cork(50, 4)), 0.7, -8) +
    at(38, 20, flask('M38 18H62V36C80 42 90 54 90 68C90 86 74 95 50 95S10 86 10 68C10 54 20 42 38 36Z', '#ff6fb0', 56, cork(50, 4)), 0.7, 8),
  sweets: () =>
    inset(
      at(
        50,
        50,
        solid(soft([-22, 0, -50, -20, -46, 20], 5), '#ff8fb5', { cut: 4 }) +
          solid(soft([22, 0, 50, -20, 46, 20], 5), '#ff8fb5', { cut: 4 }) +
          solid(disc(0, 0, 28), '#ff8fb5', { cut: 6, rim: 4, over: fill('M-12 -30C4 -14 4 14 -12 30H2C18 14 18 -14 2 -30Z', white) }),
        1,
        -30,
      ),
      0.93,
      1,
      1,
    ),
  crownCushion: () =>
    solid('M8 62Q4 52 16 56Q50 64 84 56Q96 52 92 62Q98 76 92 90Q96 98 84 94Q50 88 16 94Q4 98 8 90Q2 76 8 62Z', violet, { cut: 7 }) +
    solid(soft([20, 20, 36, 34, 50, 8, 64, 34, 80, 20, 75, 62, 25, 62], 5), yellow, { cut: 6 }) +
    solid(disc(50, 48, 7), red, { cut: 2, width: 4.5 }),
  bread: () =>
    at(
      50,
      52,
      solid('M-44 8C-48 -20 -24 -28 0 -28S48 -20 44 8C44 24 36 26 0 26S-44 24 -44 8Z', '#e39a4b', { cut: 8, rim: 5 }) +
        stroke('M-20 -16 -12 4M0 -19 8 2M20 -16 27 4', '#fff0c9', 6),
      1,
      -14,
    ),
  monthCard: () =>
    inset(
      at(
        50,
        50,
        solid(box(-45, -30, 90, 60, 9), '#3d9bee', { cut: 6, rim: 4 }) +
          fill('M-42 -16H42V-4H-42Z', shade('#3d9bee', 0.45)) +
          solid(star(-24, 14, 11), yellow, { cut: 0, width: 4 }) +
          stroke('M-4 14H30', white, 6),
        1,
        -12,
      ),
      0.95,
    ),
  monthCardLarge: () =>
    inset(
      at(
        50,
        50,
        solid(box(-45, -30, 90, 60, 9), yellow, { cut: 6, rim: 4 }) +
          fill('M-42 -16H42V-4H-42Z', shade(yellow, 0.45)) +
          at(-38, 0, solid(soft([8, 28, 30, 46, 50, 12, 70, 46, 92, 28, 84, 86, 16, 86], 6), red, { cut: 0, width: 14 }), 0.28) +
          stroke('M-4 14H30', white, 6),
        1,
        -12,
      ),
      0.95,
    ),
};
