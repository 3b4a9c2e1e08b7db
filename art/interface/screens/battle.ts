/** Before, during and after a fight. */
import { color, light, shade } from '../../style';
import { effect, flattened, flipped, head, monsters, portrait, scene, tall } from '../cast';
import { at, box, clip, disc, each, fill, label, solid, spark, star, stroke, times, title } from '../draw';
import { bar, button, campBadge, cell, chip, confetti, countdown, heroCard, iconAt, paper, ribbon, roundButton, row, well } from '../index';
import { burst, dialog, footing, join, muted, page, plum, roundHead, who } from '../page';

/** The five places of a troop: two in front, three behind; x, y of the feet. The foes stand mirrored. */
export const places = [[292, 742], [274, 926], [176, 650], [84, 800], [128, 968]];
export const squad = [['pail', 24], ['cluck', 23], ['boom', 25], ['ribbit', 22], ['boo', 23]];
const foes = [0, 1, 2, 3, 0].map((i) => monsters[i % monsters.length]);

const size = 0.6;
const life = [0.62, 0.88, 1, 0.7, 0.95];
const energy = [0.5, 1, 0.3, 0.8, 0.6];
const overHead = (x, y, one, health, paint) => at(x - 46, y - tall(one) * size - 26, bar(92, 18, health, paint, { ghost: health + 0.12 }));

/** A hero at the lower edge of a fight: life, energy, and a glow when the big blow is ready. */
const fighter = ([id, lv], i) => {
  const one = who(id);
  const ready = energy[i] >= 1;
  return at(22 + i * 143, ready ? 1120 : 1138, join(
    heroCard(head(one), { q: one.quality, lv, count: 0, side: one.camp, w: 134, h: 180, base: 58 }),
    at(13, 126, bar(108, 20, life[i], 'green')),
    at(13, 147, bar(108, 20, energy[i], ready ? 'yellow' : 'blue')),
  ));
};

const order = [2, 0, 3, 1, 4];
export const fight = join(
  scene('meadow'),
  each(places, ([x, y], i) => footing(x + (i ? 0 : 24), y, 56) + footing(750 - x, y, 56)),
  at(places[3][0], places[3][1] - 36, effect('heal', 3), 0.72),
  each(order, (i) => {
    const [x, y] = places[i];
    return (
      at(750 - x, y, flipped(portrait(foes[i], { pose: i === 0 ? 'hurt' : i === 3 ? 'attack' : 'idle' })), size) +
      at(x + (i ? 0 : 30), y, portrait(who(squad[i][0]), { pose: i === 0 ? 'attack' : 'idle' }), size)
    );
  }),
  each(order, (i) => {
    const [x, y] = places[i];
    return overHead(750 - x, y, foes[i], [0.35, 0.8, 0.9, 1, 0.55][i], 'red') + overHead(x, y, who(squad[i][0]), life[i], 'green');
  }),
  at(466, 588, effect('hit-critical', 2), 0.6),
  title(466, 566, 'CRIT!', 28, { paint: '#ffe27a' }),
  title(466, 602, '1,284', 50, { turn: -4 }),
  title(664, 486, '316', 38),
  title(80, 500, '+412', 38, { paint: '#a8f06a' }),
  title(690, 816, '208', 36, { turn: 5 }),
  at(24, page.top + 4, roundButton('pause', { size: 78 })),
  at(225, page.top + 6, join(
    solid(box(3, 3, 294, 74, 30), plum, { cut: 0, cutY: 8, rim: 4 }),
    title(150, 27, 'Wave 2/3', 32),
    label(150, 57, 'Stage 1-4', 21, { paint: '#e6d4ff', anchor: 'middle', strong: true }),
  )),
  at(600, page.top + 22, countdown('1:24', 126)),
  fill('M-5 1186H755V1340H-5Z', plum) + stroke('M-5 1186H755', color.ink, 6),
  at(24, 1010, roundButton('speed2', { size: 78, paint: 'yellow' })),
  title(63, 1098, '2×', 24),
  at(648, 1010, roundButton('skip', { size: 78 })),
  title(687, 1098, 'Skip', 24),
  each(energy, (full, i) => (full >= 1 ? solid(star(89 + i * 143, 1212, 118, 94, 14, 6), '#ffe27a', { cut: 0, ink: '#e8791c', width: 5 }) : '')),
  each(squad, fighter),
);

const scroller = (w, h, name, shift, content) =>
  fill(box(0, 0, w, h, 28), '#c58a4e') +
  clip(box(6, 6, w - 12, h - 12, 24), at(-30, shift, flattened(name, () => scene(name))) + content) +
  stroke(box(3, 3, w - 6, h - 6, 26), color.ink, 6);

export const stage = join(
  scene('meadow'),
  dialog({ y: 216, h: 880, name: 'Stage 1-4' }, join(
    label(325, 84, '“Whoever woke the slimes, apologise.”', 26, { anchor: 'middle', paint: muted }),
    at(
      35,
      116,
      scroller(580, 300, 'meadow', -510, each(
        [[76, 0.48], [182, 0.48], [298, 0.5], [418, 0.5], [508, 0.48]],
        ([x, size], i) => footing(x, 258 - (i % 2) * 16, 44) + at(x, 258 - (i % 2) * 16, flipped(portrait(foes[i])), size),
      )),
    ),
    at(205, 396, join(solid(box(3, 3, 234, 52, 24), plum, { cut: 0, cutY: 6, width: 5 }), iconAt('fist', 40, 27, 42), title(136, 27, '41,900', 29))),
    label(325, 488, 'Possible rewards', 27, { anchor: 'middle', strong: true }),
    at(35, 514, well(580, 172)),
    each(
      [['gold', '1.2K', 1], ['experience', '800', 2], ['shard', '1–3', 3], ['sword', '', 4]],
      ([mark, amount, q], i) => at(62 + i * 134, 538, cell(mark, amount, q)),
    ),
    at(135, 716, button('Fight', { size: 'large', mark: 'battle' })),
  )),
);

/** A stone to stand on. */
const plate = (x, y, paint, mark = '') =>
  solid(disc(x, y + 7, 68, 30), shade(paint, 0.5), { cut: 0 }) +
  solid(disc(x, y, 68, 30), paint, { cut: 0, cutY: 7 }) +
  stroke(disc(x, y, 52, 21), light(paint, 0.5), 4) +
  mark;

const troopPlaces = [[300, 392], [282, 520], [142, 334], [118, 448], [138, 568]];
const roll = ['pail', 'cluck', 'boom', 'ribbit', 'boo', 'marina', 'cinder', 'stump', 'twig', 'hex', 'brr', 'crumb'];
export const troop = join(
  at(0, -392, scene('meadow')),
  at(20, page.top, roundButton('back', { size: 76 })),
  title(375, page.top + 36, 'Choose your five', 40),
  each(troopPlaces, ([x, y], i) => plate(750 - x, y, i < 2 ? '#f08a76' : '#d9a0c9')),
  each(troopPlaces, ([x, y], i) => plate(x, y, i < 2 ? '#7cc4f4' : '#a8b8f0', i === 4 ? iconAt('plus', x, y - 2, 44) : '')),
  each(order, (i) => {
    const [x, y] = troopPlaces[i];
    return at(750 - x, y + 6, flipped(portrait(foes[i])), 0.44) + (i < 4 ? at(x, y + 6, portrait(who(squad[i][0])), 0.46) : '');
  }),
  at(24, 612, join(
    solid('M30 3H326L296 85H30Q3 85 3 58V30Q3 3 30 3Z', color.blue, { cut: 0, cutY: 9, rim: 4 }),
    solid('M376 3H672Q699 3 699 30V58Q699 85 672 85H406Z', color.red, { cut: 0, cutY: 9, rim: 4 }),
    title(150, 42, '48,210', 42),
    title(552, 42, '41,900', 42),
    solid(star(351, 42, 52, 38, 9, 4), color.yellow, { cut: 0, cutY: 7 }),
    title(351, 42, 'VS', 36),
  )),
  at(-8, 716, paper(766, 660, { radius: 46 })),
  at(30, 742, join(
    chip('All', 104, true),
    at(114, 0, chip('', 78, false)),
    at(202, 0, chip('', 78, false)),
    at(290, 0, chip('', 78, false)),
    at(378, 0, chip('', 78, false)),
    each([1, 2, 3, 4], (c) => campBadge(65 + c * 88, 27, c, 42)),
  )),
  at(520, 742, button('Auto', { paint: 'blue', size: [200, 66], mark: 'auto' })),
  each(roll.slice(0, 8), (id, i) => {
    const one = who(id);
    return at(
      32 + (i % 4) * 175,
      822 + Math.floor(i / 4) * 190,
      heroCard(head(one), {
        q: one.quality,
        lv: squad[i]?.[1] ?? 21 - i,
        count: [5, 7, 4, 6, 3, 5, 4, 3][i],
        side: one.camp,
        role: one.class,
        w: 160,
        h: 178,
        picked: i < 4,
      }),
    );
  }),
  fill('M-5 1204H755V1340H-5Z', color.paper) + stroke('M0 1204H750', color.paperEdge, 4),
  at(185, 1210, button('Start', { size: 'large' })),
);

const portraits = (list, y, pose, size = 0.62) =>
  each(list, ([id, x, up = 0], i) => at(x, y - up, portrait(who(id), { pose: Array.isArray(pose) ? pose[i] : pose }), size));

const grown = (one, x, y, lv, share) =>
  at(x, y, roundHead(one, 104)) +
  at(x + 2, y + 104, bar(100, 22, share, 'yellow')) +
  label(x + 52, y + 144, `+120 XP`, 22, { anchor: 'middle', strong: true, paint: muted });

export const win = join(
  burst('#3d8fe0', 375, 420),
  confetti(750, 760),
  portraits([['ribbit', 130, 30], ['boom', 620, 30], ['boo', 250, 10], ['cluck', 506, 10], ['pail', 375, -20]], 560, 'victory', 0.78),
  at(35, 560, ribbon(680, 146, 'yellow', 'VICTORY!')),
  each(
    [[215, 182, -14, 50], [375, 146, 0, 66], [535, 182, 14, 50]],
    ([x, y, turn, r]) =>
      at(
        x,
        y,
        solid(star(0, 0, r * 1.14, r * 0.63, 5, 9), color.yellow, { cut: 9, rim: 6, width: 7 }) + spark(-r * 0.32, -r * 0.24, r * 0.3, -40, r * 0.13),
        1,
        turn,
      ),
  ),
  at(40, 742, paper(670, 404)),
  each(squad, ([id, lv], i) => grown(who(id), 72 + i * 126, 772, lv, [0.5, 0.9, 0.35, 0.7, 0.2][i])),
  at(70, 940, well(610, 164)),
  each(
    [['gold', '1.2K', 1], ['experience', '800', 2], ['shard', '×2', 3], ['sword', '', 4]],
    ([mark, amount, q], i) => at(104 + i * 140, 960, cell(mark, amount, q)),
  ),
  at(40, 1184, roundButton('ranking', { size: 100 })),
  at(185, 1174, button('Next 1-5', { size: 'large' })),
  at(610, 1184, roundButton('replay', { size: 100 })),
);

/** A private little cloud for the one who fell first. */
const rain =
  solid('M228 250C196 250 190 206 224 198C222 160 280 146 304 172C330 130 404 140 410 186C452 180 470 236 430 250Z', '#aab4d4', { cut: 8, rim: 5 }) +
  each([[240, 276], [290, 288], [342, 274], [396, 290], [424, 272]], ([x, y]) => stroke(`M${x} ${y}l-6 20`, '#9fd2ff', 7));

const advice = [
  ['heroes', 'Level up your heroes', '3 heroes can grow', 'rise'],
  ['star', 'Add a star', 'Granny Boom is ready', 'star'],
  ['sword', 'Better equipment', '5 better things in your bag', 'sword'],
];
export const lose = join(
  burst('#5d6788', 375, 420),
  rain,
  portraits([['boo', 152], ['boom', 628], ['pail', 376, 26]], 520, ['hurt', 'hurt', 'dead'], 0.8),
  at(312, 366, effect('stun-stars', 2), 1.15),
  at(35, 520, ribbon(680, 140, 'steel', 'DEFEAT')),
  at(40, 704, paper(670, 440)),
  title(375, 752, 'How to hit harder', 34, { paint: color.ink, edge: 0, drop: 0 }),
  each(advice, ([mark, text, note], i) =>
    at(
      70,
      786 + i * 108,
      row(610, 98) +
        iconAt(mark, 58, 46, 72) +
        label(112, 32, text, 29, { strong: true }) +
        label(112, 66, note, 24, { paint: muted }) +
        at(462, 13, button('Go', { paint: 'blue', size: [128, 68] })),
    ),
  ),
  at(40, 1184, roundButton('ranking', { size: 100 })),
  at(185, 1174, button('Try again', { size: 'large' })),
  at(610, 1184, roundButton('exit', { size: 100 })),
);

const damage = [
  ['boom', 25, 18400, 'red'], ['cluck', 23, 12900, 'red'], ['ribbit', 22, 11200, 'red'], ['pail', 24, 6100, 'red'], ['boo', 23, 900, 'red'],
];
const theirs = [9800, 7400, 6900, 3100, 2050];
export const stats = join(
  scene('meadow'),
  dialog({ y: 176, h: 990, w: 706, name: 'Who did what?' }, join(
    at(
      30,
      68,
      join(chip('Damage', 208, true, 'sword'), at(218, 0, chip('Healing', 208, false, 'heart')), at(436, 0, chip('Taken', 208, false, 'shield'))),
    ),
    title(188, 164, 'You', 34, { paint: '#bfe4ff' }),
    title(518, 164, 'Slime Club', 34, { paint: '#ffc3b5' }),
    times(5, (i) => {
      const [id, lv, dealt] = damage[i];
      const foe = foes[i];
      const side = (one, value, paint, x, mirrored) =>
        at(
          x,
          196 + i * 140,
          row(318, 128) +
            at(12, 10, roundHead(one, 100, mirrored ? '#e0a0a0' : undefined)) +
            title(120, 36, value.toLocaleString('en'), 30, { anchor: 'start' }) +
            at(118, 66, bar(184, 28, value / 18400, paint)) +
            (value === 18400 ? iconAt('crown', 286, 24, 52, 12) : ''),
        );
      return side(who(id), dealt, 'blue', 26) + side(foe, theirs[i], 'red', 360, true);
    }),
    label(353, 928, 'Boo was mostly there for moral support.', 25, { anchor: 'middle', paint: muted }),
  )),
);
