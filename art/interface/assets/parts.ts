/** Backgrounds, badges and effects that several families of pictures share. */
import { color, light, shade } from '../../style';
import { campBadge, classBadge, frame } from '../badges';
import { at, box, clip, disc, fill, rays, solid, stroke } from '../draw';
import { icon } from '../icons';
import { inset } from '../icons/inset';
import { nthOf, type Size } from './rule';

const classOrder = ['crusader', 'priest', 'ranger', 'mage'];
export const classBadgeOf = (n: number, size = 96) => classBadge(50, 50, nthOf(classOrder, n), size);
export const faction = (n: number, size = 92) =>
  n ? campBadge(50, 50, ((n - 1) % 4) + 1, size) : inset(icon('factions'), 0.9);
export const plate = (paint: string) =>
  solid(disc(50, 50, 45), paint, { cut: 7, rim: 5 }) + fill(disc(50, 50, 31), shade(paint, 0.3));
export const ground = (w: number, h: number, paint: string) => {
  const d = box(3, 3, w - 6, h - 6, 20);
  return (
    fill(d, light(paint, 0.35)) +
    clip(d, rays(w / 2, h * 0.55, w + h, light(paint, 0.55), 10, 9) + stroke(d, paint, 20)) +
    stroke(d, color.ink, 5) +
    stroke(box(12, 12, w - 24, h - 24, 13), color.ink, 3.5)
  );
};
/** A frame with room for crown and studs on all sides, so that its middle is also the picture's. */
export const framed = (q: number) => at(20, 20, frame(124, 124, Math.min(5, Math.max(1, q))));
export const frameSize: Size = [164, 164];
