/** Drawings for the pages of offers. */
import { box, disc, fill, soft, solid, stroke } from '../../interface/draw';
import { color } from '../../style';

/** A place in a pack that waits for the player's choice. */
export function emptySlot(size: number) {
  const outline = box(3, 3, size - 6, size - 6, size * 0.17);
  return fill(outline, '#fffaf0') + stroke(outline, color.green, 5, 'stroke-dasharray="15 11"');
}

/** The tag that carries a price, in 216 × 100. */
export const priceTag = () =>
  solid(soft([4, 50, 38, 4, 212, 4, 212, 96, 38, 96], [8, 10, 14, 14, 10]), color.yellow, {
    cut: 0,
    cutY: 7,
    width: 5,
  }) + solid(disc(31, 49, 8), color.paper, { cut: 0, width: 4 });

/** A tip that points down, in 56 × 36. */
export const pointer = () => solid(soft([6, 5, 50, 5, 28, 31], 4), color.yellow, { cut: 0, width: 5 });
