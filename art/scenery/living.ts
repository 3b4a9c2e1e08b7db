/**
 * Parts that move. A mover is data, so that any engine can play it; `pose` says what its numbers mean. It is drawn
 * around its pivot, lies on top of its layer, and the still picture shows it as it stands at second 0.
 *
 * A motion has any of these:
 * - `turn`: degrees a second
 * - `sway`: [degrees to either side, seconds there and back]
 * - `bob`: [units up and down, seconds]
 * - `drift`: units a second to the right; `movers` adds where it leaves and comes in again: { speed, from, to }
 * - `rise`: { path, seconds, grow }, along points away from its place, fading at both ends
 * - `blink`: { frames, seconds }, further drawings, each shown for that long
 * - `phase`: the share of its round at which it begins
 */
import { extent } from '../crop';
import { put } from './draw';

/** `width` and `height` are those of a box with the pivot in its middle that holds every drawing of the part. */
export function mover(name, layer, x, y, content, motion) {
  const boxes = [content, ...(motion.blink?.frames ?? [])].filter(Boolean).map(extent);
  const span = (low, high) => Math.ceil(2 * Math.max(...boxes.flatMap((box) => [-box[low], box[high]]))) + 2;
  return { name, layer, x, y, width: span(0, 2), height: span(1, 3), content, motion };
}

/** The same part several times on its way, evenly spread: smoke, bubbles, snow. */
export const stream = (count, name, layer, x, y, content, motion) =>
  Array.from({ length: count }, (_, i) => mover(`${name}-${i + 1}`, layer, x, y, content, { ...motion, phase: i / count }));

/** A place on a line of points, each reached after an equal time. */
function along(path, share) {
  const i = Math.min(path.length - 2, Math.floor(share * (path.length - 1)));
  const rest = share * (path.length - 1) - i;
  return [0, 1].map((k) => path[i][k] + (path[i + 1][k] - path[i][k]) * rest);
}

/** Where and how a mover is shown at a time. */
export function pose({ x, y, content, motion }, seconds) {
  const { turn = 0, sway = [0, 1], bob = [0, 1], drift, rise, blink, phase = 0 } = motion;
  const wave = ([reach, length]) => reach * Math.sin((seconds / length + phase) * Math.PI * 2);
  const now = { x, y: y + wave(bob), turn: turn * seconds + wave(sway), scale: 1, seen: 1, content };
  if (drift) now.x = drift.from + ((x - drift.from + drift.speed * seconds) % (drift.to - drift.from));
  if (rise) {
    const share = (seconds / rise.seconds + phase) % 1;
    const [right, down] = along(rise.path, share);
    const [first, last] = rise.grow ?? [1, 1];
    Object.assign(now, { x: x + right, y: y + down, scale: first + (last - first) * share, seen: Math.min(1, share * 6, (1 - share) * 3) });
  }
  if (blink) {
    const drawings = [content, ...blink.frames];
    now.content = drawings[Math.floor(seconds / blink.seconds + phase * drawings.length) % drawings.length];
  }
  return now;
}

/** A mover drawn as it stands at a time; `place` puts it into its layer. */
export function posed(one, seconds, place = put) {
  const { x, y, turn, scale, seen, content } = pose(one, seconds);
  const drawn = seen < 1 ? `<g opacity="${seen.toFixed(2)}">${content}</g>` : content;
  return seen < 0.02 || !content
    ? ''
    : place(x, y, drawn, { turn: Math.round(turn * 10) / 10, scale: Math.round(scale * 100) / 100, reach: one.width / 2 });
}
