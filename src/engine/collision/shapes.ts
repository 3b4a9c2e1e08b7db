/** Tests between shapes. Polygons may wind either way; for overlaps they must be convex. */
import SAT from 'sat';
import { cornersOf, type Point, type Rect } from '../core/geometry';

function toPolygon(points: Point[]) {
  const doubleArea = points.reduce((sum, { x, y }, i) => {
    const next = points[(i + 1) % points.length];
    return sum + x * next.y - next.x * y;
  }, 0);
  const corners = points.map(({ x, y }) => new SAT.Vector(x, y));
  return new SAT.Polygon(new SAT.Vector(), doubleArea < 0 ? corners.reverse() : corners);
}

export const polygonsOverlap = (a: Point[], b: Point[]) =>
  a.length > 0 && b.length > 0 && SAT.testPolygonPolygon(toPolygon(a), toPolygon(b));

export const rectOverlapsPolygon = (rect: Rect, polygon: Point[]) => polygonsOverlap(cornersOf(rect), polygon);

export const polygonContains = (polygon: Point[], { x, y }: Point) =>
  polygon.length > 0 && SAT.pointInPolygon(new SAT.Vector(x, y), toPolygon(polygon));
