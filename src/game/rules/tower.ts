/** So many floors of one side tower can be cleared in a day. */
export const SIDE_FLOORS_PER_DAY = 10;
