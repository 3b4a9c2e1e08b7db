import { expect, it, vi } from 'vitest';
import { Node, Sprite } from '#engine';
import { createStage } from '#engine/headless/stage';
import { Resource } from '#game/base/Resource';
import { getHeadImg } from './assetPaths';
import { showPortrait } from './portrait';

it("a portrait that does not load shows the default face, not the previous player's", async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const stage = createStage();
  const sprite = stage.mount(new Node()).addComponent(Sprite);
  const shown = async (show: () => void) => {
    show();
    await stage.settle();
    return Reflect.get(sprite.node.view.children[0], 'texture');
  };
  const common = await shown(() => (sprite.path = getHeadImg('')));
  const hero = await shown(() => showPortrait(sprite, 302));
  expect(hero).not.toBe(common);
  expect(await shown(() => showPortrait(sprite, 999))).toBe(common);
  expect(await shown(() => showPortrait(sprite, 302))).toBe(hero);
  vi.spyOn(Reflect.get(stage, 'host'), 'readImage').mockRejectedValue(new Error('cut'));
  expect(await shown(() => showPortrait(sprite, 'https://example.org/gone.png'))).toBe(common);
  vi.restoreAllMocks();
});

it('a portrait from the web also shows on a screen that opens only after it was set', async () => {
  const stage = createStage();
  await Resource.loadResource(getHeadImg(''));
  const sprite = new Node().addComponent(Sprite);
  const drawn = () => Reflect.get(sprite.node.view.children[0], 'texture');
  showPortrait(sprite, 'https://example.org/face.png');
  const common = drawn();
  stage.mount(sprite.node);
  await stage.settle();
  expect(drawn()).not.toBe(common);
});

it('a portrait is cropped to its place, not squeezed', async () => {
  const stage = createStage();
  const sprite = stage.mount(new Node()).addComponent(Sprite);
  sprite.node.setSize(50, 100);
  showPortrait(sprite, 'https://example.org/square.png');
  await stage.settle();
  expect(sprite.node.view.children[0]).toMatchObject({ width: 100, height: 100 });
});

it('a portrait with an http address is loaded over https', () => {
  expect(getHeadImg('http://example.org/face.png')).toBe('https://example.org/face.png');
});
