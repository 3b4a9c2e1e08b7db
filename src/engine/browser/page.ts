/** How the game lies on the page. */
import { placeIn, placement } from '../core/placement';
import { DESIGN_WIDTH } from '../core/screen';

/** CSS pixels between a phone's keyboard and the field above it. */
const KEYBOARD_GAP = 12;

let restingTop = 0;

/** Sizes the canvas for the window and returns what the game has to draw. */
export function fitToWindow(canvas: HTMLCanvasElement) {
  const drawn = placeIn(window.innerWidth, window.innerHeight, window.devicePixelRatio);
  const { left, top, scale } = placement;
  restingTop = top;
  canvas.style.cssText = `position:fixed;left:${left}px;top:${top}px;width:${DESIGN_WIDTH * scale}px;height:${drawn.height * scale}px;touch-action:none`;
  return drawn;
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
