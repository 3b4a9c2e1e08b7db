/** What fighters can do: hero skills on a field in the colour of their class, pet skills on a paw. */
import { color, light, mix } from '../../style';
import { at, box, clip, disc, each, fill, rays, solid, stroke } from '../draw';
import { glyphs } from './glyphs';
import { inset } from './inset';

const shape = box(4, 4, 92, 92, 24);
const field = (paint: string, sign: string) =>
  solid(shape, paint, { cut: 5, rim: 4 }) +
  clip(shape, rays(50, 50, 80, light(paint, 0.22), 9, 12) + fill(disc(50, 50, 33), light(paint, 0.3))) +
  stroke(shape, color.ink, 5) +
  at(12, 12, glyphs[sign](), 0.76);

/** The skills of each class in the order of their numbers, from 101 on. */
const families = [
  [
    '#ef6a45',
    'block defence rapid wound rage valor imp whirl bloodBlade holyShield tomb smash boomerang dash will unyielding turtle fortress stoneSkin',
  ],
  ['#4fb85a', 'hood fear healAura brokenSword vines heal blessing sun pact balloon'],
  ['#3d9bee', 'mark snipe dizzy magicArrow pierce sneak deadly doubleShot doll charged bomb steal'],
  ['#9460e0', 'waves snail fireShield element jesterBlue sheep evil nightmare mushroom thunder lava'],
];
const heroSkills = families.flatMap(([paint, signs]) => signs.split(' ').map((sign) => [sign, paint]));
/** The skills of bosses and monsters: the number of the first one, their colour, and their signs in order. */
const foes: [number, string, string][] = [
  [201, '#5b4a80', 'ram deadKing'],
  [203, '#3f6fb5', 'iceBlock snowflake snowman snowball'],
  [211, '#5b4a80', 'bubble club dragon'],
  [300, '#a2476b', 'poison blast scratch fangs attackDown armour ghost power'],
  [308, '#a2476b', 'icicle tornado guard spikes snake ray meteor splitShield'],
  [320, '#a2476b', 'halberd kettle purify boneBow magnet owl battery sprout'],
  [328, '#a2476b', 'bloodRain deadGuard maw blast armour jesterYellow'],
];
const named = (prefix: string, sign: string) => prefix + sign[0].toUpperCase() + sign.slice(1);

/** The sign and colour of each skill, by its number. An elite hero's skill looks like that of the ordinary hero. */
export const skillNumbers: Record<number, string[]> = Object.fromEntries([
  ...[101, 401].flatMap((first) => heroSkills.map((one, i) => [first + i, one])),
  ...foes.flatMap(([first, paint, signs]) => signs.split(' ').map((sign, i) => [first + i, [sign, paint]])),
]);
export const skills = Object.fromEntries(
  Object.values(skillNumbers).map(([sign, paint]) => [named('skill', sign), () => field(paint, sign)]),
);
export const skillName = (number: number) => named('skill', skillNumbers[number][0]);

const pad =
  'M50 26C74 26 95 46 95 70C95 88 82 97 68 96C60 95 56 93 50 93S40 95 32 96C18 97 5 88 5 70C5 46 26 26 50 26Z';
const toes = [
  [13, 34, 11],
  [35, 14, 12],
  [65, 14, 12],
  [87, 34, 11],
];
/** A paw with the sign on its pad. */
export const paw = (paint: string, sign = '') =>
  inset(
    each(toes, ([x, y, r]) => solid(disc(x, y, r, r * 1.15), paint, { cut: 4 })) +
      solid(pad, paint, { cut: 6, rim: 4, over: fill(disc(50, 61, 30), light(paint, 0.35)) }) +
      (sign ? at(21, 33, glyphs[sign](), 0.58) : ''),
    0.95,
    0,
    1,
  );

const pelts = ['#f2a03d', '#58a9ec', '#8ccb4a', '#b47be6', '#f07f8f'];
const petSigns =
  'scratch fangs ram snake leaf ghost thunder bubble iceBlock tornado maw meteor purify snowball power guard owl magnet sprout spikes dragon battery ray bloodRain'.split(
    ' ',
  );
export const petSkills = Object.fromEntries(
  petSigns.map((sign, i) => [named('pet', sign), () => paw(pelts[(i * 2) % 5], sign)]),
);
/** The abilities of the pets' shrine: energy, life, attack, finer eggs. */
export const shrine = Object.fromEntries(
  ['battery', 'unyielding', 'will', 'sun'].map((sign) => [
    named('shrine', sign),
    () => paw(mix(color.yellow, color.orange, 0.3), sign),
  ]),
);
export const petSkillNames = Object.keys(petSkills);
export const shrineNames = Object.keys(shrine);
