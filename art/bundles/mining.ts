/** The board of the snow festival's mining game. */
import { ROCK_PAINT, WALL } from '#game/dEgg/mine/shaft/measures';
import { candy } from '../interface/controls';
import { at } from '../interface/draw';
import type { Bundle, Picture } from '../pack/bundle';
import { cloud } from '../scenery/nature';
import { block, CONTENTS, chip, MATTERS } from '../screens/mining/ground';
import { aimLight, blast, patches, surface } from '../screens/mining/surroundings';
import { color } from '../style';

const centred = (size: number, draw: () => string, density = 1.25): Picture => ({
  width: size,
  height: size,
  density,
  draw: () => at(size / 2, size / 2, draw()),
});
const panel = (paint: string): Picture => ({
  width: 214,
  height: 196,
  density: 1.25,
  draw: () => candy(214, 196, paint, { radius: 44, lip: 16 }),
});

const pictures: Record<string, Picture> = {
  cloud: { width: 280, height: 150, density: 1, draw: () => at(140, 120, cloud(230, '#dfe9ff')) },
  surface: { width: 750, height: 240, density: 1, draw: () => surface(ROCK_PAINT) },
  wall: { width: WALL.w, height: WALL.h, density: 0.6, draw: () => patches(WALL.w, WALL.h) },
  panel_1: panel('blue'),
  panel_2: panel('yellow'),
  gird_light_1: centred(100, () => aimLight(color.green)),
  gird_light_2: centred(100, () => aimLight(color.red)),
  chip: centred(44, chip),
  blast: centred(200, blast, 1.5),
};
for (const [code, draw] of Object.entries(CONTENTS)) pictures[`gird_${code}`] = centred(100, draw, 1.5);
for (const [code, matter] of Object.entries(MATTERS)) {
  for (let joins = 0; joins < 16; joins++)
    pictures[`block_${code}_${joins}`] = centred(112, () => block(matter, joins));
}

export default {
  pictures: Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`images/dEgg/mine/${name}`, picture]),
  ),
} satisfies Bundle;
