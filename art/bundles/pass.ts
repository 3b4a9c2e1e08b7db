/** The stars on which the levels of a pass stand. */
import { solid, star } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { color } from '../style';

const levelStar = (paint: string) => ({
  width: 94,
  height: 94,
  density: 2,
  draw: () => solid(star(47, 49, 42, 26.5, 5, 9), paint, { cut: 5, rim: 3 }),
});

export default {
  pictures: {
    'images/pass/star-reached': levelStar(color.yellow),
    'images/pass/star-ahead': levelStar('#b9b3c4'),
  },
} satisfies Bundle;
