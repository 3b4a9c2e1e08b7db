/** Draws something a little smaller and moved, so that it does not reach over the edge of its field. */
import { at } from '../draw';

export const inset = (content: string, scale = 0.94, x = 0, y = 0) =>
  at(50 - 50 * scale + x, 50 - 50 * scale + y, content, scale);
