/** The balloon that tells of a caged pet, and the cage with its sign. */
import { at, box, disc, each, fill, rod, solid, stroke } from '../../interface/draw';
import { iconAt } from '../../interface/icons';
import { color } from '../../style';

const STEEL = '#c9d3dc';
const CLOTH = 'M-40 -16A40 40 0 0 1 40 -16C40 6 20 16 14 28H-14C-20 16 -40 6 -40 -16Z';

/** The balloon with the news, 96 × 156. */
export const balloon = () =>
  at(
    48,
    63,
    stroke('M-14 20L-10 54M14 20L10 54', color.ink, 4) +
      solid(CLOTH, color.red, { cut: 8, rim: 5, width: 0 }) +
      fill('M-13 -54Q-24 -16 -8 27H8Q24 -16 13 -54Q0 -58 -13 -54Z', color.paper) +
      stroke(CLOTH, color.ink, 5) +
      iconAt('egg', 0, 58, 44) +
      solid('M-22 62H22L17 86H-17Z', '#c58a4e', { cut: 5 }),
  );

/** Both halves of the cage are 200 × 270 and hang from the middle of their upper edge. */
const hung = (content: string) => at(100, 82, content);

export const cageBack = () =>
  hung(
    stroke('M0 -74V6', color.ink, 13) +
      stroke('M0 -74V6', STEEL, 5) +
      fill('M-78 160V84C-78 22 -44 6 0 6S78 22 78 84V160Z', '#3b1d4d', 'opacity=".42"'),
  );

export const cageBars = () =>
  hung(
    each([-78, -40, 0, 40, 78], (x) => rod(`M${x} 156V${Math.abs(x) > 70 ? 84 : 60}Q${x} 16 0 8`, STEEL, 6, 4)) +
      solid(box(-92, 152, 184, 28, 10), '#8a97b5', { cut: 0, cutY: 8, rim: 3, width: 5.5 }) +
      solid(disc(0, 4, 15), color.yellow, { cut: 4, width: 5 }),
  );

/** The sign over the cage, 268 × 82. */
export const rescueSign = () =>
  stroke('M34 4V20M234 4V20', '#6b4460', 7) +
  solid(box(3, 14, 262, 62, 26), '#c98a58', { cut: 0, cutY: 8, rim: 4, width: 5.5 }) +
  iconAt('rescue', 134, 42, 58) +
  iconAt('paw', 60, 43, 38, -16) +
  iconAt('paw', 208, 43, 38, 16);
