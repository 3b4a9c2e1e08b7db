/**
 * The map of the abyss, its buff cards and the doors to its modes. A bundle called "abyss" would also load with the
 * abyss's shop.
 */

import { BUFF_ICONS } from '#config/abyss';
import { upTo } from '#config/numbers';
import { DAYLIGHT_HEIGHT, LEDGE, MAP } from '#game/abyss/map/layout';
import { ABYSS_FLOORS } from '#game/data/tables';
import { crop } from '../crop';
import { icon } from '../interface/icons';
import type { Bundle, Picture } from '../pack/bundle';
import { backdrop } from '../scenery/place';
import { BUFF_CARD, BUFF_WINDOW, buffCard, buffWindow, DOOR, door, halo } from '../screens/abyss/cards';
import { arrow, daylight, ledge } from '../screens/abyss/map';
import { color } from '../style';

/** Pixels per design unit: fewer than usual, because the map is large and shows no fine details. */
const MAP_DENSITY = 1.25;
const ICON = { width: 100, height: 100 };
const HALL = { width: 750, height: 300 };

const pictures: Record<string, Picture> = {
  'images/abyss/daylight': { width: MAP.w, height: DAYLIGHT_HEIGHT, density: MAP_DENSITY, draw: daylight },
  'images/abyss/arrow': { width: 92, height: 82, draw: arrow },
  'images/abyss/hall': {
    ...HALL,
    density: 1,
    alone: true,
    draw: () => crop(backdrop('abyss'), [0, 0, HALL.width, HALL.height]),
  },
  'images/abyss/abyss_4': {
    ...DOOR,
    alone: true,
    draw: () => door({ paint: color.green, land: 'meadow', lit: '#fff3c4' }),
  },
  'images/abyss/abyss_5': {
    ...DOOR,
    alone: true,
    draw: () => door({ paint: '#8a3350', land: 'volcano', lit: '#5c1436' }),
  },
  'images/abyss/abyss_4_bg': { ...ICON, draw: () => halo('#c8f58a') },
  'images/abyss/abyss_5_bg': { ...ICON, draw: () => halo('#ff684f') },
};

for (const floor of upTo(ABYSS_FLOORS)) {
  const size = { width: MAP.w, height: LEDGE.above + LEDGE.below };
  pictures[`images/abyss/ledge-${floor}`] = { ...size, density: MAP_DENSITY, draw: () => ledge(floor) };
}
for (const level of upTo(4)) {
  pictures[`images/abyss/abyss_buff_bg_${level}`] = { ...BUFF_CARD, draw: () => buffCard(level) };
  pictures[`images/abyss/abyss_buff_c_${level}`] = { ...BUFF_WINDOW, draw: () => buffWindow(level) };
}
for (const name of BUFF_ICONS) pictures[`images/equipIcon/abyss_${name}`] = { ...ICON, draw: () => icon(name) };

export default { pictures } satisfies Bundle;
