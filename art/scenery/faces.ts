/** The faces of hills, trees and clouds, most of them asleep. */
import { ellipse, flat, put, stroke } from './draw';

/** Closed eyes, cheeks, small open mouth; 0,0 between the eyes. */
export const sleeper = (pen: string, blush: string, size = 1) =>
  put(
    0,
    0,
    stroke('M-46 0q14 13 28 0M18 0q14 13 28 0', pen, 5.5) +
      flat(ellipse(-48, 22, 12, 7), blush) +
      flat(ellipse(48, 22, 12, 7), blush) +
      flat(ellipse(2, 27, 8, 10), pen),
    { scale: size },
  );

/** A humming face with round lips. */
export const hummer = (pen: string, size = 1) =>
  put(0, 0, stroke('M-20 0q7 7 14 0M7 0q7 7 14 0', pen, 4.5) + flat(ellipse(0, 17, 5, 6), pen), { scale: size });
