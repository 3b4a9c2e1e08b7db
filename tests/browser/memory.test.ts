/** What the game may hold of a phone's memory, and that nothing looks different for what it frees. */
import { expect, test } from 'vitest';
import type { Game } from './harness';
import { heapGrowth, MEMORY, PHONE, pictureMemory } from './harness/memory';
import { rememberMenu } from './harness/menuLook';
import { play } from './harness/play';
import { readManifest } from './harness/site';

const textures = async (game: Game) => (await pictureMemory(game)).textures;

test('pictures keep their budgets whatever is loaded, and those that were freed are back at once', async () => {
  const game = await play(PHONE);
  await game.see('FirstRechargeView');
  await game.calm();
  expect(await textures(game)).toBeLessThan(MEMORY.textures.home);

  await game.tap('FirstRechargeView/close');
  await game.gone('FirstRechargeView');
  const expectSameMenu = await rememberMenu(game);
  await game.page.evaluate('window.game.director.scene.opacity = 0');
  const others = Object.keys(readManifest().bundles).filter((name) => !/^(kit|icons-home)/.test(name));
  await game.page.evaluate((names) => Promise.all(names.map(window.game.assets.loadBundle)), others);
  await game.until(async () => (await textures(game)) < MEMORY.textures.home, 'pictures are freed');
  expect((await pictureMemory(game)).mostDecoded).toBeLessThan(MEMORY.decoded);

  await game.page.evaluate('window.game.director.scene.opacity = 255');
  await expectSameMenu();
  expect((await pictureMemory(game)).keptDecoded).toBe(0);
  expect(game.problems).toEqual([]);
});

test('pictures come back after the graphics card has been lost', async () => {
  const game = await play({ realPhone: true });
  await game.calm();
  const expectSameMenu = await rememberMenu(game);
  await game.page.evaluate(async () => {
    const canvas = document.querySelector('canvas');
    const loss = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
    const event = (name: string) => new Promise((resolve) => canvas?.addEventListener(name, () => setTimeout(resolve)));
    await Promise.all([event('webglcontextlost'), loss?.loseContext()]);
    await Promise.all([event('webglcontextrestored'), loss?.restoreContext()]);
  });
  await expectSameMenu();
});

test('screens that are opened and closed leave nothing on the heap', async () => {
  const game = await play();
  expect((await heapGrowth(game)).growth).toBeLessThan(MEMORY.heapGrowth);
});
