/** Where the assistant stands: as near to her usual place as she can without hiding what she leads to or speaks of. */
import { type Rect, screen } from '#engine';

/** What she covers, from the edge of her counter: the counter with its name plate, and herself behind it. */
const COVERED: Rect[] = [
  { x: -350, y: -200, width: 700, height: 228 },
  { x: -350, y: 28, width: 320, height: 370 },
];
const [ABOVE, BELOW] = [400, 204];
const STEP = 12;

/** All measures from the middle of the screen, y up. The first of `subjects` must stay free; the others rather. */
export function standingPlace(usual: number, subjects: readonly Rect[]) {
  const [lowest, highest] = [BELOW - screen.height / 2, screen.height / 2 - ABOVE];
  const places = Array.from({ length: Math.floor((highest - lowest) / STEP) + 1 }, (_, i) => lowest + i * STEP);
  const cost = (y: number) => {
    const hidden = subjects.map((subject, rank) => hiddenShare(subject, y) * (rank === 0 ? 1e6 : 1e3));
    return hidden.reduce((sum, one) => sum + one, Math.abs(y - usual) / screen.height);
  };
  return [usual, ...places].reduce((best, place) => (cost(place) < cost(best) ? place : best));
}

function hiddenShare(subject: Rect, y: number) {
  const area = COVERED.reduce((sum, part) => sum + commonArea({ ...part, y: part.y + y }, subject), 0);
  return area / (subject.width * subject.height);
}

function commonArea(a: Rect, b: Rect) {
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  return Math.max(0, width) * Math.max(0, height);
}
