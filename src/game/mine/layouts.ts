/**
 * The places of the two burrows, for the map and for its picture. They are numbered from the lowest, and each is the
 * foot of a treasure.
 */

export const MAP_SIZE = { w: 750, h: 1726 };

type Place = readonly [x: number, y: number];

// biome-ignore format: one line for each burrow
export const PLACES: Record<number, readonly Place[]> = {
  1: [[196, 1640], [556, 1576], [190, 1404], [548, 1336], [206, 1170], [562, 1106], [194, 936], [552, 868], [220, 700], [556, 620], [330, 448]],
  2: [[554, 1640], [186, 1600], [470, 1412], [160, 1336], [586, 1196], [250, 1100], [556, 944], [176, 852], [530, 704], [190, 612], [440, 474]],
};

/** The size of a treasure's picture, and how far down its foot is. */
export const TREASURE = { w: 240, h: 176, foot: 158 };

/**
 * The size of the picture of a cave's inside, where its floor is, and how much of its upper end shows only on a tall
 * screen.
 */
export const INSIDE = { w: 750, h: 740, floor: 416, above: 100 };
