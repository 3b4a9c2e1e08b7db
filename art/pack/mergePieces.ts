import { Path2D } from '@napi-rs/canvas';
import type { Font } from 'fontkit';
import { fontTable, replaceTable } from './fontTable';

/** Without `isOn`, the point only bends the line between its neighbours. */
interface Point {
  x: number;
  y: number;
  isOn: boolean;
}

/**
 * Some fonts build a stem from two pieces that overlap. Browsers that paint them one after the other show tiny dots on
 * the stem's edges, where the overlap begins and ends. This returns the TrueType font with one outline for each shape.
 */
export function mergePieces(file: Buffer, font: Font): Buffer {
  const [glyphs, offsets, head] = ['glyf', 'loca', 'head'].map((name) => fontTable(file, name));
  const offset = (id: number) =>
    file.readInt16BE(head + 50) === 1 ? file.readUInt32BE(offsets + 4 * id) : 2 * file.readUInt16BE(offsets + 2 * id);

  const merged = Array.from({ length: font.numGlyphs }, (_, id) => {
    const glyph = file.subarray(glyphs + offset(id), glyphs + offset(id + 1));
    // Spaces have no outline, and accented letters only name their parts.
    if (glyph.length === 0 || glyph.readInt16BE(0) < 0) return glyph;
    const shape = new Path2D(font.getGlyph(id).path.toSVG()).simplify();
    return glyphOf(outlinesOf(shape.toSVGString()), glyph.subarray(2, 10));
  });
  const ends = [0];
  for (const { length } of merged) ends.push(ends[ends.length - 1] + length);
  const result = replaceTable(file, 'glyf', Buffer.concat(merged));
  result.writeInt16BE(1, head + 50);
  return replaceTable(result, 'loca', Buffer.from(Uint32Array.from(ends).buffer).swap32());
}

function outlinesOf(path: string): Point[][] {
  const outlines: Point[][] = [];
  for (const [, command, values] of path.matchAll(/([MLQ])([^A-Z]*)/g)) {
    const numbers = values.match(/-?[\d.]+/g)?.map((value) => Math.round(Number(value))) ?? [];
    if (command === 'M') outlines.push([]);
    for (let i = 0; i < numbers.length; i += 2) {
      outlines.at(-1)?.push({ x: numbers[i], y: numbers[i + 1], isOn: command !== 'Q' || i === 2 });
    }
  }
  return outlines.map(withoutIdlePoints).map(turned);
}

/** Without the last point if it repeats the first, and without points in the middle of a straight line. */
function withoutIdlePoints(outline: Point[]) {
  const [first, last] = [outline[0], outline[outline.length - 1]];
  const points = last.x === first.x && last.y === first.y ? outline.slice(0, -1) : outline;
  return points.filter((point, i) => {
    const [before, after] = [points.at(i - 1) ?? point, points[i + 1] ?? points[0]];
    const isStraight = (point.x - before.x) * (after.y - point.y) === (after.x - point.x) * (point.y - before.y);
    return !(before.isOn && point.isOn && after.isOn && isStraight);
  });
}

/** A font tells a hole from a shape by its direction: shapes run clockwise, holes the other way. */
function turned(outline: Point[], _: number, outlines: Point[][]) {
  const isHole = outlines.filter((other) => other !== outline && holds(other, outline[0])).length % 2 === 1;
  const area = sides(outline).reduce((sum, [from, to]) => sum + from.x * to.y - to.x * from.y, 0);
  return area > 0 === isHole ? outline : outline.toReversed();
}

/** Whether a line from the point to the right leaves the outline. */
function holds(outline: Point[], { x, y }: Point) {
  const crossed = sides(outline).filter(
    ([from, to]) => from.y > y !== to.y > y && x < from.x + ((y - from.y) * (to.x - from.x)) / (to.y - from.y),
  );
  return crossed.length % 2 === 1;
}

const sides = (outline: Point[]) => outline.map((point, i) => [point, outline[i + 1] ?? outline[0]] as const);

/** As a TrueType font stores it: a point is the step from the one before. */
function glyphOf(outlines: Point[][], box: Buffer) {
  const points = outlines.flat();
  const bytes = Buffer.alloc(14 + 2 * outlines.length + 5 * points.length + 3);
  bytes.writeInt16BE(outlines.length);
  box.copy(bytes, 2);
  let [at, last] = [10, -1];
  for (const { length } of outlines) {
    last += length;
    at = bytes.writeUInt16BE(last, at);
  }
  at = bytes.writeUInt16BE(0, at);
  for (const { isOn } of points) at = bytes.writeUInt8(Number(isOn), at);
  for (const axis of ['x', 'y'] as const) {
    points.forEach((point, i) => {
      at = bytes.writeInt16BE(point[axis] - (points[i - 1]?.[axis] ?? 0), at);
    });
  }
  return bytes.subarray(0, Math.ceil(at / 4) * 4);
}
