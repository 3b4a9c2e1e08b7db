/**
 * Leaves out of a drawing what lies off the page. Worlds are larger than a page, and the renderer gives up on a
 * clipped or see-through group that lies some pages away from its canvas.
 */
import { type Attributes, numbers, type Point, pathPoints, shapePoints } from './outline';

/** The six numbers of an SVG transform. */
type Matrix = number[];
/** The edges of a rectangle: left, top, right, bottom. */
export type Box = number[];

/** An element that is still open, with what was kept of its content. */
interface Group {
  matrix: Matrix;
  pen: number;
  open: string;
  out: string;
  box: Box;
  /** Whether it is clipped or see-through, which would stop the renderer far off the page. */
  risky?: boolean;
  always?: boolean;
  clip?: Box;
  text?: (letters: number) => Box;
}

const multiply = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix) => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
const place = ([a, b, c, d, e, f]: Matrix, [x, y]: Point) => [a * x + c * y + e, b * x + d * y + f];

const steps: Record<string, (...values: number[]) => Matrix> = {
  translate: (x, y = 0) => [1, 0, 0, 1, x, y],
  scale: (x, y = x) => [x, 0, 0, y, 0, 0],
  skewX: (angle) => [1, 0, Math.tan((angle * Math.PI) / 180), 1, 0, 0],
  matrix: (...values) => values,
  rotate(angle, x = 0, y = 0) {
    const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
    return multiply([cos, sin, -sin, cos, x, y], [1, 0, 0, 1, -x, -y]);
  },
};
const transformed = (matrix: Matrix, text = '') =>
  [...text.matchAll(/(\w+)\(([^)]*)\)/g)].reduce(
    (sum, [, kind, values]) => multiply(sum, steps[kind](...numbers(values))),
    matrix,
  );

const nothing = [Infinity, Infinity, -Infinity, -Infinity];
const everything = [-Infinity, -Infinity, Infinity, Infinity];
const join = (a: Box, b: Box) => [
  Math.min(a[0], b[0]),
  Math.min(a[1], b[1]),
  Math.max(a[2], b[2]),
  Math.max(a[3], b[3]),
];
const meet = (a: Box, b: Box) => [
  Math.max(a[0], b[0]),
  Math.max(a[1], b[1]),
  Math.min(a[2], b[2]),
  Math.min(a[3], b[3]),
];
const around = (points: Point[], matrix: Matrix, reach = 0) =>
  points.reduce((box, point) => {
    const [x, y] = place(matrix, point);
    return join(box, [x - reach, y - reach, x + reach, y + reach]);
  }, nothing);

/** Box around one element and its line. An element that cannot be measured counts as being everywhere. */
function extentOf(kind: string, get: Attributes, matrix: Matrix, pen: number, letters = 0) {
  const points = shapePoints(kind, get, letters);
  return points ? around(points, matrix, (pen / 2) * Math.hypot(matrix[0], matrix[1])) : everything;
}

const patterns = new Map<string, RegExp>();
function attribute(text: string, name: string) {
  const pattern = patterns.get(name) ?? new RegExp(`(?:^|\\s)${name}="([^"]*)"`);
  patterns.set(name, pattern);
  return text.match(pattern)?.[1];
}

/** Returns the part of a drawing that lies on the page, and the box around that part. */
function walk(content: string, page: Box) {
  const clips = new Map<string, { all: string; points: Point[] | null }>();
  const source = content.replace(/<clipPath id="([^"]+)">(.*?)<\/clipPath>/gs, (all, id: string, outline: string) => {
    const plain = outline.match(/^<path ([^<>]*)\/>$/)?.[1]; // any other clip still works, but is not measured
    clips.set(id, {
      all,
      points: plain && !plain.includes('transform') ? pathPoints(attribute(plain, 'd') ?? '') : null,
    });
    return '';
  });
  const onPage = ([left, top, right, bottom]: Box, slack = 0) =>
    right > page[0] - slack && left < page[2] + slack && bottom > page[1] - slack && top < page[3] + slack;
  const stack: Group[] = [{ matrix: [1, 0, 0, 1, 0, 0], pen: 0, open: '', out: '', box: nothing }];

  for (const [all, closing, kind, rest] of source.matchAll(/<(\/?)([\w:]+)([^<>]*)>|[^<]+/g)) {
    const top = stack[stack.length - 1];
    const get = (name: string) => attribute(rest, name);
    if (!kind) top.out += all;
    else if (closing) {
      const { open, out, box, clip, risky, always, text } = top;
      stack.pop();
      const parent = stack[stack.length - 1];
      const seen = text ? text(out.length) : clip ? meet(box, clip) : box;
      if (always || (out && onPage(seen, risky ? -1 : 8))) {
        parent.out += `${open}${out}${all}`;
        parent.box = join(parent.box, seen);
      }
    } else {
      const matrix = transformed(top.matrix, get('transform'));
      const pen = Number(get('stroke-width') ?? top.pen);
      if (rest.endsWith('/')) {
        const box = extentOf(kind, get, matrix, pen);
        if (top.always || onPage(box, 8)) {
          top.out += all;
          top.box = join(top.box, box);
        }
      } else {
        const clip = clips.get(get('clip-path')?.slice(5, -1) ?? '');
        stack.push({
          matrix,
          pen,
          open: all,
          out: '',
          risky: /clip-path|opacity|mask/.test(rest),
          always: top.always || kind === 'defs',
          clip: clip?.points ? around(clip.points, matrix) : undefined,
          box: nothing,
          text: kind === 'text' ? (letters) => extentOf(kind, get, matrix, pen, letters) : undefined,
        });
      }
    }
  }
  const [{ out, box }] = stack;
  const used = [...clips].filter(([id]) => out.includes(`#${id})`)).map(([, clip]) => clip.all);
  return { content: (used.length ? `<defs>${used.join('')}</defs>` : '') + out, box };
}

/** The part of a drawing that lies on the page. Equal clips are written once. */
export const crop = (content: string, page: Box) => walk(content, page).content;

/** Left, top, right and bottom of what a drawing covers. */
export const extent = (content: string) => walk(content, everything).box;
