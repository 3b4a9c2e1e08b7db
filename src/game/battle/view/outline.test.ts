/** The rims and the paper of a fight are cut out by what the packed art notes of each figure's parts. */
import { expect, test } from 'vitest';
import { FIGURE_IDS, type Figure } from '#config/figureIds';
import { tables } from '#config/index';
import { Node, Silhouette, Skeleton } from '#engine';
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
  const silhouette = skeleton.node.addComponent(Silhouette);
  expect(skeleton.cutOut(silhouette, 0)).toBe(true);
  const points = silhouette.points.filter(({ x, y }) => x !== 0 || y !== 0);
  const extent = [
    Math.max(...points.map(({ x }) => x)),
    -Math.min(...points.map(({ x }) => x)),
    Math.max(...points.map(({ y }) => y)),
  ];
  const box = [sideways.right, sideways.left, height];
  for (const [i, far] of extent.entries()) expect(Math.abs(far - box[i])).toBeLessThan(0.15 * height);
});
