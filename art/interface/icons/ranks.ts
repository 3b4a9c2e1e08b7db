/** Badges that grow with the rank, medals, guild banners. Fields of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, clip, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { glyphs } from './glyphs';
import { inset } from './inset';

const { white, yellow, red, green, blue, violet, orange, ink } = color;
const steel = '#dbe6f2';
const crown = (x: number, y: number, size: number, paint = yellow) =>
  at(
    x - size / 2,
    y - size / 2,
    solid(soft([8, 28, 30, 46, 50, 12, 70, 46, 92, 28, 84, 86, 16, 86], 6), paint, { cut: 7, width: 500 / size }),
    size / 100,
  );
const both = (content: string) => `${content}<g transform="translate(100 0) scale(-1 1)">${content}</g>`;

/** The colours of the arena's badges, from the lowest: wood, then metals, then jewels. */
const arena = [
  '#b98a62',
  '#a9a3b8',
  '#d98a52',
  '#b8c6d8',
  '#ffc431',
  '#5fcf8f',
  '#48aef5',
  '#a06bf0',
  '#f2625a',
  '#ff9a2b',
];
/** A badge of the arena: 3 and 4 have swords, 5 and higher ones wings, 8 and higher ones a crown, and 10 has rays. */
export const arenaBadge = (n: number) => {
  const paint = arena[(n - 1) % arena.length];
  const wing = 'M34 40C22 30 10 30 1 18C-2 40 6 52 12 56C12 66 22 74 34 74Z';
  const blades = each([-42, 42], (turn) =>
    at(
      50,
      46,
      rod('M0 34V50', red, 8, 4.5) +
        solid(soft([0, -58, 11, -44, 9, 30, -9, 30, -11, -44], 3), steel, { cut: 4 }) +
        solid(box(-17, 27, 34, 10, 4), yellow, { cut: 0 }),
      1,
      turn,
    ),
  );
  return inset(
    (n >= 10 ? solid(star(50, 52, 50, 38, 12, 3), yellow, { cut: 0 }) : '') +
      (n >= 3 && n < 5 ? blades : '') +
      (n >= 5 ? both(solid(wing, n >= 8 ? '#fff0c0' : white, { cut: 5 }) + stroke('M10 52Q22 54 30 50', ink, 4)) : '') +
      solid('M50 14C59 22 70 23 80 22C82 56 72 80 50 94C28 80 18 56 20 22C30 23 41 22 50 14Z', paint, {
        cut: 7,
        rim: 5,
      }) +
      fill('M50 28C56 32 62 34 69 33C70 56 64 72 50 81C36 72 30 56 31 33C38 34 44 32 50 28Z', shade(paint, 0.32)) +
      [
        [],
        [[50, 56, 13]],
        [
          [40, 50, 10],
          [60, 50, 10],
        ],
        [
          [50, 44, 10],
          [39, 61, 10],
          [61, 61, 10],
        ],
      ][((n - 1) % 3) + 1]
        .map(([x, y, r]) => fill(star(x, y, r), light(paint, 0.75)))
        .join('') +
      (n >= 8 ? crown(50, 13, 40, n === 9 ? steel : yellow) : ''),
    0.93,
  );
};

const skies = ['#9fd8a0', '#8fd3ff', '#6fa8f0', '#ffb46b', '#f07f8f', '#9b6bd8', '#3f3a86'];
const metals = ['#b98a62', '#a9b3c6', '#d98a52', '#dbe6f2', '#ffc431', '#ff9a2b', '#f2625a'];
/** The badge of a stage of the pinnacle: the higher the stage, the more mountains, and the later the time of day. */
export const peakBadge = (n: number) => {
  const i = (n - 1) % 7;
  const frame = soft([50, 2, 93, 26, 93, 74, 50, 98, 7, 74, 7, 26], 8);
  const inner = soft([50, 17, 80, 34, 80, 67, 50, 84, 20, 67, 20, 34], 5);
  const peak = (x: number, top: number, w: number) =>
    fill(soft([x, top, x + w, 90, x - w, 90], 2), i > 4 ? '#c9b6f5' : '#5f6a9c') +
    fill(soft([x, top, x + w * 0.36, top + 15, x, top + 11, x - w * 0.36, top + 15], 1), white);
  return inset(
    solid(frame, metals[i], { cut: 7, rim: 5 }) +
      clip(
        inner,
        fill('M0 0H100V100H0Z', skies[i]) +
          (i > 4
            ? each(
                [
                  [34, 36],
                  [66, 38],
                  [58, 28],
                ],
                ([x, y]) => fill(star(x, y, 4.5), '#fff0a8'),
              )
            : fill(disc(66, 36, 7), '#fff6c9')) +
          [
            peak(50, 44, 40),
            peak(64, 52, 28) + peak(40, 38, 34),
            peak(27, 48, 24) + peak(75, 48, 24) + peak(50, 30, 32),
          ][Math.min(2, Math.floor(i / 2))],
      ) +
      stroke(inner, ink, 4.5) +
      (i >= 3
        ? each(i >= 5 ? [28, 50, 72] : [50], (x) =>
            solid(star(x, x === 50 ? 92 : 84, 11), yellow, { cut: 0, width: 4.5 }),
          )
        : '') +
      (i === 6 ? crown(50, 9, 36) : ''),
    0.9,
    0,
    1,
  );
};

const laurel = (paint: string) =>
  both(
    each(
      [
        [22, 80, 60],
        [11, 62, 30],
        [10, 42, 4],
        [18, 24, -24],
      ],
      ([x, y, turn]) =>
        at(x, y, solid('M0 12C-11 4 -9 -8 0 -14C9 -8 11 4 0 12Z', paint, { cut: 3, width: 4.5 }), 1, turn - 20),
    ),
  );
const digits: Record<number, string> = {
  1: 'M42 40 52 32V70',
  2: 'M40 42C42 28 62 30 60 44C58 54 44 58 40 70H62',
  3: 'M40 36C46 28 62 30 60 42C58 50 50 50 48 50C54 50 64 52 61 62C58 73 44 73 39 66',
};
export const place = (n: number) => {
  const paint = ['#ffc431', '#c3d0e0', '#e08f5a'][n - 1];
  return inset(
    laurel(light(paint, 0.2)) +
      solid(disc(50, 51, 31), paint, { cut: 6, rim: 5 }) +
      at(8, n === 1 ? 13 : 8, rod(digits[n], white, 9, 5), 0.84) +
      (n === 1 ? crown(50, 11, 36, red) : ''),
    0.96,
    0,
    4,
  );
};

/** Divisions of the festival's ranking: a rosette with one more fold each. */
export const division = (n: number) => {
  const paint = ['#a9b3c6', green, blue, violet, orange, red, '#ff7fc0', '#35c4b8'][(n - 1) % 8];
  const folds = 1 + ((n - 1) % 3);
  return (
    solid(soft([30, 56, 50, 66, 38, 98, 28, 88, 14, 92], 3), shade(paint, 0.2), { cut: 4 }) +
    solid(soft([70, 56, 50, 66, 62, 98, 72, 88, 86, 92], 3), shade(paint, 0.2), { cut: 4 }) +
    solid(star(50, 42, 41, 33, 7 + (n % 8), 4), paint, { cut: 6, rim: 4 }) +
    solid(disc(50, 42, 23), '#fff1cf', { cut: 4, width: 4.5 }) +
    each(
      Array.from({ length: folds }, (_, i) => 46 + (i - (folds - 1) / 2) * 9),
      (y) => stroke(`M39 ${y}l11 -8 11 8`, paint, 6),
    )
  );
};

/** The cloths that a guild can choose for its banner: outline and colour. */
const cloths = [
  ['M14 6H86V70L50 95 14 70Z', violet],
  ['M14 6H86V92L50 74 14 92Z', red],
  ['M50 4C62 13 76 15 89 13C91 52 79 78 50 95C21 78 9 52 11 13C24 15 38 13 50 4Z', blue],
  [disc(50, 50, 44), green],
  [soft([50, 3, 92, 27, 92, 73, 50, 97, 8, 73, 8, 27], 6), orange],
  [soft([50, 2, 98, 50, 50, 98, 2, 50], 10), '#35c4b8'],
  ['M14 6H86V84Q74 96 62 84Q50 96 38 84Q26 96 14 84Z', '#ff7fb0'],
  [box(8, 8, 84, 84, 20), '#5b5f8a'],
];
export const guildCloth = (n: number) => {
  const [d, paint] = cloths[(n - 1) % 8];
  return (
    solid(d, paint, { cut: 7, rim: 5 }) +
    clip(d, stroke(d, light(paint, 0.5), 19) + stroke(d, paint, 13)) +
    stroke(d, ink, 5)
  );
};
const animals = {
  lion: () =>
    solid(star(50, 52, 47, 38, 11, 6), '#e07f35', { cut: 6 }) +
    solid(disc(50, 54, 28), '#ffc76b', { cut: 5, width: 4.5 }) +
    fill(disc(40, 50, 4, 5), ink) +
    fill(disc(60, 50, 4, 5), ink) +
    fill(soft([44, 59, 56, 59, 50, 66], 2), ink) +
    stroke('M50 64Q44 74 38 68M50 64Q56 74 62 68', ink, 4),
  frog: () =>
    solid(disc(27, 28, 17), green, { cut: 4 }) +
    solid(disc(73, 28, 17), green, { cut: 4 }) +
    solid('M4 58C6 34 26 28 50 28S94 34 96 58C94 82 74 90 50 90S6 82 4 58Z', green, { cut: 7 }) +
    each([27, 73], (x) => fill(disc(x, 28, 9), white) + fill(disc(x, 28, 4.5), ink)) +
    stroke('M20 60Q50 82 80 60', ink, 6),
  cat: () =>
    solid('M14 8 38 24Q50 20 62 24L86 8C94 34 96 50 90 66C82 86 66 92 50 92S18 86 10 66C4 50 6 34 14 8Z', '#6a6f96', {
      cut: 7,
      rim: 3,
    }) +
    fill(disc(32, 52, 9, 11), yellow) +
    fill(disc(68, 52, 9, 11), yellow) +
    fill(disc(32, 52, 3, 10), ink) +
    fill(disc(68, 52, 3, 10), ink) +
    fill(soft([44, 66, 56, 66, 50, 73], 2), '#ff9fb5') +
    stroke('M50 72V78M20 70 4 66M20 76 6 80M80 70 96 66M80 76 94 80', ink, 4),
  anchor: () =>
    inset(
      rod('M50 26V88M28 40H72M10 58C12 80 30 90 50 90S88 80 90 58', steel, 11, 5) + rod(disc(50, 16, 9), steel, 7, 5),
      0.95,
    ),
  goose: () =>
    solid(
      'M26 4C50 -2 58 14 54 36C52 52 94 48 94 68C90 88 68 94 46 92C22 90 18 72 26 54C34 38 34 30 30 26L6 30Q2 20 18 14Z',
      white,
      {
        cut: 7,
        deep: '#c6d2ec',
      },
    ) +
    solid(soft([18, 14, 2, 22, 4, 32, 28, 28], 4), orange, { cut: 3, width: 4.5 }) +
    fill(disc(36, 17, 4), ink) +
    stroke('M48 66Q66 80 84 66', ink, 5),
};
const emblems = [
  animals.lion,
  animals.frog,
  animals.cat,
  animals.anchor,
  animals.goose,
  glyphs.mushroom,
  glyphs.deadKing,
  glyphs.dragon,
];
export const guildSign = (n: number) => emblems[(n - 1) % 8]();

/** Medals for the first three. */
export const ranks = { place1: () => place(1), place2: () => place(2), place3: () => place(3) };
