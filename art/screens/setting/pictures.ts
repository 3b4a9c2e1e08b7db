/** The drawings of the settings' dialogs. */
import { head, recipeOf } from '../../figures';
import { at, box, clip, disc, each, fill, rays, solid, star, stroke } from '../../interface/draw';
import { color, light, shade } from '../../style';

const NEIGHBOURS = ['#f7a8b8', '#a9d8f7', '#b9e6a0', '#d3bdf2', '#ffd9a0', '#a8e3dc', '', '#c4cdf7'];
const VIEW = { w: 540, h: 262 };

export function appIcon(size: number) {
  const window = box(3, 3, size - 6, size - 6, size * 0.26);
  const shine = rays(size / 2, size * 0.6, size, light(color.yellow, 0.4), 12, 8);
  const face = at(size / 2, size * 0.54, head(recipeOf('pail')), size / 104);
  return fill(window, color.yellow) + clip(window, shine + face) + stroke(window, color.ink, 6);
}

/** The game's icon between pale others on a phone, 548 × 270. */
export function phone() {
  const neighbour = (paint: string, index: number) =>
    paint &&
    solid(box(34 + (index % 4) * 96, 40 + Math.floor(index / 4) * 102, 84, 84, 22), paint, {
      cut: 0,
      cutY: 6,
      width: 3.5,
      ink: shade(paint, 0.4),
    });
  const device =
    solid(box(0, 0, 444, 400, 48), '#5b4a78', { cut: 0, rim: 5, width: 6 }) +
    solid(box(20, 20, 404, 400, 32), '#dff3ff', { cut: 0, width: 4 }) +
    each(NEIGHBOURS, neighbour);
  const plus = solid(disc(0, 0, 25), color.green, { cut: 5, width: 5 }) + stroke('M-11 0H11M0 -11V11', color.white, 7);
  const sparkle = (x: number, y: number, size: number) => solid(star(x, y, size), color.white, { cut: 0, width: 4 });
  const window = box(0, 0, VIEW.w, VIEW.h, 28);
  const scene =
    fill(window, '#ffe9b8') +
    rays(VIEW.w / 2, 170, 420, '#fff4d6', 16, 5) +
    at(48, 34, device) +
    at(250, 108, appIcon(132)) +
    at(372, 224, plus) +
    sparkle(236, 118, 13) +
    sparkle(400, 104, 16) +
    sparkle(238, 222, 10);
  return at(4, 4, clip(window, scene) + stroke(window, color.ink, 5));
}
