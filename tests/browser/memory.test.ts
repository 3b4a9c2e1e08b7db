/** What the game may hold of a phone's memory, and that nothing looks different for what it frees. */
import { expect, test } from 'vitest';
import { readManifest } from '#engine/headless/HeadlessHost';
import type { Game } from './harness';
import { drawFrame } from './harness/frames';
import { countPictures, heapGrowth, MEMORY, pictureMemory } from './harness/memory';
import { play } from './harness/play';
import { logInAs } from './steps';

const textures = async (game: Game) => (await pictureMemory(game)).textures;

/** The menu, in the very next frame. Game time stands still, so it looks the same each time. */
async function menuPicture(game: Game) {
  await drawFrame(game.page);
  return game.page.screenshot({ clip: { x: 0, y: 784, width: 390, height: 60 } });
}

test('pictures keep their budgets whatever is loaded, and those that were freed are back at once', async () => {
  const game = await play({ stopAtLogin: true, realPhone: true, beforeLoad: countPictures });
  expect(await textures(game)).toBeLessThan(MEMORY.textures.firstScreen);
  await logInAs(game, 'tester');
  await game.see('BattleView/challenge');
  await game.calm();
  expect(await textures(game)).toBeLessThan(MEMORY.textures.home);

  await game.page.evaluate(() => Object.assign(window.game.director, { timeScale: 0 }) && undefined);
  const before = await menuPicture(game);
  const showScene = (opacity: number) =>
    game.page.evaluate((value) => Object.assign(window.game.director.scene, { opacity: value }) && undefined, opacity);
  await showScene(0);
  const everything = Object.keys(readManifest().bundles ?? {});
  await game.page.evaluate((names) => Promise.all(names.map(window.game.assets.loadBundle)), everything);
  await game.until(async () => (await textures(game)) < MEMORY.textures.anywhere, 'pictures are freed');
  expect((await pictureMemory(game)).mostDecoded).toBeLessThan(MEMORY.decoded);
  await game.page.waitForTimeout(2500);

  const whileHidden = await textures(game);
  await showScene(255);
  expect((await menuPicture(game)).equals(before)).toBe(true);
  expect(game.problems).toEqual([]);
  console.log(whileHidden, await textures(game));
});

test('pictures come back after the graphics card has been lost', async () => {
  const game = await play({ realPhone: true });
  await game.page.evaluate(() => Object.assign(window.game.director, { timeScale: 0 }) && undefined);
  await game.calm();
  const before = await menuPicture(game);
  await game.page.evaluate(async () => {
    const canvas = document.querySelector('canvas');
    const loss = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
    const event = (name: string) => new Promise((resolve) => canvas?.addEventListener(name, () => setTimeout(resolve)));
    await Promise.all([event('webglcontextlost'), loss?.loseContext()]);
    await Promise.all([event('webglcontextrestored'), loss?.restoreContext()]);
  });
  expect((await menuPicture(game)).equals(before)).toBe(true);
});

test('screens that are opened and closed leave nothing on the heap', async () => {
  const game = await play();
  expect((await heapGrowth(game)).growth).toBeLessThan(MEMORY.heapGrowth);
});
