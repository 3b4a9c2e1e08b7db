/**
 * What the art tells about a place in `data/scenery/<place>`. Positions are those of the drawing: from the upper left
 * corner of a page of 750 × 1334, y down, angles clockwise.
 */

export const PAGE = { width: 750, height: 1334 };
/** How much of a map's page is seen from the chapter before or after. Its first and last layer are these strips. */
export const MAP_EDGE = 350;

type Pair = [number, number];

/** A part may move in several of these ways at once. */
export interface Motion {
  /** Degrees per second. */
  turn?: number;
  /** The degrees to either side, and the seconds for a full swing. */
  sway?: Pair;
  /** The distance up and down, and the seconds for the way there and back. */
  bob?: Pair;
  /** The speed per second to the right, along the mover's `track`. */
  drift?: number;
  /** Moves the part away along the `path`, faint at both ends. `grow` is its first and last size. */
  rise?: { path: number[][]; seconds: number; grow?: Pair };
  /** After the mover's own `content`, each of the `frames` shows for `seconds`. An empty one hides the part. */
  blink?: { frames: string[]; seconds: number };
  /** Where in its round it begins, from 0 to 1. */
  phase?: number;
}

export interface Moving {
  /** Where its pivot rests. */
  x: number;
  y: number;
  /** What it shows: a picture's path in the game, a drawing in the art. */
  content: string;
  motion: Motion;
  /** Where a drifting part comes in and where it leaves. */
  track?: Pair;
}

export interface MoverData extends Moving {
  /** The pivot within its pictures, in shares from their lower left corner. */
  anchor: Pair;
  /** How far from its pivot it may be seen. */
  reach: number;
}

export interface LayerData {
  picture: string;
  /** The picture's upper edge. */
  top: number;
  /** How fast it passes when the troop walks: 0 stands still, 1 moves with the ground. */
  depth: number;
  /** Stands on the lower edge of the screen, however tall that is. */
  grounded: boolean;
  /** They lie on top of the picture, the later in front. */
  movers: MoverData[];
}

export interface SceneryData {
  /** Lands only: the width after which they repeat. */
  repeat?: number;
  /** From back to front. */
  layers: LayerData[];
  /** Pages of the map only: points along the road, equally far apart, from where it enters to where it leaves. */
  road?: Pair[];
}
