/** Where the assistant stands: as near to her usual place as she can without hiding what she leads to or speaks of. */
import { type Rect, screen } from '#engine';

export interface Standing {
  /** The edge of her counter. */
  y: number;
  /** She is behind its right half, where she otherwise has the left. */
  isRight: boolean;
}

/** What she covers, from the edge of her counter: the counter with its name plate, and herself behind it. */
const COUNTER: Rect = { x: -350, y: -200, width: 700, height: 228 };
const HERSELF: Rect = { x: -350, y: 28, width: 320, height: 370 };
const RIGHT_X = 30;
const [ABOVE, BELOW] = [400, 204];
const STEP = 12;
/** She changes sides to uncover more than such a share of what she speaks of. */
const WORTH_CHANGING = 0.05;

/** All measures from the middle of the screen, y up. The first of `subjects` must stay free; the others rather. */
export function standingPlace(usual: number, subjects: readonly Rect[]): Standing {
  const [lowest, highest] = [BELOW - screen.height / 2, screen.height / 2 - ABOVE];
  const heights = Array.from({ length: Math.floor((highest - lowest) / STEP) + 1 }, (_, i) => lowest + i * STEP);
  const places = [usual, ...heights].flatMap((y) => [false, true].map((isRight) => ({ y, isRight })));
  const cost = (place: Standing) => {
    const hidden = subjects.map((subject, rank) => hiddenShare(subject, place) * (rank === 0 ? 1e6 : 1e3));
    const change = Math.abs(place.y - usual) / screen.height + Number(place.isRight) * WORTH_CHANGING * 1e3;
    return hidden.reduce((sum, one) => sum + one, change);
  };
  return places.reduce((best, place) => (cost(place) < cost(best) ? place : best));
}

function hiddenShare(subject: Rect, { y, isRight }: Standing) {
  const covered = [COUNTER, isRight ? { ...HERSELF, x: RIGHT_X } : HERSELF];
  const area = covered.reduce((sum, part) => sum + commonArea({ ...part, y: part.y + y }, subject), 0);
  return area / (subject.width * subject.height);
}

function commonArea(a: Rect, b: Rect) {
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  return Math.max(0, width) * Math.max(0, height);
}
