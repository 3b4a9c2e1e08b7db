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
  /** Degrees a second. */
  turn?: number;
  /** Degrees to either side, seconds there and back. */
  sway?: Pair;
  /** Units up and down, seconds there and back. */
  bob?: Pair;
  /** Units a second to the right, along the mover's `track`. */
  drift?: number;
  /** Along points away from its place, fading at both ends; `grow` is its first and last size. */
  rise?: { path: number[][]; seconds: number; grow?: Pair };
  /** After the mover's own `content` each of these is shown for that long; an empty one hides the part. */
  blink?: { frames: string[]; seconds: number };
  /** The share of its round at which it begins. */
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

export interface StagePlace {
  /** The chapter's section, counted from 1. */
  stage: number;
  x: number;
  y: number;
  kind: 'stage' | 'chest' | 'boss';
}

export interface SceneryData {
  /** Lands only: the width after which they repeat. */
  repeat?: number;
  /** From back to front. */
  layers: LayerData[];
  /** Pages of the map only. */
  stages?: StagePlace[];
}
