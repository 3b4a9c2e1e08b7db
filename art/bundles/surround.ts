/** What a wide window shows left and right of the game: two lands. The game covers the place where they meet. */
import { at } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { scene } from '../scenery/place';

const SIDE = { width: 1200, height: 1334 };
const draw = () => scene('meadow', SIDE) + at(SIDE.width, 0, scene('forest', SIDE));

export default {
  pictures: { 'images/surround': { width: 2 * SIDE.width, height: SIDE.height, density: 0.8, alone: true, draw } },
} satisfies Bundle;
