/**
 * The campaign map: a page of the screen's size for each chapter, after the last of which the first follows again. A
 * page also draws what reaches over from its neighbours, so that pages laid end to end show no seam.
 */
import { pathPoints } from '../outline';
import { light, mix } from '../style';
import { farm } from './chapters/farm';
import { harbour } from './chapters/harbour';
import { mushrooms } from './chapters/mushrooms';
import { sugar } from './chapters/sugar';
import { box, clip, curve, edge, flat, put, screen, solid, stroke, type Thing } from './draw';
import type { Chapter } from './terrain';
import { shade } from './tint';

const chapters = [farm, mushrooms, sugar, harbour];
const { width, height } = screen;
const pointsPerPage = 15;

/** The x at which the road enters and leaves every page. Stairs cover the place where two chapters meet. */
const gate = width / 2;
const road = ({ way }: Chapter) => curve([[gate, height + 82], [gate, height - 30], ...way, [gate, 82]]);

/** Points along the road of a page, equally far apart. The game lays the chapter's sections out on them. */
export function roadPoints(chapter: number): [number, number][] {
  const points = pathPoints(road(chapters[chapter - 1])).filter(([, y]) => y < height - 96 && y > 150);
  const lengths = [0];
  for (let i = 1; i < points.length; i++)
    lengths.push(lengths[i - 1] + Math.hypot(points[i][0] - points[i - 1][0], points[i][1] - points[i - 1][1]));
  return Array.from({ length: pointsPerPage }, (_, point) => {
    const want = (lengths[lengths.length - 1] * point) / (pointsPerPage - 1);
    const i = Math.max(
      1,
      lengths.findIndex((length) => length >= want - 0.001),
    );
    const share = (want - lengths[i - 1]) / (lengths[i] - lengths[i - 1] || 1);
    const along = (k: 0 | 1) => Math.round(points[i - 1][k] + (points[i][k] - points[i - 1][k]) * share);
    return [along(0), along(1)];
  });
}

/** A chapter lies one step higher than the one before; this is its ground with the cliff at its foot. */
function terrace({ ground, cliff = '#dcb58d' }: Chapter) {
  const brink = [
    [-40, 1392],
    [60, 1376],
    [170, 1398],
    [280, 1384],
    [gate, 1390],
    [470, 1380],
    [590, 1400],
    [690, 1378],
    [790, 1390],
  ];
  const rim = curve(brink);
  const foot = curve(brink.map(([x, y], i) => [x, y + 34 + (i % 2) * 8]));
  const face = `${foot}V900H-40Z`;
  return (
    flat(face, cliff) +
    clip(
      face,
      Array.from({ length: 16 }, (_, i) =>
        stroke(`M${20 + i * 48} ${1390 + (i % 3) * 6}v${26 + (i % 2) * 10}`, shade(cliff, 0.22), 4),
      ).join(''),
    ) +
    stroke(foot, edge(cliff), 3) +
    flat(`${rim}V-200H-40Z`, ground) +
    stroke(rim, light(ground, 0.5), 10) +
    stroke(rim, edge(ground), 3)
  );
}

/** The layers of the road, from the shadow up. Each is painted for the page and its neighbours before the next. */
const coats: ((chapter: Chapter, d: string) => string)[] = [
  ({ ground }, d) => stroke(d, mix(ground, shade(ground, 0.3), 0.7), 62, 'transform="translate(0 7)"'),
  ({ paving }, d) => stroke(d, shade(paving, 0.42), 58),
  ({ paving }, d) => stroke(d, paving, 52),
  ({ paving }, d) => stroke(d, light(paving, 0.55), 30, 'transform="translate(-3 -5)"'),
];

/** Steps up the cliff to the next chapter. */
const stairs = ({ paving }: Chapter) =>
  [0, 1, 2, 3]
    .map((i) => solid(box(gate - 36 - i * 3, 48 + i * 15, 72 + i * 6, 17, 4), light(paving, 0.3), { cast: [0, 7] }))
    .join('');

function draw(chapter: number) {
  const near = [-1, 0, 1].map((step) => ({
    ...chapters[(chapter - 1 + step + chapters.length) % chapters.length],
    shift: -step * height,
  }));
  const lower = (content: string, shift: number) => `<g transform="translate(0 ${shift})">${content}</g>`;
  const things = near
    .flatMap(({ things: list, shift }) => list().map(([x, y, drawing, how]): Thing => [x, y + shift, drawing, how]))
    .sort((a, b) => a[1] - b[1])
    .map(([x, y, drawing, how]) => put(x, y, drawing, how));
  return (
    near.map((one) => lower(terrace(one), one.shift)).join('') +
    near.map((one) => lower(one.land(), one.shift)).join('') +
    coats.map((coat) => near.map((one) => lower(coat(one, road(one)), one.shift)).join('')).join('') +
    near.map((one) => lower(stairs(one) + (one.bridges?.() ?? ''), one.shift)).join('') +
    things.join('')
  );
}

/** Name → a chapter's page, and what moves on it. */
export const pages = Object.fromEntries(
  chapters.map(({ movers }, i) => [`map-${i + 1}`, { page: () => draw(i + 1), movers }]),
);
