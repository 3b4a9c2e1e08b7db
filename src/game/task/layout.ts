/** What the pages of the quest book share. */

/** The paper of a page. It is long enough to end behind the tabs even on the tallest screen. */
export const SHEET = { x: 12, w: 726, h: 1600, radius: 46 };
/** The distance between the lower ends of a list and of the screen. */
export const LIST_BOTTOM = 118;
