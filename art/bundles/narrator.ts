/** The tutorial's narrator: the moving parts of each of her moods. */
import type { Bundle, Picture } from '../pack/bundle';
import { addMover } from '../scenery/placeBundle';
import { MOODS, parts } from '../screens/guide/narrator';

const pictures: Record<string, Picture> = {};
const data = MOODS.map((mood) => {
  const movers = parts(mood).map((part) => addMover(pictures, `narrator-${mood}`, part));
  return [`data/guide/${mood}`, () => movers];
});

export default { pictures, data: Object.fromEntries(data) } satisfies Bundle;
