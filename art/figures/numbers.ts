/** Rounds a value, and never gives -0 or NaN. */
export const roundTo = (value: number, digits = 2) => Math.round(value * 10 ** digits) / 10 ** digits || 0;

/** Radians per degree. */
export const RAD = Math.PI / 180;
