/** Patterns for pages that come later: an altar, a shop, a hub, a ranking, a board, a hall, an event. */
import { color } from '../../style';
import { backdrop, bosses, flattened, flipped, head, monsters, pets, portrait, scene } from '../cast';
import { at, box, clip, each, fill, label, paragraph, solid, star, stroke, times, title } from '../draw';
import { bar, bubble, button, cell, chip, countdown, dark, dot, frame, icon, iconAt, level, paper, ribbon, roundButton, row, stars, tab, well } from '../index';
import { join, muted, plum, roundHead, who } from '../page';
import { bottomTabs, heading, money, sideEntry } from './common';

const beast = (list, id) => list.find((one) => one.id === id) ?? list[0];

const bella = who('bella');
export const summon = join(
  backdrop('altar'),
  heading('Summon', money(['heroScroll', '14'], ['gem', '2,480'])),
  at(375, 890, portrait(bella, { pose: 'victory' }), 1.2),
  at(95, 158, ribbon(560, 84, 'red', 'Bella Forte is in town')),
  stars(375, 278, 5, 46),
  at(26, 300, countdown('2 d 14 h')),
  at(628, 292, roundButton('info', { size: 78 })),
  at(75, 952, join(
    dark(600, 84, 34, 0.82),
    label(300, 26, 'A red hero for certain in 23 more', 26, { anchor: 'middle', strong: true, paint: color.paper }),
    at(40, 46, bar(520, 24, 0.54, 'red')),
  )),
  at(40, 1070, button('1×', { paint: 'blue', size: [310, 128] })),
  at(380, 1070, button('10×', { size: [330, 128] })),
  each(
    [[195, '1'], [545, '10']],
    ([x, amount]) => at(x - 62, 1208, join(dark(124, 50, 25, 0.82), iconAt('heroScroll', 34, 24, 48), title(82, 25, amount, 30))),
  ),
  label(375, 1296, 'Every chance is listed behind the i.', 22, { anchor: 'middle', paint: '#e6d8ff' }),
);

const wares = [
  ['heroScroll', '', 4, 'Scroll', 'gem', '250'],
  ['experience', '5K', 2, 'Stardust', 'gold', '80K'],
  ['shard', '×10', 3, 'Any hero', 'gem', '180'],
  ['potion', '×5', 2, 'Red juice', 'gold', '24K'],
  ['helmet', '', 4, 'Used helmet', 'gem', '320'],
  ['ore', '×20', 2, 'Shiny ore', 'gold', '35K'],
];
export const shop = join(
  fill('M0 0H750V1334H0Z', '#d9a679'),
  at(0, -330, backdrop('shop')),
  heading('Shop'),
  at(590, 560, portrait(who('nibble')), 1.05),
  at(110, 180, bubble(370, 130, 'All fresh! The cheese is only 300 years old.', { side: 'right' })),
  at(30, 420, tab('Bazaar', 200, true)),
  at(226, 420, tab('Guild', 170)),
  at(392, 420, tab('Arena', 170)),
  at(12, 494, paper(726, 780, { radius: 40 })),
  fill('M36 490H224V520H36Z', color.paper),
  at(44, 524, countdown('New goods in 3:12:45')),
  at(500, 516, button('20', { paint: 'blue', size: [206, 62], mark: 'refresh' })),
  each(wares, ([mark, amount, q, name, coin, price], i) =>
    at(42 + (i % 3) * 226, 594 + Math.floor(i / 3) * 300, join(
      row(214, 286),
      label(107, 30, name, 26, { anchor: 'middle', strong: true }),
      at(41, 52, cell(mark, amount, q, { size: 132 })),
      at(14, 200, button(price, { paint: 'green', size: [186, 70], mark: coin })),
      i === 4 && at(0, 128, solid(star(30, 30, 42, 33, 10, 4), color.red, { cut: 4 }) + title(30, 30, '-40%', 21, { turn: -8 })),
    )),
  ),
  bottomTabs(4),
);

/** A picture with a name that leads somewhere. */
const card = (y, land, shift, name, note, figure, { shut = '', news = '' } = {}) =>
  at(24, y, join(
    fill(box(0, 0, 702, 212, 38), '#c58a4e'),
    clip(
      box(4, 4, 694, 196, 34),
      at(-24, shift, flattened(land, () => (land === 'arena' ? backdrop(land) : scene(land)))) +
        figure +
        (shut ? fill('M0 0H702V212H0Z', color.night, 'opacity=".62"') : fill('M0 0H330Q410 110 330 212H0Z', '#3b2360', 'opacity=".8"')),
    ),
    stroke(box(4, 4, 694, 196, 34), color.ink, 4),
    stroke(box(0, 0, 702, 212, 38), color.ink, 6),
    title(34, 72, name, 42, { anchor: 'start', max: 290 }),
    paragraph(36, 122, note, 290, 25, { paint: '#f0e2ff' }),
    shut && iconAt('lock', 600, 88, 84) + title(600, 158, shut, 26),
    news && dot(690, 14, news),
  ));
const figureAt = (x, y, one, size, pose) => at(x, y, portrait(one, { pose }), size);
export const modes = join(
  fill('M0 0H750V1334H0Z', '#7d5cb8'),
  fill('M0 0H750V150Q375 210 0 150Z', '#9a7ad0'),
  heading('Adventures'),
  card(
    184,
    'castle',
    -480,
    'Too Many Stairs',
    'Floor 38 of 200. No lift.',
    figureAt(430, 186, who('stump'), 0.5, 'walk') + at(600, 186, flipped(portrait(beast(monsters, 'rattles'))), 0.52),
    { news: '!' },
  ),
  card(
    412,
    'arena',
    -390,
    'Arena',
    'Rank 212. Two fights free.',
    figureAt(450, 186, who('marina'), 0.52, 'idle') + at(610, 186, flipped(portrait(who('jingles'))), 0.52),
    { news: '2' },
  ),
  card(640, 'volcano', -470, 'Lord Scorch', 'He grills. Bring the guild.', at(560, 200, flipped(portrait(beast(bosses, 'scorch'))), 0.42)),
  card(868, 'islands', -480, 'Lost Luggage', 'Find bags. Ask nothing.', figureAt(520, 186, who('meg'), 0.54, 'idle')),
  card(1096, 'snow', -480, 'Cold Feet', 'A race for penguins.', at(470, 186, portrait(who('waddles')), 0.5), { shut: 'Stage 4-5' }),
);

const podium = [
  [375, 530, 1, 'Ketchup', 'cluck', '912,400', color.yellow, 230],
  [150, 564, 2, 'Aunt Olga', 'morel', '884,150', '#cfdce8', 194],
  [600, 566, 3, 'zZz', 'nap', '861,020', '#e8a06a', 174],
];
const chasers = [
  ['Sir Lunch', 'ribbit', '802,300'], ['Pixel', 'twig', '790,880'], ['Mo', 'boo', '777,777'], ['Tuesday', 'hex', '701,430'],
  ['Old Tom', 'brr', '698,200'],
];
const place = (y, rank, [name, id, power], own) =>
  at(36, y, join(
    row(678, 96, { paint: own ? '#fff0b8' : '#fffaf0' }),
    title(50, 45, rank, 32, { max: 70 }),
    at(94, 5, roundHead(who(id), 82)),
    label(194, 45, name, 29, { strong: true }),
    iconAt('fist', 500, 44, 42),
    label(656, 45, power, 29, { anchor: 'end', strong: true }),
  ));
export const ranking = join(
  at(0, -140, backdrop('arena')),
  heading('Ranking', ''),
  at(470, 70, chip('Power', 130, true)),
  at(606, 70, chip('Stage', 124)),
  each([podium[1], podium[2], podium[0]], ([x, y, rank, name, id, power, paint, height]) =>
    join(
      solid(box(x - 104, y, 208, height, 14), paint, { cut: 10, rim: 6, width: 6 }),
      title(x, y + 52, String(rank), 72),
      at(x, y + 4, portrait(who(id), { pose: 'idle' }), rank === 1 ? 0.92 : 0.74),
      rank === 1 && iconAt('crown', x - 4, y - 356, 84, -6),
      label(x, y + 110, name, 27, { anchor: 'middle', strong: true }),
      label(x, y + 140, power, 23, { anchor: 'middle', strong: true, paint: muted }),
    ),
  ),
  at(-8, 728, paper(766, 700, { radius: 46 })),
  each(chasers.slice(0, 4), (one, i) => place(762 + i * 104, String(i + 4), one)),
  fill('M-5 1186H755V1340H-5Z', plum) + stroke('M-5 1186H755', color.ink, 6),
  place(1208, '212', ['Biscuit (you)', 'pail', '48,210'], true),
);

const favourite = pets[0];
export const petBoard = join(
  at(0, -358, backdrop('heroes')),
  heading('Pets', money(['food', '84'], ['gem', '2,480'])),
  title(375, 186, favourite.name ?? 'Puff', 54),
  stars(375, 238, 3, 42, { of: 5 }),
  at(375, 628, portrait(favourite), 1.45),
  at(40, 320, bubble(220, 124, 'Hic. Sorry. Fire.', { side: 'right' })),
  at(-8, 700, paper(766, 700, { radius: 46 })),
  at(
    36,
    736,
    row(678, 116, { paint: '#fff0b8' }) +
      at(16, 10, roundHead(favourite, 92)) +
      label(126, 36, 'Level 12', 28, { strong: true }) +
      label(126, 74, 'Every 10 s: burns the two in front', 25, { paint: muted }) +
      at(470, 18, bar(188, 35, 0.6, 'yellow', { text: '36/60' })),
  ),
  at(36, 870, well(678, 270)),
  each([...pets.slice(0, 6), null, null], (pet, i) =>
    at(
      60 + (i % 4) * 160,
      884 + Math.floor(i / 4) * 124,
      pet
        ? frame(150, 116, [4, 3, 4, 2, 3, 2][i], at(29, 18, head(pet), 0.92)) + at(-4, -4, level(String([12, 9, 7, 7, 3, 1][i]), { size: 24 }))
        : frame(150, 116, 1, at(37, 16, icon('egg'), 0.76), { grey: true }) + iconAt('lock', 75, 62, 50),
    ),
  ),
  at(185, 1176, button('Feed', { size: 'large', mark: 'food' })),
);

const sitters = [['crumb', 150, 830, 0.74], ['bella', 606, 834, 0.76], ['spore', 290, 812, 0.7], ['boo', 470, 806, 0.68]];
export const guild = join(
  backdrop('guild'),
  at(20, 60, roundButton('back', { size: 76 })),
  at(112, 56, join(
    dark(612, 112, 32, 0.8),
    iconAt('guild', 62, 56, 96),
    title(122, 40, 'The Late Risers', 36, { anchor: 'start' }),
    label(122, 82, 'Level 7, 28 of 30 members', 25, { paint: '#f0e2ff', strong: true }),
  )),
  each(sitters, ([id, x, y, size]) => at(x, y, x > 375 ? flipped(portrait(who(id))) : portrait(who(id)), size)),
  at(150, 478, bubble(300, 124, 'Has anyone fed the fireplace?')),
  at(14, 210, sideEntry('friends', 'Members')),
  at(14, 334, sideEntry('shop', 'Shop')),
  at(642, 210, sideEntry('tasks', 'Chores', { news: '3' })),
  at(642, 334, sideEntry('book', 'Skills')),
  at(24, 950, join(
    solid(box(3, 3, 696, 208, 38), '#b1244f', { cut: 0, cutY: 12, rim: 5, width: 6 }),
    at(590, 196, flipped(portrait(beast(bosses, 'gulp'))), 0.44),
    title(36, 50, 'King Gulp wobbles again', 32, { anchor: 'start', max: 430 }),
    at(36, 84, bar(420, 38, 0.42, 'red', { text: '42 %' })),
    label(38, 158, 'Prize for all: 12 gold keys', 25, { paint: '#ffe0d6', strong: true }),
  )),
  at(185, 1182, button('To the table', { size: 'large', mark: 'battle' })),
  at(40, 1190, roundButton('chat', { size: 98 })),
  dot(128, 1200, '9'),
  at(612, 1190, roundButton('gift', { size: 98 })),
);

const errands = [
  ['Win 5 fights', 5, 5, 'gem', '×50', 4],
  ['Pull 20 turnips', 14, 20, 'ticket', '×2', 3],
  ['Feed a pet', 1, 1, 'food', '×10', 1],
  ['Spend 1,000 stamina', 640, 1000, 'heroScroll', '×1', 4],
];
export const event = join(
  at(0, -480, scene('meadow')),
  heading('', money(['ticket', '12'], ['gem', '2,480'])),
  at(150, 470, portrait(who('pepper')), 0.7),
  at(600, 474, flipped(portrait(beast(bosses, 'grumbo'))), 0.42),
  each([[330, 448, 0.54], [420, 470, 0.62]], ([x, y, size]) => at(x, y, flipped(portrait(monsters[0], { pose: 'hurt' })), size)),
  at(75, 140, ribbon(600, 104, 'red', 'TURNIP WEEK')),
  at(-8, 486, paper(766, 900, { radius: 46 })),
  at(
    30,
    520,
    times(7, (i) =>
      at(i * 99, 0, join(
        solid(box(3, 3, 90, 96, 26), i === 2 ? color.yellow : i < 2 ? '#cdeeb0' : '#efe0d2', {
          cut: 0,
          cutY: 8,
          width: i === 2 ? 5.5 : 4,
          ink: i === 2 ? color.ink : '#9c7350',
        }),
        label(48, 28, 'Day', 22, { anchor: 'middle', strong: true }),
        title(48, 64, String(i + 1), 36),
        i < 2 && iconAt('check', 76, 82, 40),
        i > 2 && iconAt('lock', 78, 84, 34),
        i === 2 && dot(86, 10),
      )),
    ),
  ),
  each(errands, ([text, done, all, mark, amount, q], i) =>
    at(30, 640 + i * 136, join(
      row(690, 126),
      at(14, 8, cell(mark, amount, q, { size: 104 })),
      label(138, 38, text, 28, { strong: true }),
      at(138, 62, bar(310, 35, done / all, done === all ? 'green' : 'blue', { text: `${done}/${all}` })),
      at(482, 26, done === all ? button('Take', { paint: 'green', size: [190, 74] }) : button('Go', { paint: 'blue', size: [190, 74] })),
    )),
  ),
  at(185, 1194, button('Take all', { size: 'large', mark: 'gift' })),
);
