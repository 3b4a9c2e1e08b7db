/** Compares dotted version numbers. */

/**
 * Positive when `a` is newer. A longer `b` counts as newer ("1.2" is older than "1.2.0"), and a part that does not
 * begin with a digit gives NaN, so "v3.0.6" is never older than anything.
 */
export function compareVersion(a: string, b: string) {
  const partsOfA = a.split('.');
  const partsOfB = b.split('.');
  for (const [index, part] of partsOfA.entries()) {
    const difference = Number.parseInt(part, 10) - Number.parseInt(partsOfB[index] ?? '0', 10);
    if (difference !== 0) return difference;
  }
  return partsOfB.length > partsOfA.length ? -1 : 0;
}
