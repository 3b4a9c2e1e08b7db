/** The visible area in design units. It is always as wide as the design; tall phones get more height. */

export const DESIGN_WIDTH = 750;
export const DESIGN_HEIGHT = 1334;
export const MAX_HEIGHT = 1700;

export const screen = {
  width: DESIGN_WIDTH,
  height: DESIGN_HEIGHT,
  /** Pixels that are drawn per design unit. */
  resolution: 1,
};
