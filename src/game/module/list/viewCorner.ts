/** Which part of a list is in view. */
import type { Node, Point, ScrollView } from '#engine';

/** The view's upper left corner in the holder's space. World points would not do: a panel may be at scale 0. */
export function viewCornerIn(holder: Node, { viewport }: ScrollView): Point {
  const corner = { x: viewport.left, y: viewport.top };
  for (let node: Node | null = holder; node && node !== viewport; node = node.parent) {
    corner.x -= node.x;
    corner.y -= node.y;
  }
  return corner;
}
