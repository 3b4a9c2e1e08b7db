/**
 * The canvas that the game shares with the program that lists friends. It covers the whole screen, and its size alone
 * tells that program where a touch lies on the game's page.
 */

/** Pixels of the canvas for each point of the host's screen. */
export const PIXELS_PER_POINT = 2;

/** Pixels for each design unit. The page has at least 750 × 1334 units and lies in the middle of the screen. */
export const pixelsPerUnit = ({ width, height }: { width: number; height: number }) =>
  Math.min(width / 750, height / 1334);
