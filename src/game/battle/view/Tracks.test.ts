import { expect, test } from 'vitest';
import { Node, Polygons } from '#engine';
import { Tracks } from './Tracks';
import type { UnitView } from './UnitView';

/** A figure that is drawn before those with a lower `zIndex`. */
function figure(x: number, y: number, zIndex: number): UnitView {
  const node = new Node('Hero');
  node.setPosition(x, y);
  node.zIndex = zIndex;
  return { node, size: { height: 150, front: 60 }, unit: { camp: 1 } } as unknown as UnitView;
}

test('a trail begins where its dealer is seen, though a friend stands before him', () => {
  const [dealer, victim] = [figure(0, 40, 0), figure(300, 0, 0)];
  const beginsAt = (...friends: UnitView[]) => {
    const layer = new Node('tracks');
    new Tracks(layer, () => [dealer, victim, ...friends]).lay(dealer, victim, { weight: 1 });
    const [outline] = layer.children[0].getComponent(Polygons)?.outlines ?? [];
    return {
      x: (outline[0].x + outline[outline.length - 1].x) / 2,
      y: (outline[0].y + outline[outline.length - 1].y) / 2,
    };
  };
  const usual = beginsAt(figure(30, 0, -1));
  expect([usual.x, usual.y]).toEqual([expect.closeTo(30), expect.closeTo(100)]);
  const besideFriend = beginsAt(figure(30, 0, 1));
  expect(besideFriend.y > 135 || besideFriend.x < -21).toBe(true);
});
