/** What the pages of the quest book share. */

/** The paper of a page; it runs out behind the tabs of the tallest screen. */
export const SHEET = { x: 12, w: 726, h: 1600, radius: 46 };
/** The distance between the lower ends of a list and of the screen. */
export const LIST_BOTTOM = 118;
