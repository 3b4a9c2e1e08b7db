/** Pictures that only the treasure cave needs. */
import { INSIDE, MAP_SIZE, PLACES, TREASURE } from '#game/mine/layouts';
import { at } from '../interface/draw';
import type { Bundle, Picture } from '../pack/bundle';
import { arrow, burrow, door, hood, inside, treasure } from '../screens/mine/burrow';

const pictures: Record<string, Picture> = {
  'images/mine/arrow': { width: 72, height: 68, draw: arrow },
  'images/mine/hood': { width: 760, height: 56, draw: hood },
  'images/mine/door': { width: 420, height: 1500, density: 0.4, draw: door },
};

for (const layout of Object.keys(PLACES).map(Number)) {
  const size = { width: MAP_SIZE.w, height: MAP_SIZE.h, density: 1.15 };
  pictures[`images/mine/map-${layout}`] = { ...size, alone: true, draw: () => burrow(layout) };
}

for (const goods of ['gold', 'diamond'] as const) {
  pictures[`images/mine/inside-${goods}`] = {
    width: INSIDE.w,
    height: INSIDE.h,
    density: 1,
    draw: () => at(0, INSIDE.above, inside(goods)),
  };
  for (const quality of [1, 2, 3]) {
    const draw = () => at(TREASURE.w / 2, TREASURE.foot, treasure(goods, quality));
    pictures[`images/mine/${goods}${quality}`] = { width: TREASURE.w, height: TREASURE.h, draw };
  }
}

export default { pictures } satisfies Bundle;
