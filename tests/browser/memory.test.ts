/** How much of a phone's memory the game may use, and that the screen looks the same after some is freed. */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Game } from './harness';
import { rememberLook } from './harness/look';
import { heapGrowth, MEMORY, PHONE, pictureMemory } from './harness/memory';
import { play } from './harness/play';
import { readManifest } from './harness/site';

declare global {
  interface Window {
    music: WeakRef<AudioBuffer>[];
  }
}

const textures = async (game: Game) => (await pictureMemory(game)).textures;

test('pictures keep their budgets whatever is loaded, and those that were freed are back at once', async () => {
  const game = await play(PHONE);
  await game.see('FirstRechargeView');
  await game.calm();
  expect(await textures(game)).toBeLessThan(MEMORY.textures.home);

  await game.tap('FirstRechargeView/close');
  await game.gone('FirstRechargeView');
  const expectSameLook = await rememberLook(game);
  await game.page.evaluate('window.game.director.scene.opacity = 0');
  const others = Object.keys(readManifest().bundles).filter((name) => !/^(kit|icons-home)/.test(name));
  await game.page.evaluate((names) => Promise.all(names.map(window.game.assets.loadBundle)), others);
  await game.until(async () => (await textures(game)) < MEMORY.textures.home, 'pictures are freed');
  expect((await pictureMemory(game)).mostDecoded).toBeLessThan(MEMORY.decoded);

  await game.page.evaluate('window.game.director.scene.opacity = 255');
  await expectSameLook();
  expect((await pictureMemory(game)).keptDecoded).toBe(0);
  expect(game.problems).toEqual([]);
});

test('the page looks the same after the graphics card has been lost, and starts anew if it stays lost', async () => {
  const game = await play({ realPhone: true, preset: 'day3' });
  await game.calm();
  const expectSameLook = await rememberLook(game);
  await game.page.evaluate(async () => {
    const canvas = document.querySelector('canvas');
    const loss = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
    const event = (name: string) => new Promise((resolve) => canvas?.addEventListener(name, () => setTimeout(resolve)));
    await Promise.all([event('webglcontextlost'), loss?.loseContext()]);
    await Promise.all([event('webglcontextrestored'), loss?.restoreContext()]);
  });
  await expectSameLook();

  const isNew = game.page.waitForEvent('load', { timeout: 0 });
  await game.page.evaluate(() => {
    document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext();
  });
  await isNew;
});

test('screens that are opened and closed leave nothing on the heap', async () => {
  const game = await play();
  expect((await heapGrowth(game)).growth).toBeLessThan(MEMORY.heapGrowth);
});

test('music that was stopped is not kept decoded', async () => {
  const beforeLoad = (page: Page) =>
    page.addInitScript(() => {
      window.music = [];
      const { start } = AudioBufferSourceNode.prototype;
      AudioBufferSourceNode.prototype.start = function (...when) {
        if (this.buffer && this.buffer.duration > 10) window.music.push(new WeakRef(this.buffer));
        start.apply(this, when);
      };
      AudioNode.prototype.disconnect = () => {
        throw new Error('Safari does not see the end of what is disconnected, and keeps it');
      };
    });
  const game = await play({ beforeLoad });
  const isDecoded = async () => {
    await game.page.requestGC();
    return game.page.evaluate(() => window.music.map((clip) => !!clip.deref()));
  };
  await game.tap('MenuNode/btn_card');
  await game.until(async () => (await isDecoded()).length === 1, 'the melody begins');
  await game.page.evaluate(() => window.game.open('blacksmith/BlacksmithView'));
  await game.until(async () => `${await isDecoded()}` === 'false,true', 'only the new melody is decoded');
  expect(game.problems).toEqual([]);
});
