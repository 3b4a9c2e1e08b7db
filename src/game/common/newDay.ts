/** From the end of a count-down until a screen asks for what follows, in seconds: usually the new day brings it first. */
export const NEW_DAY_GRACE = 8;
