/** The lands behind the bosses in the list of elite stages. */
import { crop } from '../crop';
import { at } from '../interface/draw';
import type { Bundle, Picture } from '../pack/bundle';
import { scene } from '../scenery/place';

const LANDS = ['meadow', 'forest', 'desert', 'snow', 'swamp', 'volcano', 'castle', 'islands'];
const SIZE = { width: 320, height: 292 };

function ground(land: string): Picture {
  const { width, height } = SIZE;
  const draw = () => crop(at(-84, -290, scene(land), 0.66), [0, 0, width, height]);
  return { ...SIZE, density: 1.25, draw };
}

export default {
  pictures: Object.fromEntries(LANDS.map((land) => [`images/elite/ground-${land}`, ground(land)])),
} satisfies Bundle;
