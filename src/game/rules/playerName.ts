/** What client and server agree on about a player's name. */

export const LONGEST_NAME = 16;
