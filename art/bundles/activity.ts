/** The tiles of the two hubs: challenge modes and contests. */
import { at } from '../interface/draw';
import type { Bundle, Picture } from '../pack/bundle';
import { DOOR, door, keep, swag, TILE, tile, type View } from '../screens/activity/tiles';
import { TOWERS } from '../screens/tower/colours';

const TILES: Record<string, View> = {
  tower: { place: 'tower', from: [24, 140], paint: '#3c62b5' },
  cave: { place: 'mine', from: [-186, 600], paint: '#a2592b' },
  abyss: { place: 'abyss', from: [24, 566], paint: '#6c3a9c' },
  elite: { place: 'castle', from: [24, 486], paint: '#b8374a' },
  trials: { place: 'desert', from: [24, 470], paint: '#1f8177' },
};
const DOORS: Record<string, View> = {
  arena: { place: 'arena', from: [1, 446], paint: '#b8374a' },
  pinnacle: { place: 'pinnacle', from: [1, 586], paint: '#3c62b5' },
};

const pictures: Record<string, Picture> = {
  'images/activity/swag': { width: 750, height: 56, density: 1, draw: swag },
};
const sized = ({ w, h }: typeof TILE) => ({ width: w, height: h });

for (const [name, view] of Object.entries(TILES)) {
  pictures[`images/activity/${name}`] = { ...sized(TILE), draw: () => tile(view) };
}
for (const [name, view] of Object.entries(DOORS)) {
  pictures[`images/activity/${name}`] = { ...sized(DOOR), alone: true, draw: () => door(view) };
}
TOWERS.forEach(({ roof }, index) => {
  pictures[`images/activity/keep-${index + 1}`] = { width: 76, height: 140, draw: () => at(38, 136, keep(roof)) };
});

export default { pictures } satisfies Bundle;
