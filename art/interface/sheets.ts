/** The kit, the icons and the logo on one page each: [name, width, height, drawing]. */
import { color } from '../style';
import { bar, campBadge, cell, chapterBar, classBadge, classes, countdown, dot, heroCard, level, pill, stars } from './badges';
import { head } from './cast';
import { button, checkbox, chip, close, finger, input, roundButton, slider, tab, toggle } from './controls';
import { at, each, fill, label, title } from './draw';
import { icon, iconAt, iconGroups } from './icons';
import { logo } from './logo';
import { bubble, dark, paper, ribbon, row, separator, titled, toast, tooltip, well } from './panels';
import { who } from './page';

const ground = (w, h, paint = '#8fd0f5') => fill(`M0 0H${w}V${h}H0Z`, paint);
const group = (x, y, name, content) => at(x, y, title(0, 0, name, 30, { anchor: 'start' }) + at(0, 34, content));
const paints = ['yellow', 'blue', 'green', 'red', 'grey'];

const kit = [
  ground(1500, 1740),
  title(750, 60, 'The kit', 56),
  group(
    50,
    130,
    'Buttons',
    [
      each(paints, (paint, i) => at(i * 282, 0, button(['Battle', 'Look', '领取', 'Sell', 'Closed'][i], { paint }))),
      each(
        paints,
        (paint, i) =>
          at(i * 282, 106, button('Small', { paint, size: 'small' })) +
          at(i * 282 + 180, 104, roundButton(['battle', 'mail', 'refresh', 'trash', 'lock'][i], { paint, size: 76 })),
      ),
      at(0, 200, button('Battle 1-4', { size: 'large', mark: 'battle' })),
      at(400, 200, button('Pressed', { size: 'large', pressed: true })),
      at(800, 212, button('Quick patrol', { paint: 'blue', note: '1 free today' })),
      at(1090, 212, button('250', { paint: 'green', mark: 'gem', size: [200, 92] })),
      at(1310, 216, close()),
    ].join(''),
  ),
  group(
    50,
    520,
    'Panels',
    [
      at(0, 60, titled(420, 300, 'Mailbox')), at(36, 130, well(348, 180)), at(54, 148, row(312, 88)), label(76, 190, 'A row in a well', 26),
      at(54, 290, separator(312)), at(470, 10, bubble(330, 120, 'I was told there would be snacks.')), at(470, 150, tooltip(330, 104)),
      label(635, 188, 'A hint about something', 24, { paint: color.paper, anchor: 'middle' }),
      at(470, 272, toast('Not enough gold', { mark: icon('gold') })), at(476, 360, dark(150, 44)), at(644, 360, countdown('3:12:45')),
      at(850, 0, ribbon(540, 116, 'yellow', 'VICTORY!')), at(850, 146, ribbon(540, 116, 'steel', 'DEFEAT')),
      at(910, 300, ribbon(420, 72, 'red', 'New!')),
    ].join(''),
  ),
  group(
    50,
    970,
    'Bars and money',
    [
      at(0, 0, bar(330, 40, 0.6, 'green', { text: '1,204/2,000' })),
      at(0, 54, bar(330, 28, 0.4, 'blue')),
      at(0, 94, bar(160, 18, 0.7, 'red', { ghost: 0.82 })),
      at(180, 94, bar(150, 18, 0.5, 'yellow')),
      at(0, 134, chapterBar(350, 4, 8)),
      ...[
        ['gold', '1.28M'], ['gem', '2,480'], ['experience', '94K'], ['stamina', '58/60'],
      ].map(([mark, amount], i) => at(390 + (i % 2) * 196, Math.floor(i / 2) * 72, pill(mark, amount))),
      at(390, 150, input(370, 'Your name')),
    ].join(''),
  ),
  group(
    860,
    970,
    'Switches and signs',
    [
      at(0, 0, tab('Heroes', 170, true)), at(166, 0, tab('Shards', 160)), at(360, 4, chip('All', 96, true)), at(466, 4, chip('Fire', 104)),
      at(0, 124, toggle(true)), at(132, 124, toggle(false)), at(270, 122, slider(170)), at(460, 126, checkbox(true)), at(522, 126, checkbox(false)),
      at(360, 70, level('42')), dot(440, 88), dot(486, 88, '3'), dot(540, 88, '12'),
    ].join(''),
  ),
  group(
    50,
    1230,
    'Quality 1 to 5',
    each([1, 2, 3, 4, 5], (q) => at((q - 1) * 142, 10, cell(['food', 'potion', 'shard', 'scroll', 'crown'][q - 1], `×${q * 5}`, q))),
  ),
  group(
    860,
    1230,
    'Camps, classes, stars',
    [
      each([1, 2, 3, 4], (c) => campBadge(32 + c * 70 - 70, 40, c, 62)),
      each(Object.keys(classes), (name, i) => classBadge(330 + i * 70, 40, name, 62)),
      each([3, 5, 8, 13], (count, i) => stars(66 + i * 150, 110, count, 36)),
    ].join(''),
  ),
  group(
    50,
    1456,
    'Hero cards',
    each([['pepper', 5, 2], ['waddles', 16, 4], ['cinder', 28, 5], ['ribbit', 46, 8], ['cluck', 72, 12]], ([id, lv, count], i) => {
      const one = who(id);
      return at(i * 178, 14, heroCard(head(one), { q: one.quality, lv, count, side: one.camp, role: one.class, w: 160, h: 210 }));
    }) +
      at(900, 14, heroCard(head(who('hex')), { q: 2, lv: 12, count: 3, side: 4, w: 160, h: 210, picked: true })) +
      at(1078, 14, heroCard(head(who('marina')), { q: 5, lv: 1, count: 5, side: 2, w: 160, h: 210, grey: true, locked: true })) +
      at(1232, 60, button('Tap me', { size: 'small' })) +
      finger(1310, 106, 110),
  ),
].join('');

/** Icons of some groups with their names, then all of them as small as the game shows them. */
function iconSheet(name, groups, columns = 12) {
  const step = 1356 / columns;
  const size = Math.min(92, step - 21);
  const line = size + 44;
  let height = 40;
  const block = (heading, content, tall) => {
    const top = height;
    height += tall + 76;
    return at(40, top, paper(1420, tall + 60, { radius: 36 }) + title(40, 46, heading, 30, { anchor: 'start' }) + content);
  };
  const named = Object.entries(groups).map(([group, heading]) => {
    const names = Object.keys(iconGroups[group]);
    return block(
      heading,
      each(names, (one, i) =>
        at(
          34 + (i % columns) * step,
          72 + Math.floor(i / columns) * line,
          at((step - size) / 2, 0, icon(one), size / 100) +
            label(step / 2, size + 17, one, 17, { anchor: 'middle', paint: '#8a5a44', max: step - 4 }),
        ),
      ),
      Math.ceil(names.length / columns) * line + 28,
    );
  });
  const all = Object.keys(groups).flatMap((group) => Object.keys(iconGroups[group]));
  const small = [48, 28].map((px) => {
    const fit = Math.floor(1356 / (px + 8));
    return block(
      `At ${px} pixels`,
      each(all, (one, i) => iconAt(one, 34 + px / 2 + (i % fit) * (px + 8), 76 + px / 2 + Math.floor(i / fit) * (px + 8), px)),
      Math.ceil(all.length / fit) * (px + 8) + 44,
    );
  });
  return [name, 1500, height + 24, ground(1500, height + 24) + named.join('') + small.join('')];
}

export const sheets = [
  ['kit-sheet', 1500, 1740, kit],
  iconSheet(
    'kit-icons',
    {
      goods: 'Goods',
      money: 'Money and boxes',
      stock: 'Stock',
      materials: "The smith's materials",
      festive: 'Festivals',
      gear: 'Gear and honours',
      wear: 'Clothes, tools and accidents',
      relics: 'Artifacts',
      signs: 'Signs',
    },
    14,
  ),
  iconSheet('kit-icons-skills', { skills: 'Hero skills', petSkills: 'Pet skills', shrine: "The pets' shrine" }),
  iconSheet('kit-icons-buffs', { buffs: 'Marks of what helps', debuffs: 'Marks of what harms' }, 14),
  iconSheet('kit-icons-modes', {
    places: 'Menu and places',
    modes: 'Ways to play',
    occasions: 'Events, offers and their tools',
    people: 'People and papers',
    faces: 'Said in the chat',
    ranks: 'Ranks and banners',
  }),
  ['kit-logo', 1100, 570, ground(1100, 570) + at(50, 40, logo({ line: 'THEY FIGHT. YOU NAP.' }))],
];
