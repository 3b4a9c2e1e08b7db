import { fontTable } from './fontTable';

/**
 * The slit in the title font's zero is so narrow that a single 0 reads as an I in a ring. This widens it within the
 * font file, where each number has to keep its length.
 */
const EYE_WIDTH = 2.3;
/**
 * Bits of a point's flag. SHORT: its x step takes one byte. REPEATED: the next points have the same flag.
 * PLUS_OR_SAME: that one byte is positive or, without SHORT, x does not change.
 */
const [SHORT, REPEATED, PLUS_OR_SAME] = [2, 8, 16];

export function clearZero(file: Buffer, zero: number): Buffer {
  const font = Buffer.from(file);
  widenEye(font, fontTable(font, 'glyf') + 2 * font.readUInt16BE(fontTable(font, 'loca') + 2 * zero));
  return font;
}

/** The slit is the second of the zero's two outlines. A point is stored as the step from the one before. */
function widenEye(font: Buffer, glyph: number) {
  const [lastOfRing, last, hints] = [10, 12, 14].map((at) => font.readUInt16BE(glyph + at));
  let at = glyph + 16 + hints;
  const flags: number[] = [];
  while (flags.length <= last) {
    const flag = font[at++];
    flags.push(...Array(flag & REPEATED ? font[at++] + 1 : 1).fill(flag));
  }
  let x = 0;
  const points = flags.map((flag) => {
    const place = at;
    if (flag & SHORT) x += flag & PLUS_OR_SAME ? font[at++] : -font[at++];
    else if (!(flag & PLUS_OR_SAME)) {
      x += font.readInt16BE(at);
      at += 2;
    }
    return { x, flag, place };
  });
  const eye = points.slice(lastOfRing + 1).map((point) => point.x);
  const middle = (Math.min(...eye) + Math.max(...eye)) / 2;
  const widened = points.map((point, i) =>
    i > lastOfRing ? Math.round(middle + (point.x - middle) * EYE_WIDTH) : point.x,
  );
  for (let i = lastOfRing + 1; i <= last; i++) {
    if (points[i].flag & SHORT) font.writeUInt8(Math.abs(widened[i] - widened[i - 1]), points[i].place);
  }
}
