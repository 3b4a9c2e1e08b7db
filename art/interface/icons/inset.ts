/** The same drawing a little smaller around the middle of its field and moved: for what would reach over the edge. */
import { at } from '../draw';

export const inset = (content: string, scale = 0.94, x = 0, y = 0) =>
  at(50 - 50 * scale + x, 50 - 50 * scale + y, content, scale);
