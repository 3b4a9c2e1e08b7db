/** The board of the New Year's boss: island, cells, props, roulette, cannon and Airship. */
import { finer } from '../figures/pen';
import { at } from '../interface/draw';
import { icon } from '../interface/icons';
import type { Bundle, Picture } from '../pack/bundle';
import { centredPicture } from '../screens/common/centredPicture';
import { hull, propeller } from '../screens/newYear/airship';
import { footprints, pointer, rouletteFrame, stepStar, tile } from '../screens/newYear/board';
import { ball, barrel, carriage } from '../screens/newYear/cannon';
import { island } from '../screens/newYear/island';

const PROP_ICONS = {
  bomb: 'dynamite',
  fireBomb: 'fireBomb',
  timeBomb: 'timeBomb',
  hammer: 'blueprint',
  doublePotion: 'doublePotion',
  fireBox: 'fireBox',
  spirit: 'food',
};
const SKINS = ['new', 'old_1', 'old_2', 'old_3'];

const pictures: Record<string, Picture> = {
  island: { width: 750, height: 820, density: 1.2, alone: true, draw: () => at(0, -520, island()) },
  grid_1: centredPicture(100, 100, () => tile('#ffc3b0', '#d9503f')),
  grid_2: centredPicture(100, 100, () => tile('#dcc8fb', '#8250d0')),
  grid_3: centredPicture(100, 100, () => tile('#fff0cb', '#d3a45e')),
  step: centredPicture(100, 100, footprints),
  stepStar: centredPicture(200, 200, stepStar),
  roulette: { width: 732, height: 158, draw: rouletteFrame },
  pointer: centredPicture(64, 64, pointer),
  barrel: centredPicture(160, 250, barrel, 195),
  barrelDoubled: centredPicture(160, 250, () => barrel({ doubled: true }), 195),
  carriage: centredPicture(240, 90, carriage, 77),
  ball: centredPicture(80, 80, ball),
  propeller: centredPicture(60, 190, () => at(-263, 0, finer(0.8, propeller))),
};
for (const [kind, name] of Object.entries(PROP_ICONS)) {
  pictures[`icon_${kind}`] = { width: 100, height: 100, draw: () => icon(name) };
}
SKINS.forEach((skin, wear) => {
  pictures[`airship_${skin}`] = { ...centredPicture(550, 480, () => hull(wear), 210), density: 1.2 };
});

export default {
  pictures: Object.fromEntries(
    Object.entries(pictures).map(([name, one]) => [`images/newYear/images/boss/${name}`, one]),
  ),
} satisfies Bundle;
