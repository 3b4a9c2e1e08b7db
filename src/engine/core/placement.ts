/** How the game lies in its window: a portrait column in the middle. */
import { clamp, type Point } from './geometry';
import { DESIGN_HEIGHT, DESIGN_WIDTH, MAX_HEIGHT, screen } from './screen';

const MAX_RESOLUTION = 2;

/** The game's upper left corner in the window, and the window's points per design unit. */
export const placement = { left: 0, top: 0, scale: 1 };

/** Places the game in a window of this size, and returns what it has to draw. */
export function placeIn(width: number, height: number, pixelRatio: number) {
  const drawnHeight = Math.round(clamp((height / width) * DESIGN_WIDTH, DESIGN_HEIGHT, MAX_HEIGHT));
  const scale = Math.min(width / DESIGN_WIDTH, height / drawnHeight);
  Object.assign(placement, {
    left: (width - DESIGN_WIDTH * scale) / 2,
    top: (height - drawnHeight * scale) / 2,
    scale,
  });
  // On a coarse display, drawing twice as fine keeps the thin lines smooth.
  const pixels = scale * pixelRatio;
  return { height: drawnHeight, resolution: Math.min(MAX_RESOLUTION, pixels < 0.99 ? pixels * 2 : pixels) };
}

export const toWindow = ({ x, y }: Point): Point => ({
  x: placement.left + x * placement.scale,
  y: placement.top + (screen.height - y) * placement.scale,
});

export const fromWindow = ({ clientX, clientY }: { clientX: number; clientY: number }): Point => ({
  x: (clientX - placement.left) / placement.scale,
  y: screen.height - (clientY - placement.top) / placement.scale,
});
