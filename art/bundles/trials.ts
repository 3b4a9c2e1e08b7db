/** The tiles of the four trials. */
import type { Bundle, Picture } from '../pack/bundle';
import { tile, type View } from '../screens/activity/tiles';

const SIZE = { w: 702, h: 254 };
const VIEWS: View[] = [
  { place: 'castle', from: [0, 560], paint: '#b5701c' },
  { place: 'library', from: [0, 740], paint: '#1f8177' },
  { place: 'workshop', from: [0, 780], paint: '#4a5f92' },
  { place: 'swamp', from: [0, 560], paint: '#70409f' },
];

const pictures: Record<string, Picture> = {};
VIEWS.forEach((view, index) => {
  pictures[`images/resBattle/tile-${index + 1}`] = { width: SIZE.w, height: SIZE.h, draw: () => tile(view, SIZE) };
});

export default { pictures } satisfies Bundle;
