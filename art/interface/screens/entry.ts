/** The way into the game. */
import { color, light } from '../../style';
import { backdrop, flipped, portrait } from '../cast';
import { at, box, disc, each, fill, label, paragraph, solid, stroke, title } from '../draw';
import { bar, button, iconAt, logo, roundButton } from '../index';
import { join, plum, who } from '../page';

/** The whole gang on a meadow; those in front hide the feet of those behind. */
const gang = [
  ['stump', 78, 880, 0.8], ['bubbles', 236, 912, 0.9], ['hex', 530, 866, 0.8], ['ribbit', 672, 884, 0.84], ['marina', 92, 1010, 0.9],
  ['boom', 508, 970, 0.88], ['bella', 690, 1004, 0.86], ['cluck', 384, 1058, 1.02], ['pail', 206, 1092, 0.96, 'walk'], ['nap', 566, 1096, 0.92],
];
const art = join(
  backdrop('login'),
  each(gang, ([id, x, y, size, pose = 'idle']) =>
    at(x, y, x > 420 && id !== 'cluck' ? flipped(portrait(who(id), { pose })) : portrait(who(id), { pose }), size),
  ),
);
const name = at(20, 92, logo({ line: 'THEY FIGHT. YOU NAP.' }), 0.71);

export const login = join(
  art,
  name,
  fill('M-5 1130Q375 1080 755 1130V1340H-5Z', plum) + stroke('M-5 1130Q375 1080 755 1130', color.ink, 6),
  at(155, 1086, join(
    solid(box(3, 3, 434, 60, 30), '#3b2360', { cut: 0, width: 5 }),
    solid(disc(38, 32, 11), color.green, { cut: 3, width: 4 }),
    label(64, 33, 'S12 Marmalade Bay', 28, { paint: color.paper, strong: true }),
    label(414, 33, 'Change', 24, { paint: light(color.blue), anchor: 'end', strong: true }),
  )),
  at(165, 1170, button('Start', { size: [420, 124] })),
  at(42, 1186, roundButton('sound', { size: 88 })),
  at(620, 1186, roundButton('language', { size: 88 })),
  label(375, 1314, 'Version 1.0.3', 20, { paint: '#e9d8ff', anchor: 'middle' }),
);

export const loginStart = join(
  art,
  name,
  fill('M-5 1100Q375 1060 755 1100V1340H-5Z', plum) + stroke('M-5 1100Q375 1060 755 1100', color.ink, 6),
  at(65, 1150, bar(620, 46, 0.68, 'yellow')),
  at(65 + 620 * 0.68, 1160, portrait(who('pail'), { pose: 'walk' }), 0.36),
  iconAt('flag', 668, 1128, 74),
  title(375, 1226, 'Waking the heroes … 68 %', 30),
  paragraph(375, 1272, 'Tip: your heroes earn gold while you sleep. So sleep.', 680, 25, { paint: '#f0e2ff', anchor: 'middle' }),
);
