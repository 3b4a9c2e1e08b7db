/** What the bodies of creatures have in common. */
import { faces, type Sight } from '../faces';
import { curve, flat, move, oval, toon } from '../pen';
import type { EyesChoice, Fall } from '../types';

export const mouth = (kind: string, x: number, y: number, size = 1) => move(x, y, faces[kind], 0, size);
export const foot = (c: string) => toon(curve('-16 -14, 14 -14, 30 4, 28 16^, -18 16^'), c, { line: 7, cut: [-3, -5] });
export const cheeks = (x1: number, x2: number, y: number, tint = '#ff8d8d') =>
  `<g opacity=".6">${flat(oval(x1, y, 12, 7), tint)}${flat(oval(x2, y, 8, 7), tint)}</g>`;

export interface Creature {
  fall: Fall;
  /** The joint of each bone, measured from its parent bone. */
  at: Record<string, [number, number]>;
  /** What is drawn around the joint of each bone. */
  art: Record<string, string | Record<string, string>>;
  eyes: EyesChoice;
  /** Where the eyes stand on the head bone. */
  sight: Sight;
  /** Colour of closed eyes, where ink would not show. */
  dark?: string;
  /** Whether the `hat` bone holds a lid that snaps, as a chest's does. */
  jaw?: boolean;
}

export function footAt(x: number, c: string) {
  return toon(
    curve([
      [x - 10, -8],
      [x + 8, -8],
      [x + 12, 10],
      [x, 16],
      [x - 12, 10],
    ]),
    c,
    { line: 6, cut: [-2, -3] },
  );
}
