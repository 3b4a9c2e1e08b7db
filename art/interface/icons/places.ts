/** Menu entries and places. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, spark, star, stroke, times } from '../draw';

const stone = '#d8cfe0';
const wood = '#b9713a';

const person = (x: number, y: number, skin: string, cloth: string, size = 1) =>
  at(
    x,
    y,
    solid('M-30 40C-30 12 -16 4 0 4S30 12 30 40Z', cloth, { cut: 6 }) +
      solid(disc(0, -14, 21), skin, { cut: 5 }) +
      fill(disc(-7, -13, 3), color.ink) +
      fill(disc(8, -13, 3), color.ink) +
      stroke('M-5 -4Q1 1 7 -4', color.ink, 3),
    size,
  );

const tower = (x: number, y: number, w: number, h: number, roof: string) =>
  solid(box(x, y, w, h, 3), stone, { cut: 5 }) +
  solid(soft([x - 6, y + 3, x + w / 2, y - 26, x + w + 6, y + 3], 4), roof, { cut: 5 });

const gearWheel =
  solid(star(50, 50, 46, 35, 8, 5), '#a9b9ca', { cut: 6, rim: 4 }) + solid(disc(50, 50, 15), color.paper, { cut: 0 });

export const places = {
  map: () =>
    solid(soft([6, 22, 34, 10, 66, 22, 94, 10, 94, 78, 66, 90, 34, 78, 6, 90], 4), '#fbe3ac', {
      cut: 0,
      over: fill('M34 0H66V100H34Z', '#e6c380'),
    }) +
    stroke('M18 68Q30 50 46 58T74 38', color.red, 5, 'stroke-dasharray="8 9"') +
    rod('M68 26 82 40M82 26 68 40', color.red, 5, 0),
  mail: () =>
    solid(box(5, 18, 90, 66, 10), color.paper, { cut: 7 }) +
    solid('M8 24Q50 78 92 24Q88 18 82 18H18Q12 18 8 24Z', '#ffe7b8', { cut: 0, cutY: 5 }) +
    solid(disc(50, 52, 13), color.red, { cut: 4, width: 4.5 }),
  friends: () => person(68, 50, '#ffd6ae', color.green, 0.86) + person(36, 54, '#ffcf9e', color.blue, 1.02),
  guild: () =>
    solid('M16 6H84V70L50 94 16 70Z', color.violet, { cut: 7 }) +
    rod('M8 8H92', wood, 8, 5) +
    solid(soft([32, 34, 42, 46, 50, 28, 58, 46, 68, 34, 64, 64, 36, 64], 3), color.yellow, { cut: 4, width: 4 }),
  chat: () =>
    solid(
      'M50 10C78 10 94 24 94 44S78 78 50 78C46 78 40 78 36 76L16 92 20 70C10 64 6 54 6 44C6 24 22 10 50 10Z',
      color.paper,
      { cut: 7 },
    ) + each([30, 50, 70], (x) => fill(disc(x, 44, 6), color.ink)),
  shop: () =>
    solid(box(14, 44, 72, 48, 5), '#fbe3ac', { cut: 6 }) +
    solid(box(24, 58, 22, 34, 3), wood, { cut: 4, width: 4 }) +
    solid(box(54, 58, 24, 18, 3), '#8fd8ff', { cut: 4, width: 4 }) +
    times(4, (i) =>
      solid(
        `M${10 + i * 20} 14H${30 + i * 20}L${30 + i * 20 + (i > 1 ? 3 : -1)} 44A10.5 11 0 0 1 ${10 + i * 20 + (i > 2 ? 2 : i > 0 ? 0 : -4)} 44Z`,
        i % 2 ? color.paper : color.red,
        { cut: 0, width: 4.5 },
      ),
    ) +
    solid(box(8, 8, 84, 12, 5), light(color.red, 0.15), { cut: 0 }),
  backpack: () =>
    rod('M34 20C34 0 66 0 66 20', wood, 7, 4.5) +
    solid('M18 44C18 22 32 14 50 14S82 22 82 44V84Q82 93 72 93H28Q18 93 18 84Z', '#e08b45', { cut: 8 }) +
    solid(box(28, 58, 44, 28, 8), light('#e08b45', 0.2), { cut: 5, width: 4.5 }) +
    solid('M18 44C18 26 30 20 50 20S82 26 82 44Q50 60 18 44Z', light('#e08b45', 0.25), {
      cut: 0,
      cutY: 5,
      width: 4.5,
    }) +
    solid(box(43, 44, 14, 20, 5), color.yellow, { cut: 3, width: 4 }),
  city: () =>
    tower(12, 44, 20, 46, color.blue) +
    tower(68, 44, 20, 46, color.blue) +
    solid(box(28, 42, 44, 50, 3), stone, { cut: 6 }) +
    solid(soft([22, 46, 50, 8, 78, 46], 5), color.red, { cut: 6 }) +
    solid('M40 92V74A10 10 0 0 1 60 74V92Z', wood, { cut: 4, width: 4.5 }) +
    fill(disc(50, 56, 5), color.ink),
  heroes: () =>
    solid('M12 58C10 26 30 12 50 12S90 26 88 58L80 90H20Z', '#ffcf9e', { cut: 7 }) +
    solid('M8 54C6 18 30 4 50 4S94 18 92 54L66 48 60 56H40L34 48Z', color.blue, { cut: 6, rim: 4 }) +
    solid(soft([43, 2, 57, 2, 56, 44, 50, 52, 44, 44], 4), color.yellow, { cut: 3, width: 4 }) +
    fill(disc(37, 66, 5, 7), color.ink) +
    fill(disc(63, 66, 5, 7), color.ink) +
    stroke('M40 80Q52 86 62 78', color.ink, 4),
  tasks: () =>
    solid(box(16, 12, 68, 82, 9), wood, { cut: 5 }) +
    solid(box(25, 24, 50, 61, 4), color.paper, { cut: 0, width: 4 }) +
    solid(box(34, 5, 32, 18, 7), color.yellow, { cut: 4 }) +
    stroke('M33 42 38 47 46 36M33 64 38 69 46 58', '#4fae2c', 5.5) +
    stroke('M54 43H66M54 65H66', color.paperEdge, 5.5),
  calendar: () =>
    solid(box(10, 16, 80, 76, 10), color.paper, { cut: 6 }) +
    solid('M10 42V26Q10 16 20 16H80Q90 16 90 26V42Z', color.red, { cut: 0, cutY: 4 }) +
    rod('M30 8V24M70 8V24', '#cfdce8', 6, 4) +
    solid(star(50, 67, 19), color.yellow, { cut: 3, width: 4 }),
  events: () =>
    solid(star(50, 50, 47, 36, 12, 5), color.red, { cut: 6 }) +
    solid(disc(50, 50, 27), color.yellow, { cut: 5, width: 4 }) +
    fill(soft([45, 32, 55, 32, 53, 54, 47, 54], 3), color.ink) +
    fill(disc(50, 62, 5), color.ink),
  settings: () => gearWheel,
  sound: () =>
    solid(soft([8, 36, 26, 36, 52, 12, 52, 88, 26, 64, 8, 64], 5), color.blue, { cut: 6 }) +
    rod('M66 36Q74 50 66 64M78 24Q94 50 78 76', color.paper, 6, 4),
  mute: () =>
    solid(soft([8, 36, 26, 36, 52, 12, 52, 88, 26, 64, 8, 64], 5), '#a9b9ca', { cut: 6 }) +
    rod('M66 38 90 62M90 38 66 62', color.red, 8, 4),
  music: () =>
    rod('M36 74V20L80 12V66', color.violet, 10, 5) +
    solid(disc(27, 76, 16, 13), color.violet, { cut: 5 }) +
    solid(disc(71, 68, 16, 13), color.violet, { cut: 5 }) +
    stroke('M36 36 80 28', color.violet, 9),
  language: () =>
    solid(disc(50, 50, 44), color.blue, {
      cut: 7,
      over: fill(
        'M16 22C30 10 46 16 44 28S26 40 28 50S10 52 4 44ZM58 40C72 32 92 40 98 52S80 84 66 80S66 64 58 58S50 46 58 40ZM60 6 82 14 74 26 60 20Z',
        color.green,
      ),
    }) + spark(28, 26, 12),
  help: () =>
    solid(disc(50, 50, 44), color.blue, { cut: 7, rim: 5 }) +
    rod('M36 38C36 20 66 20 66 38C66 50 50 50 50 62', color.white, 9, 3.5) +
    solid(disc(50, 76, 6.5), color.white, { cut: 0, width: 3.5 }),
  camera: () =>
    solid(soft([70, 40, 94, 24, 94, 80, 70, 64], 5), shade(color.blue, 0.2), { cut: 4 }) +
    solid(box(5, 32, 68, 50, 11), color.blue, { cut: 7 }) +
    solid(disc(24, 22, 14), '#cfdce8', { cut: 4 }) +
    solid(disc(53, 22, 14), '#cfdce8', { cut: 4 }) +
    fill(soft([31, 44, 51, 57, 31, 70], 4), color.white),
  ranking: () =>
    solid(box(6, 52, 30, 40, 5), '#cfdce8', { cut: 5 }) +
    solid(box(64, 62, 30, 30, 5), '#e39a63', { cut: 5 }) +
    solid(box(34, 34, 32, 58, 5), color.yellow, { cut: 5 }) +
    solid(star(50, 18, 17), color.red, { cut: 3 }),
  tower: () =>
    solid(soft([24, 92, 30, 36, 70, 36, 76, 92], 3), stone, { cut: 7 }) +
    solid(
      soft([18, 14, 32, 14, 32, 22, 43, 22, 43, 14, 57, 14, 57, 22, 68, 22, 68, 14, 82, 14, 78, 42, 22, 42], 3),
      light(stone, 0.2),
      { cut: 5 },
    ) +
    solid('M40 92V76A10 10 0 0 1 60 76V92Z', wood, { cut: 3, width: 4 }) +
    fill(box(45, 50, 10, 15, 5), color.ink),
  cave: () =>
    solid('M4 90C2 60 14 50 22 34S44 8 58 14S78 34 84 48S98 72 96 90Z', '#a08bb8', { cut: 8 }) +
    solid('M26 90C24 62 34 48 50 48S76 62 74 90Z', '#4a2a55', { cut: 0 }) +
    fill(disc(42, 70, 5, 6), color.yellow) +
    fill(disc(58, 70, 5, 6), color.yellow),
  portal: () =>
    solid(disc(50, 48, 38, 44), stone, { cut: 7 }) +
    solid(disc(50, 49, 26, 32), color.violet, { cut: 5, width: 4 }) +
    stroke('M50 30C66 30 66 56 52 58S40 42 50 42', '#f0d8ff', 5) +
    solid(box(10, 80, 80, 14, 6), stone, { cut: 0, cutY: 5 }),
  altar: () =>
    solid(soft([20, 92, 28, 62, 72, 62, 80, 92], 4), stone, { cut: 6 }) +
    solid(box(10, 52, 80, 17, 6), light(stone, 0.2), { cut: 0, cutY: 5 }) +
    solid(star(50, 27, 24, 9, 4, 2), color.yellow, { cut: 4 }),
  arena: () =>
    solid('M4 40Q50 10 96 40L88 88Q50 98 12 88Z', '#f0c78a', { cut: 7 }) +
    solid(disc(50, 42, 40, 17), '#d9905a', { cut: 0 }) +
    fill(disc(50, 46, 32, 11), '#f7dcae') +
    each([26, 44, 62], (x) => fill(`M${x} 84V74A6 7 0 0 1 ${x + 12} 74V84Z`, color.ink)),
  bell: () =>
    solid(disc(50, 84, 11), color.yellow, { cut: 3 }) +
    solid('M50 8C74 8 78 28 78 46C78 62 90 68 90 78H10C10 68 22 62 22 46C22 28 26 8 50 8Z', color.yellow, { cut: 8 }) +
    spark(36, 28, 14, -75, 6),
};
