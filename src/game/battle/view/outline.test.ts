/** The rims and the paper of a fight are cut out by what the packed art notes of each figure's parts. */
import { expect, test } from 'vitest';
import { FIGURE_IDS, type Figure } from '#config/figureIds';
import { tables } from '#config/index';
import { Node, Skeleton } from '#engine';
import { createStage } from '#engine/headless/stage';
import { dressFigure } from './figure';

test.each<Figure>(['pail', 'hex', 'gloop', 'gulp'])('the outline of %s runs around its picture', async (figure) => {
  const stage = createStage();
  const skeleton = stage.mount(new Node('figure')).addComponent(Skeleton);
  const row = tables.heroCfg.find(({ uuid }) => uuid === FIGURE_IDS[figure]);
  if (!row) throw new Error(`No row for ${figure}`);
  dressFigure(skeleton, row);
  await new Promise<void>((resolve) => skeleton.whenReady(resolve));
  const { heightAboveFeet: height, sideways = { left: 0, right: 0 } } = skeleton;
  const reach = skeleton.reachAround({ x: 0, y: height / 2 }, 36) ?? [];
  const ends = reach.map((far, i) => [far * Math.cos((i * Math.PI) / 18), far * Math.sin((i * Math.PI) / 18)]);
  const extent = [
    Math.max(...ends.map(([x]) => x)),
    -Math.min(...ends.map(([x]) => x)),
    Math.max(...ends.map(([, y]) => y)),
  ];
  const box = [sideways.right, sideways.left, height / 2];
  for (const [i, far] of extent.entries()) expect(Math.abs(far - box[i])).toBeLessThan(0.15 * height);
});
