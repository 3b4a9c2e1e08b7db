/** How the game lies on the page: a portrait column in the middle of the window. */
import { clamp, type Point } from '../core/geometry';
import { DESIGN_HEIGHT, DESIGN_WIDTH, MAX_HEIGHT, screen } from '../core/screen';

const MAX_RESOLUTION = 2;
/** CSS pixels between a phone's keyboard and the field above it. */
const KEYBOARD_GAP = 12;

/** The canvas' upper left corner in the window, and CSS pixels per design unit. */
export const placement = { left: 0, top: 0, scale: 1 };
let restingTop = 0;

/** Sizes the canvas for the window and returns what the game has to draw. */
export function fitToWindow(canvas: HTMLCanvasElement) {
  const { innerWidth, innerHeight, devicePixelRatio } = window;
  const height = Math.round(clamp((innerHeight / innerWidth) * DESIGN_WIDTH, DESIGN_HEIGHT, MAX_HEIGHT));
  const scale = Math.min(innerWidth / DESIGN_WIDTH, innerHeight / height);
  const [left, top] = [(innerWidth - DESIGN_WIDTH * scale) / 2, (innerHeight - height * scale) / 2];
  Object.assign(placement, { left, top, scale });
  restingTop = top;
  canvas.style.cssText = `position:fixed;left:${left}px;top:${top}px;width:${DESIGN_WIDTH * scale}px;height:${height * scale}px;touch-action:none`;
  // On a coarse display, drawing twice as fine keeps the thin lines smooth.
  const pixels = scale * devicePixelRatio;
  return { height, resolution: Math.min(MAX_RESOLUTION, pixels < 0.99 ? pixels * 2 : pixels) };
}

/** What the player types into. */
export const openField = () => document.querySelector<HTMLElement>('input:focus, textarea:focus');

/** Moves the game, and the field that lies on it, up as far as a phone's keyboard hides the field, or back down. */
export function keepAboveKeyboard(canvas: HTMLElement) {
  const field = openField();
  const inSight = window.visualViewport;
  if (!field || !inSight) return;
  const hidden = field.getBoundingClientRect().bottom + KEYBOARD_GAP - (inSight.offsetTop + inSight.height);
  const rise = Math.max(hidden, placement.top - restingTop);
  placement.top -= rise;
  for (const { style } of [canvas, field]) style.top = `${Number.parseFloat(style.top) - rise}px`;
}

export const toPage = ({ x, y }: Point): Point => ({
  x: placement.left + x * placement.scale,
  y: placement.top + (screen.height - y) * placement.scale,
});

export const fromPage = ({ clientX, clientY }: MouseEvent): Point => ({
  x: (clientX - placement.left) / placement.scale,
  y: screen.height - (clientY - placement.top) / placement.scale,
});
