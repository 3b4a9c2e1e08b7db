/** Keeps the narrator from covering the control that the player has to tap. */
import { type Rect, screen } from '#engine';

/** The areas that she covers, from the edge of her counter: the counter with its name plate, and herself behind it. */
const COUNTER: Rect = { x: -350, y: -200, width: 700, height: 228 };
const HERSELF: Rect = { x: -350, y: 28, width: 320, height: 370 };
const [ABOVE, BELOW] = [400, 204];
const STEP = 12;

/**
 * How high the narrator's counter stands: at `usual`, or as near to it as leaves the `control` in sight. All measures
 * are from the middle of the screen, y up.
 */
export function narratorY(usual: number, control: Rect) {
  const isOnScreen = (y: number) => y - BELOW >= -screen.height / 2 && y + ABOVE <= screen.height / 2;
  const covers = (y: number) => [COUNTER, HERSELF].some((part) => overlap({ ...part, y: part.y + y }, control));
  if (!covers(usual)) return usual;
  for (let way = STEP; way < screen.height; way += STEP) {
    const free = [usual - way, usual + way].find((y) => isOnScreen(y) && !covers(y));
    if (free !== undefined) return free;
  }
  return usual;
}

const overlap = (a: Rect, b: Rect) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
