/**
 * What heroes wear and what the workshop forges and forges with. Shape by kind, colours by set, so that one drawing
 * serves a whole series. Fields of 100 × 100.
 */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { glyphs } from './glyphs';
import { inset } from './inset';

const { yellow, orange, ink, paper } = color;
const wood = '#b9713a';

/** Metal or cloth, trim, jewel: from plain to splendid. */
const sets = [
  ['#c08552', '#e8d3a8', '#9fb0c2'], ['#a9b3c6', '#b9713a', '#48aef5'], ['#cfdce8', '#f2524b', '#ffc431'], ['#6fa8e8', '#ffffff', '#ffc431'],
  ['#7fc46a', '#ffe08a', '#f2524b'], ['#9b78e0', '#ffc431', '#7ad544'], ['#ffb43d', '#f2524b', '#48aef5'], ['#ef6a55', '#ffe08a', '#35d0c0'],
  ['#35c4b8', '#5a3a8c', '#ff8fb5'], ['#6a6f96', '#ff8a2b', '#ffc431'], ['#ff8fb5', '#ffffff', '#9b62e8'], ['#fff0c0', '#ffb43d', '#f2524b'],
  ['#5a4a86', '#7ff0e0', '#ff5c9e'],
];

const boot = (paint, trim, tall = 8) =>
  solid(`M26 ${tall}H64V50C74 54 94 58 94 76V86H24V62Z`, paint, { cut: 8, rim: 4 }) +
  solid(box(18, 80, 80, 14, 5), shade(paint, 0.5), { cut: 0 }) +
  solid(box(20, tall - 2, 50, 17, 7), trim, { cut: 4 });

/** By class (crusader, priest, ranger, mage): weapon, head, body, feet. Each takes metal, trim and jewel. */
const outfits = [
  [
    (a, b, c) =>
      at(
        49,
        52,
        solid(soft([0, -56, 16, -36, 12, 16, -12, 16, -16, -36], 4), a, { cut: 0, over: fill('M0 -60H30V20H0Z', shade(a, 0.26)) }) +
          rod('M0 20V38', b, 9, 5) +
          solid(soft([-30, 8, 0, 14, 30, 8, 26, 26, -26, 26], 4), b, { cut: 4 }) +
          solid(disc(0, 44, 9), c, { cut: 3 }),
        1,
        40,
      ),
    (a, b, c) =>
      solid('M16 40C2 36 0 16 8 4C14 16 24 20 32 22ZM84 40C98 36 100 16 92 4C86 16 76 20 68 22Z', paper, { cut: 4 }) +
      solid('M14 60C12 28 30 14 50 14S88 28 86 60V84Q74 94 64 88V62H36V88Q26 94 14 84Z', a, { cut: 8, rim: 4 }) +
      solid(soft([42, 12, 58, 12, 58, 66, 50, 78, 42, 66], 4), b, { cut: 4, width: 4.5 }) +
      solid(disc(50, 30, 7), c, { cut: 0, width: 4 }),
    (a, b, c) =>
      solid(disc(16, 32, 14), b, { cut: 4 }) +
      solid(disc(84, 32, 14), b, { cut: 4 }) +
      solid('M24 12Q50 28 76 12L88 30V60Q84 90 50 96Q16 90 12 60V30Z', a, { cut: 8, rim: 4 }) +
      stroke('M50 42V92M18 62Q50 78 82 62', shade(a, 0.4), 5) +
      solid(soft([50, 28, 64, 42, 50, 58, 36, 42], 4), c, { cut: 4, width: 4.5 }),
    (a, b, c) =>
      at(
        -8,
        0,
        boot(a, b) + solid(soft([34, 30, 58, 30, 62, 58, 46, 66, 32, 56], 4), light(a, 0.4), { cut: 4, width: 4.5 }) + fill(disc(47, 46, 6), c),
      ),
  ],
  [
    (a, b, c) =>
      at(
        42,
        54,
        rod('M0 -10V46', wood, 10, 5) +
          solid('M0 12C-36 -8 -42 -30 -32 -44C-23 -55 -4 -50 0 -35C4 -50 23 -55 32 -44C42 -30 36 -8 0 12Z', a, { cut: 6, rim: 4 }) +
          solid(disc(0, -18, 9), c, { cut: 3, width: 4.5 }) +
          solid(box(-13, 10, 26, 10, 4), b, { cut: 0 }),
        0.98,
        32,
      ),
    (a, b, c) =>
      solid('M50 4C80 8 88 36 80 58L96 94H4L20 58C12 36 20 8 50 4Z', a, { cut: 8, rim: 4 }) +
      solid(disc(50, 42, 21, 24), '#4a2a55', { cut: 0 }) +
      stroke(disc(50, 42, 27, 30), b, 6) +
      solid(star(50, 76, 13), c, { cut: 0, width: 4.5 }),
    (a, b, c) =>
      solid('M34 6H66L96 40 82 54 72 44 82 94H18L28 44 18 54 4 40Z', a, { cut: 8, rim: 4 }) +
      solid(soft([40, 6, 60, 6, 62, 94, 38, 94], 3), b, { cut: 4, width: 4.5 }) +
      at(36, 34, glyphs.heal(), 0.28) +
      fill(disc(50, 78, 5), c),
    (a, b, c) =>
      solid('M6 80C2 50 20 40 36 46C52 52 58 36 76 40C96 44 99 66 95 82Z', a, { cut: 7, rim: 4 }) +
      solid(disc(28, 54, 18, 9), paper, { cut: 0, width: 4.5 }) +
      solid(box(4, 76, 93, 16, 7), b, { cut: 0, cutY: 5 }) +
      solid(disc(74, 36, 13), c, { cut: 4, rim: 3 }),
  ],
  [
    (a, b, c) =>
      at(
        57,
        41,
        stroke('M-28 -44V44', ink, 4) +
          rod('M-28 -44C24 -40 12 -14 22 0S24 40 -28 44', a, 12, 5) +
          solid(box(10, -13, 20, 26, 6), b, { cut: 3 }) +
          rod('M-42 0H38', '#f3dfb4', 5, 3.5) +
          solid(soft([34, -12, 54, 0, 34, 12], 3), c, { cut: 0 }),
        0.9,
        -42,
      ),
    (a, b, c) =>
      solid('M56 34C50 12 70 0 94 4C94 22 82 38 64 42Z', c, { cut: 4 }) +
      solid('M22 60C20 30 36 18 52 20S82 36 80 60Z', a, { cut: 7, rim: 4 }) +
      solid('M4 62C20 48 80 48 97 58C98 74 80 84 52 84S0 76 4 62Z', a, { cut: 7, rim: 3 }) +
      stroke('M24 56Q50 66 78 55', b, 8),
    (a, b, c) =>
      solid('M26 6 44 10 50 26 56 10 74 6 92 22 86 50 80 46V92Q50 99 20 92V46L14 50 8 22Z', a, { cut: 8, rim: 4 }) +
      stroke('M50 28V92', ink, 5) +
      stroke('M40 44 60 52M60 44 40 52M40 62 60 70M60 62 40 70', b, 5) +
      solid(box(18, 78, 64, 12, 4), b, { cut: 0, width: 4.5 }) +
      solid(disc(50, 84, 7), c, { cut: 0, width: 4 }),
    (a, b, c) => at(-8, 0, boot(a, b, 4) + stroke('M34 36H58M34 50H58', b, 5) + solid(disc(46, 64, 7), c, { cut: 0, width: 4.5 })),
  ],
  [
    (a, b, c) =>
      at(
        50,
        50,
        rod('M0 -10V50', wood, 10, 5) +
          rod('M0 -8C-30 -14 -28 -50 2 -48C24 -46 24 -20 6 -20', a, 10, 5) +
          solid(disc(-1, -30, 11), c, { cut: 4, width: 4.5 }) +
          solid(box(-12, 4, 24, 10, 4), b, { cut: 0 }),
        0.98,
        30,
      ),
    (a, b, c) =>
      solid('M22 66C30 40 34 22 64 4C62 18 84 20 90 34C78 34 74 44 78 66Z', a, { cut: 7, rim: 4 }) +
      solid('M2 72C16 58 84 58 98 72C92 92 8 92 2 72Z', a, { cut: 6, rim: 3 }) +
      stroke('M24 62Q50 72 77 62', b, 9) +
      solid(star(50, 48, 12), c, { cut: 0, width: 4 }),
    (a, b, c) =>
      solid('M36 8H64L80 20 99 66 78 74 74 58 82 95H18L26 58 22 74 1 66 20 20Z', a, { cut: 8, rim: 4 }) +
      stroke('M36 10 50 34 64 10M18 88H82', b, 7) +
      each([[50, 52, 11], [34, 74, 6], [66, 74, 6]], ([x, y, r]) => fill(star(x, y, r), c)),
    (a, b, c) =>
      solid('M10 44C20 30 42 32 50 48C62 64 78 62 84 48C84 36 74 34 72 42C62 30 84 18 94 36C104 66 84 92 52 92H12Z', a, { cut: 8, rim: 4 }) +
      solid(disc(28, 42, 20, 9), shade(a, 0.5), { cut: 0, width: 4.5 }) +
      solid(star(40, 72, 11), c, { cut: 0, width: 4 }) +
      solid(disc(72, 40, 6), b, { cut: 0, width: 4 }),
  ],
];
export const outfit = (role, set, slot) => inset(outfits[role % 4][slot % 4](...sets[set % sets.length]), 0.93);

/** What the workshop forges: rings, necklaces, weapons, armour, magic things. Several shapes each. */
const hoop = (paint) => rod(disc(50, 62, 27), paint, 12, 5) + stroke('M72 50A25 25 0 0 1 38 85', shade(paint, 0.35), 5);
const cord = (paint) => rod('M12 8C14 42 34 54 50 56S86 42 88 8', paint, 7, 4.5);
const kinds = {
  ring: [
    (a, b, c) => hoop(a) + solid(soft([50, 42, 26, 20, 37, 5, 63, 5, 74, 20], 4), c, { cut: 6, rim: 4 }),
    (a, b, c) => hoop(a) + solid(disc(50, 26, 22), b, { cut: 5 }) + solid(disc(50, 26, 12), c, { cut: 3, width: 4.5 }),
    (a, b, c) => hoop(a) + solid(box(28, 8, 44, 32, 7), b, { cut: 5 }) + fill(star(50, 24, 11), c),
    (a, b, c) => hoop(a) + solid('M50 44C20 28 24 6 38 8Q48 8 50 18Q52 8 62 8C76 6 80 28 50 44Z', c, { cut: 5, rim: 4 }),
    (a, b, c) => hoop(a) + each([-1, 0, 1], (i) => solid(disc(50 + i * 20, 26 + Math.abs(i) * 8, 11), i ? b : c, { cut: 3 })),
  ],
  necklace: [
    (a, b, c) => cord(a) + solid(disc(50, 68, 26), a, { cut: 5 }) + solid(disc(50, 68, 15), c, { cut: 5, width: 4.5 }),
    (a, b, c) => cord(b) + solid('M50 96C18 78 22 52 37 54Q48 54 50 64Q52 54 63 54C78 52 82 78 50 96Z', c, { cut: 6, rim: 4 }),
    (a, b, c) =>
      stroke('M12 10C16 70 84 70 88 10', ink, 4) +
      each([[14, 22], [22, 42], [36, 56], [64, 56], [78, 42], [86, 22]], ([x, y]) => solid(disc(x, y, 9), a, { cut: 3, width: 4.5 })) +
      solid(disc(50, 66, 15), c, { cut: 5, rim: 3 }),
    (a, b, c) => cord(a) + at(50, 70, solid(soft([0, -26, 20, -4, 0, 26, -20, -4], 4), c, { cut: 6, rim: 4 })),
    (a, b, c) => cord(b) + solid(star(50, 70, 28), c, { cut: 5, rim: 4 }) + solid(disc(50, 70, 9), a, { cut: 0, width: 4.5 }),
  ],
  weapon: [
    outfits[0][0],
    outfits[2][0],
    outfits[3][0],
    (a, b, c) =>
      at(
        48,
        52,
        rod('M0 -40V48', wood, 10, 5) +
          solid(
            'M4 -42C28 -54 44 -40 44 -18C44 2 34 10 24 14C24 0 16 -8 4 -12ZM-4 -42C-28 -54 -44 -40 -44 -18C-44 2 -34 10 -24 14C-24 0 -16 -8 -4 -12Z',
            a,
            { cut: 6 },
          ) +
          solid(disc(0, -26, 9), c, { cut: 0 }) +
          solid(box(-9, 22, 18, 14, 4), b, { cut: 0 }),
        0.94,
        24,
      ),
    (a, b, c) =>
      at(
        50,
        50,
        rod('M0 -8V48', wood, 11, 5) +
          solid(box(-34, -44, 68, 38, 9), a, { cut: 7, rim: 4 }) +
          solid(box(-10, -47, 20, 44, 4), b, { cut: 4, width: 4.5 }) +
          fill(disc(0, -25, 5), c),
        0.96,
        32,
      ),
    (a, b, c) =>
      at(
        50,
        50,
        rod('M0 -20V52', wood, 8, 5) +
          solid(soft([0, -54, 17, -24, 8, -8, -8, -8, -17, -24], 4), a, { cut: 5, rim: 3 }) +
          solid(soft([-16, -8, 16, -8, 10, 10, -10, 10], 4), b, { cut: 3 }) +
          fill(disc(0, -26, 5), c),
        1,
        42,
      ),
    (a, b, c) =>
      at(
        50,
        50,
        solid('M-10 14C-30 -10 -20 -46 20 -54C4 -34 8 -10 10 14Z', a, { cut: 6, rim: 4 }) +
          rod('M0 20V42', b, 9, 5) +
          solid(box(-20, 10, 40, 12, 6), b, { cut: 3 }) +
          solid(disc(0, 46, 7), c, { cut: 0 }),
        0.98,
        34,
      ),
  ],
  armour: [
    outfits[0][2],
    outfits[0][1],
    (a, b, c) =>
      solid('M50 5C62 14 76 16 90 15C92 54 80 82 50 96C20 82 8 54 10 15C24 16 38 14 50 5Z', b, { cut: 5 }) +
      solid('M50 18C60 25 70 27 79 27C79 54 70 74 50 84C30 74 21 54 21 27C30 27 40 25 50 18Z', a, { cut: 6, width: 4.5 }) +
      solid(star(50, 50, 17), c, { cut: 3, width: 4.5 }),
    outfits[0][3],
    outfits[2][2],
    (a, b, c) =>
      solid('M28 92V62C16 54 8 40 16 34S28 42 32 46V18C32 8 44 8 46 16C48 6 62 8 61 18C66 10 78 14 76 26V62Q74 68 74 92Z', a, { cut: 8 }) +
      solid(box(20, 74, 62, 19, 7), b, { cut: 4 }) +
      solid(disc(52, 54, 9), c, { cut: 0, width: 4.5 }) +
      stroke('M46 20V38M61 22V38', ink, 4),
    (a, b, c) => solid(disc(50, 50, 45), a, { cut: 7, rim: 5 }) + stroke(disc(50, 50, 31), b, 7) + solid(disc(50, 50, 15), c, { cut: 4 }),
  ],
  magic: [
    (a, b, c) =>
      solid(soft([26, 76, 74, 76, 84, 95, 16, 95], 5), b, { cut: 4 }) +
      solid(disc(50, 44, 37), a, { cut: 8, rim: 5 }) +
      solid(star(50, 44, 18, 7, 4, 1), c, { cut: 0 }),
    (a, b, c) =>
      solid(soft([14, 14, 78, 8, 88, 78, 24, 92], 8), a, { cut: 7, rim: 4 }) + stroke('M28 14 38 88', b, 7) + solid(disc(60, 46, 14), c, { cut: 4 }),
    (a, b, c) => at(50, 50, rod('M0 -20V46', b, 9, 5) + solid(star(0, -28, 25, 12), a, { cut: 4, rim: 3 }) + fill(disc(0, -28, 6), c), 1, 38),
    (a, b, c) =>
      solid(soft([50, 4, 88, 28, 88, 72, 50, 96, 12, 72, 12, 28], 8), a, { cut: 8, rim: 5 }) + rod('M50 28V72M50 44 66 32M50 58 34 46', c, 6, 3.5),
    (a, b, c) =>
      solid('M40 8H60V34C78 42 88 54 88 68C88 86 72 95 50 95S12 86 12 68C12 54 22 42 40 34Z', a, { cut: 8, rim: 5 }) +
      solid(box(34, 5, 32, 14, 5), b, { cut: 3 }) +
      fill(star(50, 66, 15), c),
    (a, b, c) =>
      at(
        50,
        52,
        solid('M-14 42C-40 0 -30 -40 0 -50C30 -40 40 0 14 42Z', a, { cut: 7, rim: 4 }) +
          stroke('M0 -44V44M-24 -6 0 10 24 -6', b, 5) +
          solid(disc(0, -16, 8), c, { cut: 0, width: 4.5 }),
        1,
        24,
      ),
  ],
};
export const forged = { 1: 'ring', 2: 'necklace', 3: 'weapon', 4: 'armour', 5: 'magic' };
/** The n-th thing of a kind; shapes and colours turn at different speeds, so that neighbours differ in both. */
export const ware = (kind, n) => inset(kinds[kind][n % kinds[kind].length](...sets[(n * 3) % sets.length]), 0.93);

/** What went wrong at the anvil. */
export const scrap = {
  bentSword: () =>
    at(
      0,
      0,
      rod('M24 76 14 90', wood, 10, 5) +
        solid(soft([10, 58, 40, 88, 34, 94, 4, 64], 4), yellow, { cut: 3 }) +
        solid('M26 62C48 52 38 34 56 30C72 26 76 34 94 14C92 44 80 50 64 50C54 54 58 70 38 74Z', '#b5a9b9', { cut: 6 }),
    ),
  crackedPot: () =>
    solid('M24 20H76L70 36C92 48 94 92 66 94H34C6 92 8 48 30 36Z', '#c9876a', { cut: 8 }) +
    solid(soft([18, 8, 82, 8, 80, 24, 20, 24], 5), '#c9876a', { cut: 3 }) +
    stroke('M56 26 46 44 60 56 48 74', ink, 5.5) +
    fill(soft([66, 52, 78, 58, 70, 70], 2), ink),
  brokenRing: () =>
    inset(
      rod('M66 38A29 29 0 1 1 34 38', '#b5a9b9', 12, 5) +
        solid(soft([34, 24, 44, 6, 56, 10, 50, 28, 40, 34], 4), '#b5a9b9', { cut: 4 }) +
        solid(soft([66, 14, 80, 10, 82, 26, 70, 30], 3), '#b5a9b9', { cut: 3 }),
      0.96,
      0,
      -3,
    ),
  meltedLump: () =>
    solid('M8 84C4 72 18 70 20 56C24 30 38 18 52 22S66 40 76 44S80 66 90 70S98 90 84 92H20Q10 92 8 84Z', '#9c8fa8', { cut: 8, rim: 4 }) +
    stroke('M34 54 44 60M44 54 34 60M58 56 68 62M68 56 58 62M42 76Q52 70 62 76', ink, 5),
  burntBoot: () =>
    at(-8, 0, boot('#6b5a66', '#9c8fa8') + stroke('M76 40C70 30 82 28 76 16M90 44C84 34 96 30 90 20', '#b5a9b9', 5) + fill(disc(44, 48, 8), ink)),
};

/** The four tools; their metal shows the tier. */
const tiers = ['#9aa4b5', '#d98a52', '#dbe6f2', '#6fb4f0', '#a878e8', '#ffb43d', '#f2625a', '#5fe0d0'];
const tools = [
  (a) =>
    at(
      45,
      54,
      rod('M0 -8V48', wood, 12, 5) +
        solid(soft([-38, -44, 26, -44, 44, -26, 26, -6, -38, -6], 6), a, { cut: 7, rim: 4 }) +
        solid(box(-10, -48, 20, 46, 4), yellow, { cut: 4, width: 4.5 }),
      0.96,
      34,
    ),
  (a) =>
    rod('M30 94C34 66 62 48 58 24C56 12 44 10 38 18M70 94C66 66 38 48 42 24C44 12 56 10 62 18', a, 10, 5) +
    solid(disc(50, 52, 9), yellow, { cut: 3 }) +
    solid(box(38, 3, 24, 18, 4), orange, { cut: 4 }),
  (a) =>
    at(
      50,
      50,
      rod('M-9 -34V-52M9 -34V-52', wood, 9, 4.5) +
        solid(soft([-8, 20, 8, 20, 5, 54, -5, 54], 3), yellow, { cut: 3 }) +
        solid('M0 34C-30 26 -52 -2 -42 -24C-34 -40 34 -40 42 -24C52 -2 30 26 0 34Z', '#c4674c', {
          cut: 0,
          over: stroke('M-46 -14 -34 -10M-46 2 -32 0M-38 18 -24 10M46 -14 34 -10M46 2 32 0M38 18 24 10', shade('#c4674c', 0.5), 4.5),
        }) +
        solid('M0 28C-22 20 -36 0 -30 -18C-24 -32 24 -32 30 -18C36 0 22 20 0 28Z', a, { cut: 6, rim: 4, width: 4.5 }) +
        fill(star(0, -4, 13), ink),
      0.96,
      -32,
    ),
  (a) =>
    solid(box(34, 3, 32, 28, 4), a, { cut: 4 }) +
    solid('M10 94V56C10 34 26 24 50 24S90 34 90 56V94Z', a, { cut: 8, rim: 4 }) +
    solid('M26 94V66C26 50 74 50 74 66V94Z', '#5d1f3f', { cut: 0, width: 4.5 }) +
    solid('M50 56C54 68 66 72 66 82Q66 94 50 94T34 82C34 72 46 70 50 56Z', orange, { cut: 0, width: 4 }) +
    fill(disc(50, 84, 7), yellow) +
    stroke('M16 46H34M66 46H84M22 36H36', shade(a, 0.4), 4.5),
];
export const tool = (number, tier) => inset(tools[(number - 1) % 4](tiers[(tier - 1) % tiers.length]), 0.92);

const roles = ['Crusader', 'Priest', 'Ranger', 'Mage'];
const slots = ['weapon', 'hat', 'suit', 'shoes'];
export const wear = {
  ...Object.fromEntries(roles.flatMap((role, r) => slots.map((slot, s) => [slot + role, () => outfit(r, [6, 4, 3, 5][r], s)]))),
  ...Object.fromEntries(['forgeHammer', 'tongs', 'bellows', 'furnace'].map((name, i) => [name, () => tool(i + 1, 3)])),
  ...scrap,
};
