/** Drawings that stand before the login's backdrop. */
import { Resvg } from '@resvg/resvg-js';
import { type GangMember, ROOM_BELOW_FEET } from '#game/login/scene/gang';
import { portrait, recipeOf } from '../../figures';
import { at, box, fill, solid, stroke } from '../../interface/draw';
import { footing } from '../../interface/panels';
import type { Picture } from '../../pack/bundle';
import { color, svg } from '../../style';

/**
 * One of the heroes on the login screen, as a still picture: it is a quarter of a skeleton's size, which matters on the
 * first screen. It is cropped around its middle.
 */
export function gangFigure({ hero, size, pose }: GangMember): Picture {
  const figure = footing(0, 0, 76 * size) + at(0, 0, portrait(recipeOf(hero), { pose }), size);
  const middle = 500;
  const bounds = new Resvg(svg(middle * 2, middle * 2, at(middle, middle, figure)), {
    font: { loadSystemFonts: false },
  }).getBBox();
  if (!bounds) throw new Error(`${hero} draws nothing`);
  const half = Math.ceil(Math.max(middle - bounds.x, bounds.x + bounds.width - middle)) + 4;
  const tall = Math.ceil(middle - bounds.y) + 4;
  return { width: half * 2, height: tall + ROOM_BELOW_FEET, density: 1.15, draw: () => at(half, tall, figure) };
}

/** The plum hill that carries the bar and the buttons, 750 × 440: it reaches the lower edge of the tallest screen. */
export const ground = () =>
  fill('M-5 28Q375 -12 755 28V445H-5Z', color.plum) + stroke('M-5 28Q375 -12 755 28', color.ink, 6);

/** The plate of the age rating, 76 × 88. */
export const agePlate = () => solid(box(4, 4, 68, 80, 18), color.white, { cut: 0, cutY: 7, deep: '#cfe0f0', width: 5 });
