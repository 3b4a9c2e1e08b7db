/** The heroes before the castle, back row first. The art program draws them from this list. */

export interface GangMember {
  hero: string;
  /** The point between the feet, from the upper left corner of the 750 × 1334 page. */
  x: number;
  y: number;
  size: number;
  pose?: 'walk';
}

export const GANG: GangMember[] = [
  { hero: 'stump', x: 78, y: 900, size: 0.8 },
  { hero: 'bubbles', x: 236, y: 924, size: 0.9 },
  { hero: 'hex', x: 530, y: 884, size: 0.8 },
  { hero: 'ribbit', x: 672, y: 904, size: 0.84 },
  { hero: 'marina', x: 92, y: 1026, size: 0.9 },
  { hero: 'boom', x: 508, y: 984, size: 0.88 },
  { hero: 'bella', x: 690, y: 1020, size: 0.86 },
  { hero: 'cluck', x: 384, y: 1064, size: 1.02 },
  { hero: 'pail', x: 206, y: 1100, size: 0.96, pose: 'walk' },
  { hero: 'nap', x: 566, y: 1104, size: 0.92 },
];

/** How far the feet are above the lower edge of a figure's picture, in its middle. */
export const ROOM_BELOW_FEET = 30;
