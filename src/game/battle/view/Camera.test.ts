import { expect, test } from 'vitest';
import { Node } from '#engine';
import { Camera } from './Camera';

test('when two units fall in quick succession, the camera zooms in, glides from one to the other and returns', () => {
  const stage = new Node('stage');
  const camera = new Camera(stage);
  const shots: { scale: number; x: number }[] = [];
  for (let frame = 0; frame < 120; frame++) {
    if (frame === 0) camera.leanTo({ x: 250, y: 0 });
    if (frame === 20) camera.leanTo({ x: -250, y: 0 });
    camera.advance(1 / 60, []);
    shots.push({ scale: stage.scale, x: stage.x });
  }
  const steps = shots.slice(1).map(({ scale, x }, i) => [Math.abs(scale - shots[i].scale), Math.abs(x - shots[i].x)]);
  expect(Math.max(...shots.map(({ scale }) => scale))).toBeGreaterThan(1.1);
  expect(Math.max(...steps.map(([zoomed]) => zoomed))).toBeLessThan(0.02);
  expect(Math.max(...steps.map(([, panned]) => panned))).toBeLessThan(14);
  expect(shots.at(-1)).toEqual({ scale: 1, x: expect.closeTo(0) });
});
