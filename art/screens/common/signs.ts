/** Signs that hang on the icons of goods and heroes. Each is drawn within 100 × 100 unless it says otherwise. */
import { campBadge, stars } from '../../interface/badges';
import { at, box, clip, disc, each, fill, soft, solid, star, stroke } from '../../interface/draw';
import { icon } from '../../interface/icons';
import { camp, color, light, quality } from '../../style';

const frameWindow = box(9, 9, 106, 106, 16.6);

/** A head in the window of a frame, 124 × 124; a little to the left, because signs hang at its right. */
export const framedFace = (head: string) => clip(frameWindow, at(4, 11, head, 1.08));

/** The part of a frame that lies over its picture, 124 × 124: the window's line, studs, gem and crown. */
export function frameTop(q: number) {
  const rim = 9;
  const stud = (x: number, y: number) =>
    solid(soft([x, y - rim, x + rim, y, x, y + rim, x - rim, y], 2), light(quality[q], 0.5), { cut: 2, width: 3 });
  return stroke(frameWindow, color.ink, 3.5) + (q >= 3 ? stud(8.1, 115.9) + stud(115.9, 115.9) : '') + frameCrest(q);
}

/** The gem or the crown on the upper edge of a frame that is 124 wide. */
export function frameCrest(q: number) {
  if (q === 5) return at(43.1, -17.55, icon('crown'), 0.378);
  const gem = soft([46.7, 2.7, 62, -6.3, 77.3, 2.7, 62, 15.3], 3);
  return q === 4 ? solid(gem, light(quality[q], 0.3), { cut: 3, width: 3.5 }) : '';
}

/** The plate under a hero's class, in the colour of the quality. */
export const rolePlate = (q: number) =>
  solid(disc(50, 50, 45), quality[q], { cut: 6.7, width: 9.6 }) + fill(disc(50, 50, 32.6), '#fff6df');

/** Class 0 stands for any. */
export const roleSign = (role: number) => icon(['star', 'shield', 'heart', 'bow', 'staff'][role]);

/** Camp 0 stands for all four. */
export function campSign(side: number) {
  if (side) return at(50, 50, campBadge(0, 0, side, 34), 100 / 34);
  const r = 44;
  const point = (quarter: number) =>
    `${50 + r * Math.cos((quarter * Math.PI) / 2)} ${50 + r * Math.sin((quarter * Math.PI) / 2)}`;
  return (
    each([1, 2, 3, 4], (i: number) => fill(`M50 50L${point(i - 1)}A${r} ${r} 0 0 1 ${point(i)}Z`, camp[i])) +
    stroke(disc(50, 50, r), color.ink, 10)
  );
}

/** One star of size 76: tier 0 is an empty place, then yellow, violet, a crown, and red with a golden heart. */
export const rankStar = (tier: number) =>
  tier < 4
    ? stars(50, 50, Math.max(0, tier * 5 - 4), 76, { of: 1 })
    : solid(star(50, 50, 45.6, 25), color.red, { cut: 5.3, width: 9.9 }) + fill(star(50, 50, 20.5), color.yellow);

/** A piece of equipment, set into a frame's rim like a stone; shown 25 wide. */
export const gearMark = (rank: number) =>
  solid(soft([50, 10, 90, 50, 50, 90, 10, 50], 8), quality[rank], { cut: 12, width: 14 });
