/** Dialogs over the home screen: idle income, rewards, questions. */
import { portrait } from '../cast';
import { at, box, each, label, paragraph, solid, star, thin, title } from '../draw';
import { bar, button, cell, checkbox, close, confetti, hungryChest, icon, iconAt, ribbon, titled, veil, well } from '../index';
import { burst, dialog, join, muted, who } from '../page';
import { home } from './home';

const goods = [
  ['gold', '62K', 1], ['experience', '9.4K', 2], ['potion', '×3', 2], ['shard', '×4', 3], ['ore', '×12', 2], ['boots', '', 3], ['goldKey', '', 4],
  ['food', '×8', 1],
];
const rate = (x, mark, text) => at(x, 0, iconAt(mark, 24, 26, 46) + label(54, 27, text, 26, { strong: true }));

export const patrol = join(
  home,
  dialog({ y: 214, h: 910, name: 'While you napped' }, join(
    hungryChest(325, 190, 230, { full: 0.9 }),
    at(75, 330, bar(500, 44, 0.66, 'yellow', { text: '5:17 of 8:00 hours' })),
    at(70, 392, rate(0, 'gold', '11.8K an hour') + rate(280, 'experience', '1.7K an hour')),
    at(35, 458, well(580, 290)),
    each(goods, ([mark, amount, q], i) => at(58 + (i % 4) * 136, 472 + Math.floor(i / 4) * 134, cell(mark, amount, q))),
    at(36, 772, button('Quick patrol', { paint: 'blue', size: [262, 92], note: '1 free today' })),
    at(312, 766, button('Collect', { size: [304, 104] })),
  )),
);

export const quickPatrol = join(
  home,
  veil(),
  at(500, 470, portrait(who('waddles'), { pose: 'walk' }), 0.9),
  at(65, 420, titled(620, 556, 'Quick patrol') + at(562, -26, close(72))),
  at(65, 420, join(
    paragraph(310, 96, 'Waddles runs the whole round right now and brings home 2 hours of goods.', 500, 28, { anchor: 'middle' }),
    at(60, 176, well(500, 160)),
    each(
      [['gold', '23K', 1], ['experience', '3.4K', 2], ['shard', '0–2', 3]],
      ([mark, amount, q], i) => at(98 + i * 150, 194, cell(mark, amount, q)),
    ),
    label(310, 366, '3 of 5 left today', 25, { anchor: 'middle', paint: muted }),
    at(140, 396, button('50', { size: [340, 108], mark: 'gem' })),
  )),
);

const prizes = [
  ['gem', '×120', 4, 150, 560, -10], ['shard', '×5', 3, 290, 440, -5], ['goldKey', '×1', 4, 460, 440, 5], ['gold', '48K', 1, 600, 560, 10],
  ['potion', '×10', 2, 375, 610, 0],
];
export const reward = join(
  burst('#6a45b0', 375, 820),
  confetti(750, 820, 34),
  at(65, 120, ribbon(620, 126, 'yellow', 'ALL YOURS!')),
  at(165, 730, thin(icon('chestGoldOpen'), 0.42), 4.2),
  each(prizes, ([mark, amount, q, x, y, turn]) => at(x, y, at(-80, -80, cell(mark, amount, q, { size: 160 })), 1, turn)),
  each(
    [[90, 420, 22], [660, 400, 26], [220, 320, 16], [540, 320, 18], [80, 700, 18], [680, 720, 22]],
    ([x, y, r]) => solid(star(x, y, r, r * 0.34, 4, 2), '#fff6c9', { cut: 0, width: 4 }),
  ),
  label(375, 1230, 'Tap anywhere to go on', 28, { paint: '#e9d8ff', anchor: 'middle' }),
);

export const tip = join(
  home,
  veil(),
  at(196, 500, portrait(who('crumb')), 0.86),
  at(75, 440, titled(600, 440, 'Are you sure?')),
  at(75, 440, join(
    paragraph(300, 108, 'Refresh the shop for 20 gems? The shopkeeper has just tidied up.', 480, 29, { anchor: 'middle' }),
    at(130, 222, checkbox(true, 'Don’t ask again today')),
    at(40, 302, button('Leave it', { paint: 'blue', size: [250, 92] })),
    at(310, 302, button('20', { size: [250, 92], mark: 'gem' })),
  )),
);

export const locked = join(
  home,
  veil(),
  at(100, 470, titled(550, 470, 'Not yet')),
  at(100, 470, join(
    solid(box(205, 74, 140, 134, 46), '#d9cfe6', { cut: 8 }) + at(225, 88, icon('arena')) + iconAt('lock', 336, 196, 70),
    label(275, 246, 'The arena opens after', 29, { anchor: 'middle' }),
    title(275, 288, 'Stage 2-10', 36),
    at(140, 326, button('I can wait', { size: [270, 92] })),
  )),
);
