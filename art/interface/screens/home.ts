/** The campaign map with the troop at work, and what pops up over it. */
import { color } from '../../style';
import { backdrop, clouds, flattened, flipped, map, mapNodes, monsters, node, portrait, scene } from '../cast';
import { at, box, clip, disc, each, fill, label, solid, star, stroke, thin, title } from '../draw';
import { arched, bar, bubble, button, confetti, dot, hungryChest, icon, iconAt, paper, ribbon, roundButton, toast, veil } from '../index';
import { burst, join, muted, page, who } from '../page';
import { bottomTabs, levelHead, purse, sideEntry } from './common';

/** The troop walks and fights in a small window while nobody looks. */
const strip = join(
  fill(box(0, 0, 702, 206, 36), '#c58a4e'),
  clip(box(8, 8, 686, 184, 28), join(
    at(0, -560, flattened('meadow', () => scene('meadow')), 0.94),
    each(
      [['boo', 70], ['ribbit', 150], ['boom', 230], ['pail', 318]],
      ([id, x], i) => at(x, 180, portrait(who(id), { pose: i === 3 ? 'attack' : 'walk' }), 0.42),
    ),
    at(446, 182, flipped(portrait(monsters[0], { pose: 'hurt' })), 0.46),
    title(452, 62, '128', 34, { turn: -6 }),
    title(392, 44, '96', 25, { paint: '#ffe27a', turn: 8 }),
  )),
  stroke(box(8, 8, 686, 184, 28), color.ink, 4),
  stroke(box(0, 0, 702, 206, 36), color.ink, 6),
  each([[506, 98, 11], [512, 70, 12], [526, 42, 13]], ([x, y, r]) => solid(disc(x, y, r), color.yellow, { cut: 3, rim: 3, width: 4 })),
);

const player = join(
  at(106, page.top + 10, join(
    fill(box(-30, 0, 200, 78, 24), '#3b1d4d', 'opacity=".82"'),
    stroke(box(-30, 0, 200, 78, 24), color.ink, 4),
    title(22, 24, 'Biscuit', 25, { anchor: 'start', edge: 0.14, drop: 0 }),
    iconAt('fist', 34, 54, 32),
    title(54, 54, '48,210', 22, { anchor: 'start', paint: '#ffe27a', edge: 0.14, drop: 0 }),
  )),
  at(page.side - 4, page.top - 4, levelHead(who('pail'), 23, 112)),
);

/** The map with its stages, moved so that the next one stands in the middle of the free field. */
const country = (reached, lift) =>
  at(
    0,
    -lift,
    map(1) +
      each(mapNodes(1), ({ stage, x, y, kind }) =>
        at(x, y, node(stage === reached ? 'now' : stage < reached ? 'done' : kind === 'stage' ? 'locked' : kind)),
      ),
  );

const deck =
  fill('M-5 950Q375 900 755 950V1230H-5Z', '#7d5cb8') +
  stroke('M-5 956Q375 906 755 956', '#a98ae0', 6) +
  stroke('M-5 950Q375 900 755 950', color.ink, 6);

export const home = join(
  country(4, 408),
  deck,
  player,
  purse,
  at(2, 184, sideEntry('events', 'Events', { news: '3' })),
  at(2, 302, sideEntry('tasks', 'Tasks', { news: true })),
  at(654, 184, sideEntry('mail', 'Mail', { news: '2' })),
  at(654, 302, sideEntry('friends', 'Friends', { news: true })),
  at(24, 826, strip),
  at(60, 786, ribbon(400, 60, 'blue', 'Snoring Meadows', { size: 29 })),
  hungryChest(632, 902, 190),
  at(536, 990, bar(190, 36, 0.66, 'yellow', { text: '5:17 h' })),
  dot(720, 822),
  at(375 - 200, 1054, button('Battle 1-4', { size: [400, 122], mark: 'battle' })),
  at(46, 1066, roundButton('map', { size: 96 })),
  at(608, 1066, roundButton('chat', { size: 96 })),
  dot(694, 1076, '5'),
  bottomTabs(2, [1, 4]),
);

export const toasts = join(home, veil(0.25), each(
  [['Not enough gems. Under the sofa?', 'gem', 0.55], ['Sir Pail reached level 24', 'rise', 0.85], ['Collected 12,400 gold', 'gold', 1]],
  ([text, mark, seen], i) => {
    const drawn = toast(text, { mark: icon(mark) });
    const width = Number(/H([\d.]+)C/.exec(drawn)[1]) + 30;
    return `<g opacity="${seen}">${at((750 - width) / 2, 470 + i * 92, drawn)}</g>`;
  },
));

export const uncovered = join(
  map(2),
  clouds({ open: 0.55 }),
  thin(iconAt('map', 375, 420, 230, -6), 0.6),
  at(140, 1150, portrait(who('twig')), 0.92),
  at(65, 590, ribbon(620, 128, 'yellow', 'CHAPTER 2')),
  arched(375, 778, 'The Wood That Hums', 44, { rise: 0 }),
  at(215, 850, bubble(390, 128, 'It stopped humming. Is that better or worse?')),
  at(185, 1170, button('Explore', { size: 'large' })),
);

export const unlocked = join(
  burst('#6a45b0', 375, 510),
  confetti(750, 820, 30),
  at(85, 190, ribbon(580, 118, 'red', 'NEW!')),
  solid(disc(375, 510, 170), color.yellow, { cut: 14, rim: 10, width: 7 }) +
    solid(disc(375, 510, 138), '#fff1cf', { cut: 0, cutY: -12, deep: '#f3dfb4', width: 6 }),
  clip(disc(375, 510, 132), at(0, 60, flattened('arena', () => backdrop('arena')))),
  stroke(disc(375, 510, 132), color.ink, 6),
  at(300, 622, portrait(who('marina')), 0.56),
  at(456, 622, flipped(portrait(who('jingles'))), 0.56),
  each(
    [[180, 400, 20], [580, 420, 26], [200, 640, 24], [560, 650, 16], [375, 316, 14]],
    ([x, y, r]) => solid(star(x, y, r, r * 0.35, 4, 2), '#fff6c9', { cut: 0, width: 4 }),
  ),
  title(375, 784, 'Arena', 70),
  at(95, 852, paper(560, 150, { radius: 34 })),
  label(375, 898, 'Fight other players’ troops.', 30, { anchor: 'middle', strong: true }),
  label(375, 942, 'They won’t notice. Their heroes will.', 26, { anchor: 'middle', paint: muted }),
  at(185, 1170, button('Let’s go', { size: 'large' })),
);
