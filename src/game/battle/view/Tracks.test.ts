import { expect, test } from 'vitest';
import { Node, type Point, Polygons } from '#engine';
import { Tracks } from './Tracks';
import type { UnitView } from './UnitView';

const SIZE = { height: 150, front: 60 };

/** A figure that is drawn before those with a lower `zIndex`. */
function figure(x: number, y: number, zIndex: number): UnitView {
  const node = new Node('Hero');
  node.setPosition(x, y);
  node.zIndex = zIndex;
  return { node, size: SIZE, unit: { camp: 1 } } as unknown as UnitView;
}

test('a trail begins and ends where the two are seen, whoever stands before them', () => {
  const [dealer, victim] = [figure(0, 40, 0), figure(300, 0, 0)];
  function trailWith(...others: UnitView[]) {
    const layer = new Node('tracks');
    new Tracks(layer, () => [dealer, victim, ...others]).lay(dealer, victim, { weight: 1 });
    const [outline] = layer.children[0].getComponent(Polygons)?.outlines ?? [];
    const [tail, otherTail] = [outline[0], outline[outline.length - 1]];
    const from = { x: (tail.x + otherTail.x) / 2, y: (tail.y + otherTail.y) / 2 };
    return { from, to: outline[(outline.length - 1) / 2] };
  }
  const isOn = ({ node }: UnitView, { x, y }: Point) =>
    Math.abs(x - node.x) < 0.8 * SIZE.front && y > node.y && y < node.y + 0.85 * SIZE.height;

  const friends = [1, -1].map((zIndex) => [figure(30, 0, zIndex), figure(270, -30, zIndex)]);
  const [[besideDealer, besideVictim]] = friends;
  const [aroundThem, overThem] = friends.map((two) => trailWith(...two));
  expect([isOn(besideDealer, overThem.from), isOn(besideVictim, overThem.to)]).toEqual([true, true]);
  expect([isOn(besideDealer, aroundThem.from), isOn(besideVictim, aroundThem.to)]).toEqual([false, false]);
});
