/** Parts that move. A mover is data that the game plays; a still picture shows it as it stands at second 0. */
import { contentsOf, Pose } from '#game/common/scenery/pose';
import type { Motion, Moving } from '#game/common/scenery/sceneryData';
import { extent } from '../crop';
import { type at, put } from './draw';

/** A moving part, drawn around its pivot. It lies on top of its layer. */
export interface Mover extends Moving {
  name: string;
  layer: string;
  /** The size of a box that holds every drawing of the part, with the pivot in its middle. */
  width: number;
  height: number;
}

export function mover(name: string, layer: string, x: number, y: number, content: string, motion: Motion): Mover {
  const boxes = contentsOf({ content, motion }).map(extent);
  const span = (low: number, high: number) =>
    Math.ceil(2 * Math.max(...boxes.flatMap((box) => [-box[low], box[high]]))) + 2;
  return { name, layer, x, y, width: span(0, 2), height: span(1, 3), content, motion };
}

/** Several copies of one part, evenly spread along its way: smoke, bubbles, snow. */
export const stream = (count: number, ...[name, layer, x, y, content, motion]: Parameters<typeof mover>) =>
  Array.from({ length: count }, (_, i) =>
    mover(`${name}-${i + 1}`, layer, x, y, content, { ...motion, phase: i / count }),
  );

/** A mover drawn as it stands at a time; `place` puts it into its layer. */
export function posed(one: Mover, seconds: number, place: typeof at = put) {
  const { x, y, turn, scale, seen, content } = new Pose().set(one, seconds);
  if (seen < 0.02 || !content) return '';
  const drawn = seen < 1 ? `<g opacity="${seen.toFixed(2)}">${content}</g>` : content;
  return place(x, y, drawn, {
    turn: Math.round(turn * 10) / 10,
    scale: Math.round(scale * 100) / 100,
    reach: one.width / 2,
  });
}
