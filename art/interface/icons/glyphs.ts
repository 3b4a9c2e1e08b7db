/**
 * Bold signs for what a skill does: mostly white and yellow, with one more colour. Few shapes and thick lines keep
 * them readable at 20 pixels. Each fills a field of 100 × 100.
 */
import { color, light, shade } from '../../style';
import { at, box, clip, disc, each, fill, rod, soft, solid, spark, star, stroke } from '../draw';

const { white, yellow, red, green, blue, violet, orange, ink } = color;
const steel = '#dfe8f5';
const ice = '#a5e6ff';
const wood = '#c5793f';
const stone = '#b3abc9';

const cut = (d: string, paint = white, more = {}) =>
  solid(d, paint, { cut: 6, width: 6, deep: paint === white ? '#c6d2ec' : shade(paint), ...more });
const bar = (d: string, paint = white, width = 10) => rod(d, paint, width, 5);
const dark = (d: string) => fill(d, ink);
const line = (d: string, width = 6, paint = ink) => stroke(d, paint, width);

const shield = 'M50 6C62 15 76 17 89 15C91 54 79 82 50 95C21 82 9 54 11 15C24 17 38 15 50 6Z';
const flame =
  'M52 3C56 24 88 34 88 64C88 85 71 96 50 96S12 85 12 62C12 46 26 40 28 25C36 30 41 36 43 42C50 34 54 20 52 3Z';
const heart = 'M50 93C8 65 1 42 7 25C15 5 42 7 50 25C58 7 85 5 93 25C99 42 92 65 50 93Z';
const skull = 'M50 6C79 6 93 24 93 46C93 60 85 67 77 71V88Q64 95 50 95T23 88V71C15 67 7 60 7 46C7 24 21 6 50 6Z';
const bolt = soft([62, 2, 12, 56, 42, 56, 33, 98, 88, 39, 57, 39], 5);
const cross = soft([34, 7, 66, 7, 66, 34, 93, 34, 93, 66, 66, 66, 66, 93, 34, 93, 34, 66, 7, 66, 7, 34, 34, 34], 7);
const fist =
  'M12 42C10 24 24 18 32 24C34 10 51 10 55 20C61 10 76 13 78 24C88 22 93 30 91 44V66C91 85 77 95 54 95S12 81 12 60Z';
const drop = (x: number, y: number, r: number) =>
  `M${x} ${y - r * 1.75}C${x + r * 0.5} ${y - r} ${x + r} ${y - r * 0.6} ${x + r} ${y}A${r} ${r} 0 0 1 ${x - r} ${y}C${x - r} ${y - r * 0.6} ${x - r * 0.5} ${y - r} ${x} ${y - r * 1.75}Z`;

/** Upright around 0,0, the tip at the top. */
const sword = (metal = white, grip = yellow) =>
  cut(soft([0, -54, 14, -38, 13, 16, -13, 16, -14, -38], 4), metal, {
    cut: 0,
    over: fill('M0 -60H30V20H0Z', '#c6d2ec'),
  }) +
  bar('M0 22V42', grip, 9) +
  cut(box(-27, 13, 54, 14, 6), grip, { cut: 0, cutY: 4 });
const arrow = (tip = yellow, more = '') =>
  bar('M0 -26V40', white, 8) +
  cut(soft([-16, 26, 0, 16, 16, 26, 16, 50, 0, 40, -16, 50], 3), tip, { cut: 3 }) +
  (more || cut(soft([0, -54, 21, -20, -21, -20], 4), tip, { cut: 5 }));
const skullFace = (eyes = ink) =>
  cut(skull) +
  fill(disc(33, 48, 12, 14), eyes) +
  fill(disc(67, 48, 12, 14), eyes) +
  dark(soft([50, 61, 58, 74, 42, 74], 3)) +
  line('M41 84V92M59 84V92', 5);
const knuckles = (paint = white) => cut(fist, paint) + line('M33 26V48M55 22V48M76 25V46M20 62C30 50 50 56 62 56', 6);
const hammer = () =>
  bar('M0 -8V52', wood, 11) +
  cut(box(-46, -48, 92, 40, 9), '#8f9ac4', { rim: 4 }) +
  cut(box(-52, -52, 20, 48, 6), steel, { cut: 4 }) +
  cut(box(32, -52, 20, 48, 6), steel, { cut: 4 });

/** A jester's hat in the colour of the ball that he has thrown. */
const jester = (paint: string) => () =>
  cut(
    'M26 72C28 50 22 38 8 46C2 22 30 14 40 34C38 18 44 8 50 4C56 8 62 18 60 34C70 14 98 22 92 46C78 38 72 50 74 72Z',
    paint,
    {
      over: fill('M50 0H100V80H50Z', light(paint, 0.6)),
    },
  ) +
  cut(box(18, 68, 64, 22, 9), yellow) +
  each(
    [
      [9, 50],
      [50, 8],
      [91, 50],
    ],
    ([x, y]) => cut(disc(x, y, 8), yellow, { cut: 2, width: 5 }),
  );

export const glyphs: Record<string, () => string> = {
  // Attack.
  power: () =>
    cut('M14 92C8 74 10 56 16 38L44 34 46 54C56 38 80 40 89 58C98 78 84 95 58 95Z', '#ffcf9e') +
    line('M46 54C50 64 60 68 68 64', 6) +
    at(6, 2, cut(fist, '#ffcf9e'), 0.48) +
    line('M23 15V25M33 13V25', 5),
  rage: () =>
    cut(disc(50, 51, 44), yellow) +
    line('M18 30 44 44M82 30 56 44', 9) +
    dark(disc(34, 50, 7)) +
    dark(disc(66, 50, 7)) +
    cut(box(26, 63, 48, 20, 7), white, { cut: 0, width: 5 }) +
    line('M42 64V82M58 64V82', 4),
  valor: () => bar('M16 92 50 64 84 92M16 66 50 38 84 66', yellow, 13) + cut(star(50, 20, 20, 10)),
  dash: () =>
    bar('M6 34H30M2 54H22M8 74H26', yellow, 7) +
    cut('M42 10H72V46C80 52 96 54 96 70V80H38V58Z', blue) +
    cut(box(34, 74, 64, 18, 7), white, { cut: 0, cutY: 5 }) +
    cut(box(36, 6, 42, 18, 7), white, { cut: 4 }),
  rapid: () =>
    each(
      [
        [30, 34],
        [50, 54],
        [70, 74],
      ],
      ([x, y]) => at(x, y, arrow(yellow), 0.66, 45),
    ),
  doubleShot: () => at(37, 38, arrow(red), 0.86, 45) + at(62, 63, arrow(yellow), 0.86, 45),
  magicArrow: () =>
    at(50, 50, arrow(violet, cut(star(0, -32, 27, 12, 5), yellow)), 1, 42) +
    cut(star(22, 24, 14, 5, 4, 1), yellow, { cut: 0, width: 5 }),
  pierce: () =>
    at(50, 50, arrow(yellow), 1.08, 45) +
    at(24, 30, cut(shield, red), 0.54, 8) +
    at(50, 50, bar('M0 -8V-26', white, 8) + cut(soft([0, -54, 21, -20, -21, -20], 4), yellow), 1.08, 45),
  snipe: () =>
    bar(disc(50, 50, 30), white, 10) +
    bar('M50 5V26M50 74V95M5 50H26M74 50H95', white, 9) +
    cut(disc(50, 50, 11), red, { cut: 3 }),
  smash: () => cut(star(38, 62, 40, 27, 9, 3), yellow, { cut: 4 }) + at(60, 40, hammer(), 0.74, 225),
  whirl: () =>
    bar('M22 78A40 40 0 1 1 78 80', yellow, 9) +
    cut(soft([64, 66, 92, 68, 76, 94], 4), yellow, { cut: 3 }) +
    at(50, 52, sword(white, red), 0.8, 24),
  bloodBlade: () => at(44, 48, sword(white, yellow), 0.98, 42) + cut(drop(76, 74, 17), red),
  deadly: () => skullFace(red) + line('M60 8 52 20 62 28', 5),
  sneak: () =>
    at(50, 58, sword(white, yellow), 0.82, 180) +
    cut(
      'M3 26C20 14 38 20 50 28C62 20 80 14 97 26C99 54 88 68 72 66C60 64 56 54 50 54S40 64 28 66C12 68 1 54 3 26Z',
      violet,
    ) +
    fill('M16 36Q30 28 42 42Q28 54 16 36ZM84 36Q70 28 58 42Q72 54 84 36Z', white),
  charged: () =>
    at(44, -4, cut(bolt, yellow, { cut: 5 }), 0.6) +
    at(2, 30, knuckles(), 0.72) +
    bar('M8 14 18 26M30 4 34 18', yellow, 6),
  will: () => cut(flame, orange) + at(22, 36, knuckles('#ffe9c9'), 0.56),
  steal: () =>
    at(62, 34, sword(white, red), 0.7, 208) +
    cut('M26 42C4 56 4 94 26 95H70C94 94 92 56 72 42Z', '#d98a45') +
    bar('M26 42H72', yellow, 8) +
    cut(disc(49, 70, 13), yellow, { cut: 4, width: 5 }),
  halberd: () =>
    at(
      50,
      50,
      bar('M0 -30V52', wood, 10) +
        cut(soft([0, -56, 12, -34, -12, -34], 3)) +
        cut('M4 -38C20 -44 36 -38 42 -30C42 -10 36 2 26 8C22 -6 12 -10 4 -12Z') +
        cut(soft([-4, -30, -30, -34, -22, -14, -4, -14], 3)),
      0.98,
      24,
    ),
  boomerang: () =>
    cut('M8 88C2 40 30 6 90 8C98 10 98 26 90 28C52 30 34 50 30 88C28 98 10 98 8 88Z', orange) +
    line('M20 62 34 66M58 16 64 30', 7, yellow) +
    bar('M56 90C74 84 86 72 90 54', white, 7),
  club: () =>
    at(
      50,
      50,
      bar('M0 16V52', wood, 11) +
        cut('M-12 20C-14 0 -28 -20 -22 -42C-14 -58 14 -58 22 -42C28 -20 14 0 12 20Z', light(wood, 0.15)) +
        each(
          [
            [-9, -34],
            [10, -26],
            [-5, -8],
          ],
          ([x, y]) => cut(soft([x, y - 9, x + 8, y + 6, x - 8, y + 6], 2), white, { cut: 0, width: 4 }),
        ),
      1,
      38,
    ),
  scratch: () =>
    each([0, 1, 2], (i) =>
      cut(
        `M${24 + i * 24} 4C${46 + i * 24} 30 ${42 + i * 22} 68 ${12 + i * 24} 96C${20 + i * 24} 68 ${20 + i * 24} 34 ${24 + i * 24} 4Z`,
        i === 1 ? white : '#ffd0c4',
        { cut: 4 },
      ),
    ),
  ram: () =>
    each([1, -1], (side) =>
      at(50, 0, `<g transform="scale(${side} 1)">${bar('M12 30C34 8 50 34 40 52S14 58 22 42', yellow, 12)}</g>`),
    ) +
    cut('M30 26Q50 14 70 26L62 80Q50 98 38 80Z') +
    dark(disc(41, 46, 5)) +
    dark(disc(59, 46, 5)) +
    line('M44 78 48 82M56 78 52 82', 5),
  brokenSword: () =>
    at(
      40,
      62,
      cut(soft([-13, -22, -4, -12, 4, -26, 13, -14, 13, 14, -13, 14], 2)) +
        bar('M0 20V36', red, 9) +
        cut(box(-25, 11, 50, 13, 6), yellow, { cut: 0 }),
      1,
      32,
    ) + at(74, 24, cut(soft([0, -24, 13, -10, 13, 12, 3, 4, -5, 18, -13, 6, -13, -10], 2)), 1, 58),
  attackDown: () =>
    at(36, 48, sword(white, yellow), 0.92, 0) +
    cut(soft([62, 34, 80, 34, 80, 60, 96, 60, 71, 94, 46, 60, 62, 60], 4), red, { cut: 4 }),

  // Protection.
  block: () =>
    cut(shield, blue, { cut: 0 }) +
    clip(shield, fill('M0 52 100 12V42L0 82Z', white)) +
    stroke(shield, ink, 6) +
    cut(star(78, 22, 22, 11, 7, 2), yellow, { cut: 3 }),
  guard: () => cut(shield, blue) + bar('M28 44 50 28 72 44M28 66 50 50 72 66', white, 9),
  holyShield: () => cut(shield, yellow) + cut(star(50, 50, 28, 14, 8, 2), white, { cut: 4, width: 5 }),
  defence: () =>
    cut(soft([20, 6, 80, 6, 84, 94, 16, 94], 12), steel) +
    line('M50 10V34M50 66V90M20 50H33M67 50H80', 7, shade(steel, 0.45)) +
    cut(disc(50, 50, 18), yellow, { cut: 5 }),
  splitShield: () =>
    at(-4, 2, cut('M46 8C36 16 24 17 12 15C10 54 20 78 46 92L36 68 50 52 36 34Z', blue), 1, 4) +
    at(4, -4, cut('M54 8C64 16 78 17 90 15C92 54 80 78 56 92L46 68 60 52 46 34Z', blue), 1, 5),
  fireShield: () => cut(flame, orange) + at(27, 42, cut(shield), 0.48),
  hood: () =>
    cut('M50 5C82 8 92 42 90 94Q50 80 10 94C8 42 18 8 50 5Z', violet) +
    dark('M50 26C71 26 76 48 73 66Q50 80 27 66C24 48 29 26 50 26Z') +
    fill(disc(39, 51, 7, 8), yellow) +
    fill(disc(61, 51, 7, 8), yellow),
  turtle: () =>
    cut(disc(83, 54, 14), '#c9ee8a', { cut: 4 }) +
    dark(disc(87, 51, 4)) +
    cut(box(18, 66, 20, 24, 8), '#c9ee8a', { cut: 4 }) +
    cut(box(54, 66, 20, 24, 8), '#c9ee8a', { cut: 4 }) +
    cut('M5 72C5 34 22 14 45 14S85 34 85 72Q45 82 5 72Z', green) +
    line('M30 18 38 40 28 74M62 20 54 40 64 74M38 40H54', 6, shade(green, 0.5)),
  fortress: () =>
    cut(
      soft([7, 14, 27, 14, 27, 28, 40, 28, 40, 14, 60, 14, 60, 28, 73, 28, 73, 14, 93, 14, 93, 92, 7, 92], 4),
      steel,
    ) +
    line('M9 44H91M30 44V60M70 44V60M9 60H34M66 60H91', 5, shade(steel, 0.4)) +
    cut('M35 92V72A15 16 0 0 1 65 72V92Z', wood, { cut: 4 }),
  stoneSkin: () =>
    cut(soft([20, 14, 54, 5, 86, 20, 94, 60, 72, 94, 28, 92, 6, 58], 9), stone) +
    line('M20 40 44 46M80 40 56 46', 8) +
    fill(disc(35, 54, 6), yellow) +
    fill(disc(65, 54, 6), yellow) +
    line('M36 75H64M60 8 66 24', 6),
  bubble: () =>
    cut(disc(50, 50, 44), ice, { cut: 8, deep: '#6fc3f0' }) +
    at(27, 30, cut(heart, red), 0.46) +
    line('M20 42A32 32 0 0 1 42 20', 8, white),
  armour: () =>
    cut('M26 8Q50 24 74 8L95 24Q95 44 83 48V90Q50 99 17 90V48Q5 44 5 24Z', steel) +
    line('M50 38V90M24 62Q50 74 76 62', 6, shade(steel, 0.45)) +
    cut(disc(50, 40, 11), red, { cut: 3 }),
  unyielding: () =>
    cut(heart, red) +
    at(50, 50, cut(box(-34, -11, 68, 22, 10), '#ffe2b8', { cut: 3 }) + fill(box(-10, -8, 20, 16, 3), white), 1, -28),

  // Healing and blessing.
  heal: () => cut(cross) + at(31, 32, cut(heart, red, { cut: 4 }), 0.38),
  healAura: () => bar('M22 22A40 40 0 0 0 22 78M78 22A40 40 0 0 1 78 78', yellow, 9) + at(23, 23, cut(cross), 0.54),
  blessing: () =>
    cut('M5 62 24 56 42 66H62Q72 68 68 78H46L68 80 84 64Q97 62 94 74L72 95H30L5 88Z', '#ffcf9e', { cut: 5 }) +
    cut(star(50, 30, 28, 10, 4, 2), yellow) +
    cut(star(82, 32, 13, 5, 4, 1), white, { cut: 0, width: 5 }),
  sun: () =>
    cut(star(50, 50, 48, 33, 10, 3), yellow) +
    cut(disc(50, 50, 24), white, { cut: 5 }) +
    dark(disc(42, 47, 4)) +
    dark(disc(58, 47, 4)) +
    line('M41 57Q50 65 59 57', 5),
  sprout: () =>
    bar('M50 80V46', green, 9) +
    cut('M50 52C46 22 24 14 6 18C8 40 26 56 50 52Z', green) +
    cut('M50 46C54 20 74 6 95 10C94 34 76 52 50 46Z', light(green, 0.25)) +
    cut('M12 92Q14 74 50 74T88 92Z', wood),
  leaf: () =>
    cut('M12 90C2 40 30 6 92 8C96 62 66 94 28 80Z', green) + line('M12 92Q30 56 68 32M36 62 34 44M50 48 68 52', 6),
  purify: () =>
    cut(drop(46, 60, 33), ice, { deep: '#5cb6ee' }) +
    line('M30 62Q32 74 42 78', 7, white) +
    cut(star(78, 28, 20, 7, 4, 1), yellow, { cut: 0 }) +
    cut(star(16, 28, 12, 4, 4, 1), white, { cut: 0, width: 5 }),
  ray: () =>
    cut(soft([36, 30, 64, 30, 95, 94, 5, 94], 5), '#fff0a8') +
    fill(soft([46, 34, 54, 34, 64, 92, 36, 92], 3), white) +
    cut(star(50, 26, 25, 13, 8, 2), yellow, { cut: 4 }),
  balloon: () =>
    line('M32 58 42 78M68 58 58 78', 5) +
    cut('M50 4C74 4 88 20 86 38C84 54 68 60 62 68H38C32 60 16 54 14 38C12 20 26 4 50 4Z', red, {
      over: fill('M38 0H62L56 70H44Z', white),
    }) +
    cut(box(37, 76, 26, 18, 5), wood, { cut: 4 }),

  // Magic.
  element: () =>
    cut(disc(50, 29, 25), orange, { rim: 4 }) +
    cut(disc(28, 67, 25), blue, { rim: 4 }) +
    cut(disc(72, 67, 25), green, { rim: 4 }) +
    cut(star(50, 55, 15, 6, 4, 1), white, { cut: 0, width: 5 }),
  waves: () =>
    each([24, 50, 76], (y, i) =>
      bar(`M10 ${y + 5}Q23 ${y - 16} 36 ${y + 2}T62 ${y + 2}T90 ${y - 4}`, [white, ice, yellow][i], 11),
    ),
  evil: () =>
    at(
      -5,
      -5,
      cut(
        'M50 34C42 20 26 22 18 8C18 24 6 30 3 48C14 44 20 54 22 68C30 58 42 62 50 78C58 62 70 58 78 68C80 54 86 44 97 48C94 30 82 24 82 8C74 22 58 20 50 34Z',
        red,
      ),
      1.1,
    ) +
    cut(disc(50, 52, 22), white, { cut: 4 }) +
    dark(disc(50, 52, 7, 15)),
  ghost: () =>
    cut('M54 5C80 6 92 28 88 54C84 82 62 96 30 94C42 86 40 78 28 76C10 70 10 50 14 38C20 16 34 4 54 5Z', '#d5f6ff', {
      deep: '#8fd0f0',
    }) +
    dark(disc(42, 40, 6, 9)) +
    dark(disc(66, 40, 6, 9)) +
    dark(disc(54, 60, 8, 10)),
  maw: () =>
    cut(disc(50, 50, 45), violet) +
    cut('M12 44Q50 36 88 44C88 74 72 88 50 88S12 74 12 44Z', '#5d1f3f', { cut: 0, width: 5 }) +
    fill('M18 43 30 41 25 55ZM38 40 52 39 45 54ZM60 40 74 41 67 55ZM34 84 42 70 50 87ZM54 87 62 70 68 83Z', white) +
    fill(disc(34, 24, 8), yellow) +
    fill(disc(66, 24, 8), yellow) +
    dark(disc(36, 25, 3.5)) +
    dark(disc(64, 25, 3.5)),
  battery: () =>
    cut(box(36, 4, 28, 18, 5), steel, { cut: 4 }) +
    cut(box(18, 16, 64, 80, 12), green, { over: fill('M0 0H100V40H0Z', '#fff6d8') }) +
    at(27, 30, cut(bolt, yellow, { cut: 0, width: 9 }), 0.5),
  magnet: () =>
    cut('M10 8H36V50A14 14 0 0 0 64 50V8H90V52A40 40 0 0 1 10 52Z', red, { over: fill('M0 0H100V28H0Z', white) }) +
    line('M11 28H35M65 28H89', 6) +
    cut(star(50, 16, 13, 5, 4, 1), yellow, { cut: 0, width: 5 }),
  pact: () =>
    cut(soft([16, 6, 84, 6, 84, 94, 16, 94], 7), '#ffe9b8') +
    line('M30 24H70M30 38H60', 7, shade('#ffe9b8', 0.4)) +
    cut(drop(52, 72, 15), red, { cut: 4 }),
  nightmare: () =>
    cut('M58 6C26 4 5 26 6 52C7 78 28 96 54 95C72 94 84 84 90 72C64 76 44 60 44 38C44 24 50 12 58 6Z', '#c9b6ff') +
    line('M20 52Q26 60 34 54', 6) +
    bar('M62 18H84L64 42H88', yellow, 6),

  // Elements.
  thunder: () =>
    at(16, 34, cut(bolt, yellow), 0.66) +
    cut('M24 54C4 54 2 30 20 28C22 8 50 2 58 20C74 12 90 24 84 36C98 42 92 56 78 54Z', steel),
  lava: () =>
    cut('M24 40C8 16 34 24 38 10C42 -2 58 2 60 12C66 22 92 14 76 40Z', orange, { cut: 4 }) +
    cut(soft([30, 34, 70, 34, 97, 93, 3, 93], 7), '#b9adcf', {
      over:
        fill('M26 28H74L80 54 70 46 66 76 54 50 44 64 38 46 24 56Z', orange) +
        fill('M40 28H60L58 48 52 40 46 50Z', yellow),
    }),
  meteor: () =>
    cut('M96 4C90 34 84 50 66 72L26 34C48 16 66 10 96 4Z', orange) +
    fill('M82 16C76 36 70 46 56 58L40 42C54 30 64 24 82 16Z', yellow) +
    cut(disc(36, 64, 29), '#a8757a') +
    fill(disc(28, 58, 6), '#7c4c5e') +
    fill(disc(44, 74, 5), '#7c4c5e'),
  blast: () =>
    cut(star(50, 50, 49, 27, 9, 3), orange, { cut: 5 }) +
    cut(star(50, 50, 29, 17, 9, 2), yellow, { cut: 0, width: 0 }) +
    fill(disc(50, 50, 10), white),
  bomb: () =>
    bar('M64 30C68 14 82 12 86 22', wood, 6) +
    cut(star(86, 20, 15, 7, 7, 1), yellow, { cut: 0, width: 5 }) +
    at(61, 34, cut(box(-13, -9, 26, 16, 4), steel, { cut: 3 }), 1, 35) +
    cut(disc(42, 60, 35), '#6a6f96') +
    spark(26, 46, 14, -50, 8),
  snowball: () =>
    cut(disc(58, 44, 36), white) +
    line('M42 34Q46 24 56 22M66 62Q76 60 80 50', 6, '#b4c4e6') +
    cut(disc(20, 78, 13), white, { cut: 3 }) +
    bar('M6 50 14 46M36 92 42 86', white, 6),
  icicle: () =>
    cut(soft([4, 8, 96, 8, 90, 24, 78, 66, 68, 28, 52, 96, 38, 28, 26, 58, 14, 24], 4), ice, { deep: '#5cb6ee' }) +
    line('M16 16H70', 7, white),
  snowflake: () =>
    each([0, 60, 120], (turn) =>
      at(50, 50, bar('M0 -43V43M-13 -37 0 -24 13 -37M-13 37 0 24 13 37', white, 8), 1, turn),
    ) +
    each([0, 60, 120], (turn) =>
      at(50, 50, stroke('M0 -43V43M-13 -37 0 -24 13 -37M-13 37 0 24 13 37', white, 8), 1, turn),
    ),
  snowman: () =>
    cut(disc(50, 68, 28)) +
    cut(disc(50, 35, 21)) +
    cut(soft([50, 38, 74, 44, 50, 47], 2), orange, { cut: 0, width: 4 }) +
    dark(disc(42, 32, 4)) +
    dark(disc(58, 32, 4)) +
    cut(box(33, 2, 34, 17, 4), violet, { cut: 4 }) +
    bar('M26 18H74', violet, 5) +
    dark(disc(50, 62, 4)) +
    dark(disc(50, 76, 4)),
  iceBlock: () =>
    cut(soft([16, 20, 80, 8, 94, 28, 88, 86, 24, 95, 6, 76], 9), ice, { deep: '#5cb6ee' }) +
    fill(disc(38, 50, 11), white) +
    fill(disc(64, 47, 11), white) +
    dark(disc(40, 50, 5)) +
    dark(disc(62, 47, 5)) +
    line('M44 72Q54 66 62 70', 6) +
    line('M22 30 56 23', 7, white),
  tornado: () =>
    each(
      [
        [50, 18, 44, 12],
        [54, 40, 33, 10],
        [48, 60, 23, 9],
        [54, 78, 14, 7],
      ],
      ([x, y, rx, ry], i) => cut(disc(x, y, rx, ry), i % 2 ? ice : white, { cut: 0, cutY: 4 }),
    ) + cut(disc(50, 92, 5), white, { cut: 0, width: 5 }),
  spikes: () =>
    cut(soft([22, 40, 38, 92, 6, 92], 3), steel) +
    cut(soft([78, 36, 94, 92, 62, 92], 3), steel) +
    cut(soft([50, 4, 72, 92, 28, 92], 3), white) +
    bar('M6 92H94', wood, 8),
  kettle: () =>
    bar('M30 34C30 8 70 8 70 34', wood, 7) +
    bar('M20 56 6 42', red, 9) +
    cut('M18 84C10 54 26 32 50 32S90 54 82 84Q50 98 18 84Z', red) +
    line('M36 54 46 60M66 54 56 60M42 76H60', 7) +
    bar('M88 20Q80 12 88 4M12 22Q4 14 12 6', white, 5),

  // Ailments, curses and dark creatures.
  dizzy: () =>
    cut(disc(50, 56, 39), '#c9ee8a') +
    line('M34 54C34 48 42 48 42 55S28 62 26 53S36 42 44 45M66 54C66 48 74 48 74 55S60 62 58 53S68 42 76 45', 5) +
    line('M38 78Q44 70 50 78T62 78', 6) +
    cut(star(16, 22, 16, 8), yellow, { cut: 0, width: 5 }) +
    cut(star(50, 11, 13, 6), yellow, { cut: 0, width: 5 }) +
    cut(star(84, 22, 16, 8), yellow, { cut: 0, width: 5 }),
  snail: () =>
    bar('M78 60 74 30M88 60 94 32', '#ffe2b8', 5) +
    cut('M4 88C10 74 30 78 56 78C70 78 68 52 82 52S98 66 94 76C90 92 70 92 50 92H10Z', '#ffe2b8') +
    cut(disc(40, 50, 32), orange) +
    line('M40 50C40 40 54 42 54 54S36 70 26 58S32 28 50 30', 7),
  sheep: () =>
    cut(
      'M24 80C8 82 2 66 12 58C0 46 12 30 24 34C26 16 46 10 54 22C66 10 88 18 84 36C98 42 96 60 86 64C88 80 72 86 62 78C54 90 32 92 24 80Z',
    ) +
    cut('M34 44Q50 36 66 44L62 76Q50 90 38 76Z', '#6a5470', { cut: 4 }) +
    cut(disc(26, 48, 11, 6), '#6a5470', { cut: 0, width: 5 }) +
    cut(disc(74, 48, 11, 6), '#6a5470', { cut: 0, width: 5 }) +
    fill(disc(43, 54, 5), white) +
    fill(disc(57, 54, 5), white),
  fear: () =>
    cut('M50 4C76 4 84 26 80 50C76 78 66 96 50 96S24 78 20 50C16 26 24 4 50 4Z', '#cfe6ff', { deep: '#93b6ea' }) +
    fill(disc(38, 36, 9, 11), white) +
    fill(disc(62, 36, 9, 11), white) +
    dark(disc(38, 37, 4)) +
    dark(disc(62, 37, 4)) +
    dark(disc(50, 70, 9, 14)) +
    cut(box(4, 50, 22, 40, 10), '#cfe6ff', { cut: 4, deep: '#93b6ea' }) +
    cut(box(74, 50, 22, 40, 10), '#cfe6ff', { cut: 4, deep: '#93b6ea' }),
  vines: () =>
    bar('M8 82C26 10 74 100 92 22', green, 11) +
    bar('M8 22C34 92 66 4 92 80', '#4fae2c', 11) +
    each(
      [
        [30, 22, -30],
        [70, 22, 40],
        [50, 84, 0],
      ],
      ([x, y, turn]) =>
        at(x, y, cut('M0 16C-16 8 -14 -12 0 -18C14 -12 16 8 0 16Z', light(green, 0.2), { cut: 3, width: 5 }), 1, turn),
    ),
  wound: () =>
    each([45, -45], (turn) =>
      at(
        50,
        50,
        cut(box(-48, -15, 96, 30, 14), '#ffd9a8', { cut: 4 }) + fill(box(-15, -11, 30, 22, 4), white),
        1,
        turn,
      ),
    ) + line('M42 42 58 58M58 42 42 58', 6, red),
  tomb: () =>
    cut('M18 92V42C18 18 32 6 50 6S82 18 82 42V92Z', stone) +
    at(30, 26, skullFace(), 0.42) +
    cut('M4 94Q8 78 24 82T50 80T76 82T96 94Z', green, { cut: 4 }),
  doll: () =>
    cut(
      'M36 48 10 40Q2 52 14 58L32 64 28 92Q38 98 46 92L50 78 54 92Q62 98 72 92L68 64 86 58Q98 52 90 40L64 48Z',
      '#e8b878',
    ) +
    cut(disc(50, 28, 24), '#e8b878') +
    line('M38 22 46 30M46 22 38 30M56 22 64 30M64 22 56 30M42 42H58', 5) +
    bar('M50 62 78 78', white, 4) +
    cut(disc(82, 80, 8), red, { cut: 2, width: 5 }),
  mushroom: () =>
    cut('M34 52H66C64 70 70 80 74 90Q50 99 26 90C30 80 36 70 34 52Z', '#fff0d0') +
    cut('M50 6C78 6 96 28 95 52Q50 66 5 52C4 28 22 6 50 6Z', violet) +
    fill(disc(30, 34, 9), '#c9ee8a') +
    fill(disc(56, 22, 8), '#c9ee8a') +
    fill(disc(74, 42, 8), '#c9ee8a') +
    dark(disc(43, 70, 4)) +
    dark(disc(57, 70, 4)),
  poison: () =>
    cut(box(38, 4, 24, 18, 5), wood, { cut: 3 }) +
    cut('M40 18H60V36C80 42 92 54 92 70C92 88 74 96 50 96S8 88 8 70C8 54 20 42 40 36Z', green) +
    at(27, 44, skullFace(), 0.46),
  snake: () =>
    bar('M86 90H40C10 90 10 60 36 58H58C84 58 82 32 60 30', green, 17) +
    cut('M64 14C46 6 20 10 16 26C18 44 44 48 62 42Z', green) +
    fill(disc(36, 22, 6), yellow) +
    dark(disc(35, 22, 3)) +
    line('M16 30 4 36M16 30 6 26', 5, red),
  bloodRain: () => cut(drop(26, 42, 17), red) + cut(drop(74, 46, 17), red) + cut(drop(50, 76, 17), red),
  fangs: () =>
    cut('M4 40C18 20 36 18 50 28C64 18 82 20 96 40C88 70 70 84 50 84S12 70 4 40Z', red) +
    cut('M16 42Q50 34 84 42C76 62 66 68 50 68S24 62 16 42Z', '#5d1f3f', { cut: 0, width: 5 }) +
    cut(soft([26, 39, 42, 37, 34, 66], 2), white, { cut: 0, width: 4 }) +
    cut(soft([58, 37, 74, 39, 66, 66], 2), white, { cut: 0, width: 4 }),
  owl: () =>
    cut('M14 4Q26 16 50 14T86 4C94 24 96 40 92 58C88 82 72 96 50 96S12 82 8 58C4 40 6 24 14 4Z', '#b9805a') +
    each(
      [30, 70],
      (x) => cut(disc(x, 44, 20), yellow, { cut: 0 }) + dark(disc(x, 44, 9)) + fill(disc(x - 4, 40, 3.5), white),
    ) +
    cut(soft([40, 60, 60, 60, 50, 78], 3), orange, { cut: 0, width: 5 }),
  mark: () =>
    cut('M50 97C32 70 14 56 14 36A36 34 0 0 1 86 36C86 56 68 70 50 97Z', red) +
    cut(disc(50, 37, 19), white, { cut: 0, width: 5 }) +
    dark(disc(50, 37, 8)),
  imp: () =>
    cut(
      'M18 44C10 28 10 12 20 3C26 18 36 22 50 22S74 18 80 3C90 12 90 28 82 44C92 72 74 95 50 95S8 72 18 44Z',
      '#b673f0',
    ) + line('M28 46 42 60M42 46 28 60M58 46 72 60M72 46 58 60M38 78Q50 70 62 78', 7),
  dragon: () =>
    cut(
      'M50 96C36 95 32 82 30 70C14 62 6 40 14 4C24 20 34 24 50 24S76 20 86 4C94 40 86 62 70 70C68 82 64 95 50 96Z',
      red,
    ) +
    fill('M24 40 44 52 32 56ZM76 40 56 52 68 56Z', yellow) +
    dark(disc(43, 80, 4, 5)) +
    dark(disc(57, 80, 4, 5)) +
    cut(soft([50, 22, 58, 44, 50, 52, 42, 44], 3), yellow, { cut: 0, width: 5 }),
  deadKing: () =>
    at(10, 22, skullFace(), 0.8) +
    cut(soft([16, 8, 34, 20, 50, 3, 66, 20, 84, 8, 78, 42, 22, 42], 4), yellow, { cut: 4 }),
  deadGuard: () =>
    at(8, 18, skullFace(), 0.84) +
    cut('M6 54C4 20 24 4 50 4S96 20 94 54H80Q50 34 20 54Z', blue) +
    bar('M50 6V36', yellow, 7),
  boneBow: () =>
    at(
      50,
      50,
      line('M-30 -42V42', 5, white) +
        bar('M-30 -42C22 -38 34 -16 34 0S22 38 -30 42', violet, 11) +
        bar('M-46 0H34', white, 8) +
        each([-8, 8], (y) => cut(disc(40, y, 9), white, { cut: 0, width: 5 })) +
        fill(box(28, -6, 14, 12, 2), white),
      0.94,
      -45,
    ),
  jesterBlue: jester(blue),
  jesterYellow: jester(orange),
};

/** A sign around a middle point, `size` wide. */
export const sign = (name: string, x: number, y: number, size: number) =>
  at(x - size / 2, y - size / 2, glyphs[name](), size / 100);
