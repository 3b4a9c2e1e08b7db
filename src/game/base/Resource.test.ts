import { afterEach, expect, it, vi } from 'vitest';
import { Node, Sprite } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { Resource } from './Resource';

afterEach(() => vi.restoreAllMocks());

const cutPictures = (stage: Stage) =>
  vi.spyOn(Reflect.get(stage, 'host'), 'readImage').mockRejectedValue(new Error('cut'));

it.each([
  ['https://example.org/there.png', 0],
  ['https://example.org/gone.png', 1],
  ['images/nothing', 1],
  ['', 1],
])('setting the picture "%s" reports %i failures', async (path, failures) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const stage = createStage();
  if (failures > 0) cutPictures(stage);
  const onFailed = vi.fn();
  Resource.setSpriteFrame(stage.mount(new Node()).addComponent(Sprite).node, path, onFailed);
  await stage.settle();
  expect(onFailed).toHaveBeenCalledTimes(failures);
});

it('a picture that fails to load after another one was set does not call its onFailed', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const stage = createStage();
  cutPictures(stage);
  const { node } = stage.mount(new Node()).addComponent(Sprite);
  const onFailed = vi.fn();
  Resource.setSpriteFrame(node, 'https://example.org/gone.png', onFailed);
  Resource.setSpriteFrame(node, 'https://example.org/next.png');
  await expect(Resource.loadResource('https://example.org/gone.png')).rejects.toThrow();
  await stage.settle();
  expect(onFailed).not.toHaveBeenCalled();
});
