/** Everything about the player's heroes. */
import { color } from '../../style';
import { backdrop, head, portrait } from '../cast';
import { at, box, each, fill, label, paragraph, solid, title, wrap } from '../draw';
import { bubble, button, campBadge, cell, chip, classBadge, confetti, heroCard, icon, iconAt, level, paper, ribbon, roundButton, row, stars, well } from '../index';
import { burst, dialog, join, muted, plum, who } from '../page';
import { bottomTabs, growth, heading } from './common';

const boom = who('boom');
/** A skill's picture: its sign on a strong colour. */
export const skillIcon = (mark, paint, size = 112, lv = '') =>
  solid(box(3, 3, size - 6, size - 6, size * 0.32), paint, { cut: 7, rim: 5 }) +
  at(size * 0.16, size * 0.15, icon(mark), (size * 0.68) / 100) +
  (lv && at(size / 2 - 23, size - 22, level(lv, { size: 24 })));
const skills = [['target', color.red, '3'], ['fire', '#ffd25e', '2'], ['heart', '#8fd8ff', '1'], ['crown', '#b9b3c4', '']];

const cards = [25, 24, 23, 23, 22, 21, 20, 18, 18, 15, 12, 9, 5, 3, 1, 1];
const rollOrder = [
  'boom', 'pail', 'cluck', 'boo', 'ribbit', 'marina', 'morel', 'cinder', 'twig', 'stump', 'hex', 'meg', 'bubbles', 'crumb', 'nibble', 'jingles',
];
export const roster = join(
  fill('M0 0H750V1334H0Z', '#8fd0f5'),
  fill('M0 0H750V150Q375 250 0 150Z', '#6cbcf0'),
  heading('Heroes'),
  at(12, 232, paper(726, 1040, { radius: 46 })),
  at(36, 158, join(chip('All', 112, true), each([1, 2, 3, 4], (c) => at(42 + c * 82, 0, chip('', 76) + campBadge(38, 27, c, 42))))),
  at(510, 158, chip('Power', 204, false, 'arrowDown')),
  each(rollOrder, (id, i) => {
    const one = who(id);
    return at(
      40 + (i % 4) * 171,
      266 + Math.floor(i / 4) * 232,
      heroCard(head(one), {
        q: one.quality,
        lv: cards[i],
        count: [7, 6, 8, 5, 6, 11, 5, 5, 4, 4, 3, 3, 2, 2, 1, 1][i],
        side: one.camp,
        role: one.class,
        w: 157,
        h: 214,
      }),
    );
  }),
  bottomTabs(1, [4]),
);

const slot = (x, y, mark, lv, q) => at(x, y, cell(mark, '', q, { size: 112 }) + at(30, 88, level(lv, { size: 24 })));
const value = (x, y, mark, name, amount) =>
  at(
    x,
    y,
    row(330, 66) + iconAt(mark, 38, 30, 46) + label(70, 31, name, 25, { paint: muted }) + label(310, 31, amount, 29, { anchor: 'end', strong: true }),
  );

const room = at(0, -358, backdrop('heroes'));
export const hero = join(
  room,
  heading(''),
  title(375, 186, boom.name, 54),
  stars(375, 238, 7, 44, { of: 5 }),
  at(375, 640, portrait(boom), 1.22),
  slot(28, 276, 'bow', '+7', 4),
  slot(28, 410, 'helmet', '+4', 3),
  slot(610, 276, 'armor', '+5', 3),
  slot(610, 410, 'boots', '+2', 2),
  at(22, 558, roundButton('arrowLeft', { size: 80 })),
  at(648, 558, roundButton('arrowRight', { size: 80 })),
  at(-8, 700, paper(766, 700, { radius: 46 })),
  at(262, 666, join(solid(box(3, 3, 220, 62, 28), plum, { cut: 0, cutY: 7, rim: 4 }), iconAt('fist', 42, 32, 50), title(130, 32, '12,480', 34))),
  at(30, 742, join(
    campBadge(28, 30, 1, 54),
    classBadge(90, 30, boom.class, 54),
    label(126, 31, 'Ranger of the Hearth', 26, { strong: true }),
    label(690, 31, 'Level 25 / 60', 27, { anchor: 'end', strong: true }),
  )),
  value(36, 808, 'heart', 'Health', '4,820'),
  value(384, 808, 'sword', 'Attack', '612'),
  value(36, 882, 'shield', 'Armour', '184'),
  value(384, 882, 'wing', 'Speed', '96'),
  at(36, 962, well(678, 150)),
  each(skills, ([mark, paint, lv], i) =>
    at(72 + i * 164, 974, i === 3 ? skillIcon('lock', paint, 108) + label(54, 126, '', 20) : skillIcon(mark, paint, 108, lv)),
  ),
  at(248, 1128, join(
    iconAt('gold', 22, 22, 42),
    label(48, 23, '2,400', 27, { strong: true }),
    iconAt('experience', 158, 20, 46),
    label(186, 23, '800', 27, { strong: true }),
  )),
  at(195, 1176, button('Level up', { size: [360, 116], mark: 'rise' })),
  at(40, 1184, button('Stars', { paint: 'blue', size: [146, 96] })),
  at(564, 1184, button('Equip', { paint: 'blue', size: [146, 96] })),
);

export const levelup = join(
  burst('#6a45b0', 375, 470),
  confetti(750, 900, 40),
  at(45, 92, ribbon(660, 136, 'yellow', 'LEVEL UP!')),
  at(375, 736, portrait(boom, { pose: 'victory' }), 1.16),
  title(250, 810, '25', 76, { paint: '#d9c6f5' }),
  at(330, 764, `<g transform="rotate(90 45 45)">${iconAt('rise', 45, 45, 90)}</g>`),
  title(510, 804, '26', 100, { paint: color.yellow }),
  at(55, 868, paper(640, 298)),
  at(85, 898, growth(580, 'heart', 'Health', '4,820', '5,010')),
  at(85, 978, growth(580, 'sword', 'Attack', '612', '640')),
  at(85, 1058, growth(580, 'shield', 'Armour', '184', '190')),
  at(185, 1184, button('Splendid', { size: 'large' })),
);

const ladder = [
  ['1', 'Hits one enemy for 180 % attack.', true], ['2', 'Damage 220 %.', true], ['3', 'Also stuns for 1 s. Very loud.', true],
  ['4', 'Hits the enemy behind, too.', false],
];
export const skill = join(
  hero,
  dialog({ y: 220, h: 890, name: 'Pension Blast' }, join(
    at(40, 78, skillIcon('target', color.red, 150)),
    at(214, 84, chip('Big blow', 160, true)),
    at(384, 84, chip('100', 120, false, 'lightning')),
    paragraph(216, 168, 'Granny saved up for forty years. She is spending it now.', 390, 26),
    each(ladder, ([lv, text, open], i) =>
      at(36, 262 + i * 118, join(
        row(578, 108, { paint: open ? (i === 2 ? '#fff0b8' : '#fffaf0') : '#e4d6cf' }),
        at(20, 32, level(lv, { size: 30 })),
        paragraph(88, wrap(text, 26, 390, 'strong').length > 1 ? 36 : 52, text, 390, 26, { paint: open ? color.ink : muted, strong: i === 2 }),
        open ? iconAt('check', 532, 50, 54) : iconAt('lock', 532, 44, 48) + label(532, 84, '8 stars', 20, { anchor: 'middle', strong: true }),
      )),
    ),
    at(190, 744, button('Upgrade', { size: [270, 88], paint: 'green' })),
  )),
);

const wanted = (x, y, one, text, done) =>
  at(x, y, join(
    done
      ? heroCard(head(one), { q: one.quality, lv: 1, count: 5, side: one.camp, w: 140, h: 170 })
      : solid(box(3, 3, 134, 164, 26), '#e2cda0', { cut: 0, cutY: -7, width: 4.5, ink: '#9c7350' }) + iconAt('plus', 70, 82, 70),
    label(70, 194, text, 23, { anchor: 'middle', strong: true, paint: muted }),
  ));
export const starup = join(
  burst('#f59a4a', 375, 360),
  heading('Star up', ''),
  at(100, 176, heroCard(head(boom), { q: 4, lv: 25, count: 7, side: 1, w: 210, h: 262 })),
  at(340, 262, `<g transform="rotate(90 40 40)">${iconAt('rise', 40, 40, 92)}</g>`),
  at(440, 176, heroCard(head(boom), { q: 5, lv: 25, count: 8, side: 1, w: 210, h: 262 })),
  at(-8, 480, paper(766, 900, { radius: 46 })),
  title(375, 530, 'Three volunteers, please', 36, { paint: color.ink, edge: 0, drop: 0 }),
  wanted(90, 566, boom, 'Granny Boom', true),
  wanted(305, 566, boom, 'Granny Boom', true),
  wanted(520, 566, who('crumb'), 'Any of the Hearth', true),
  at(28, 792, well(694, 326)),
  each(['boom', 'boom', 'crumb', 'pepper', 'ladle', 'cinder', 'crumb', 'pepper'], (id, i) =>
    at(
      46 + (i % 4) * 168,
      810 + Math.floor(i / 4) * 152,
      heroCard(head(who(id)), { q: who(id).quality, lv: 1, count: i < 2 ? 5 : 4, side: 1, w: 152, h: 140, picked: i < 3 }),
    ),
  ),
  label(375, 1146, 'They join in. It tickles, they say.', 25, { anchor: 'middle', paint: muted }),
  at(185, 1178, button('Star up', { size: 'large', mark: 'violetStar' })),
);

export const starupEnd = join(
  burst('#c9455c', 375, 420),
  confetti(750, 800, 36),
  at(45, 84, ribbon(660, 130, 'yellow', 'A NEW STAR!')),
  at(190, 640, portrait(boom), 0.82),
  at(530, 650, portrait(boom, { pose: 'victory' }), 1),
  at(288, 470, `<g transform="rotate(90 45 45)">${iconAt('rise', 45, 45, 90)}</g>`),
  stars(190, 690, 7, 44),
  stars(530, 690, 8, 60),
  at(45, 748, paper(660, 414)),
  at(75, 778, growth(600, 'heart', 'Health', '4,820', '6,260')),
  at(75, 858, growth(600, 'sword', 'Attack', '612', '795')),
  at(75, 938, growth(600, 'arrowUp', 'Top level', '60', '80')),
  at(
    75,
    1022,
    row(600, 104, { paint: '#fff0b8' }) +
      at(16, 8, skillIcon('target', color.red, 82)) +
      label(116, 34, 'Pension Blast, level 4', 27, { strong: true }) +
      label(116, 68, 'Hits the enemy behind, too.', 24, { paint: muted }),
  ),
  at(185, 1184, button('Wonderful', { size: 'large' })),
);

const marina = who('marina');
const tiers = [
  [5, 'Level 60', true], [6, 'Clam Slam, level 3', false], [8, 'Tidal Manners, level 2', false], [10, 'New look: pearl armour', false],
  [13, 'A crown. Finally.', false],
];
export const preview = join(
  room,
  heading('', ''),
  title(375, 106, marina.name, 54),
  at(580, 66, at(0, 0, campBadge(30, 40, marina.camp, 62) + classBadge(104, 40, marina.class, 62))),
  stars(375, 172, 5, 52),
  at(375, 630, portrait(marina), 1.3),
  at(30, 300, bubble(230, 124, 'Not yours. Yet.', { side: 'right' })),
  at(-8, 690, paper(766, 700, { radius: 46 })),
  title(375, 738, 'With more stars', 36, { paint: color.ink, edge: 0, drop: 0 }),
  each(tiers, ([count, text, open], i) =>
    at(36, 770 + i * 80, join(
      row(678, 74, { paint: open ? '#fff0b8' : '#efe0d2' }),
      stars(112, 34, count, 36),
      label(226, 34, text, 27, { strong: true, paint: open ? color.ink : muted }),
      iconAt(open ? 'check' : 'lock', 632, 33, 46),
    )),
  ),
  at(185, 1184, button('Where to find', { size: 'large', mark: 'search' })),
);
