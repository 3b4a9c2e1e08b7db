import { expect, test } from 'vitest';
import bundle from '../bundles/effects';
import { effects } from '../scenery/effects';
import { lengthOf, load, sample } from './playback';
import { strip } from './strip';

test.each(effects)('the effect $name shows something in every frame, and only a loop starts again', (effect) => {
  const { frames, fps, loop } = effect;
  const data = load(strip(effect));
  const shown = (frame: number) => sample(data, 'animation', frame / fps).shownIn('frame');
  expect(lengthOf(data, 'animation')).toBeCloseTo(frames / fps);
  const seen = Array.from({ length: frames }, (_, frame) => shown(frame + 0.5));
  expect(seen).not.toContain(undefined);
  expect(new Set(seen).size).toBeGreaterThan(1);
  expect(shown(frames + 0.1)).toBe(loop ? seen[0] : undefined);
});

test('a projectile has a hit shape, and the animation of a hit is called "hit"', () => {
  expect(sample(load(bundle.skeletons['spine/bullet/arrow']()), 'animation', 0.1).reachOf('bullet_k')).toBeGreaterThan(
    0,
  );
  expect(sample(load(bundle.skeletons['spine/hit/slash']()), 'hit', 0.1).shownIn('frame')).toBeDefined();
});
