/** A drawing around 0,0 as a picture. */
import { at } from '../../interface/draw';
import type { Picture } from '../../pack/bundle';

/** `y` is how far below the upper edge 0,0 lies. */
export const centredPicture = (width: number, height: number, draw: () => string, y = height / 2): Picture => ({
  width,
  height,
  draw: () => at(width / 2, y, draw()),
});
