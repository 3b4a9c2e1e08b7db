/** A page's time: its date, and the pace of its frames. */
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    pace: number;
    chance: number;
  }
}

/** The game reads the date from `Date.now` alone. Playwright's own clock would take over frames and timers as well. */
export async function setClockAhead(page: Page, ms: number) {
  await page.addInitScript((lead) => {
    const { now } = Date;
    Date.now = () => now() + lead;
  }, ms);
}

/**
 * Tells the game that more time has passed between frames than really has, as on a device with a low frame rate. The
 * game also gets only every other frame of the browser's, which halves what a page costs.
 */
export async function allowFasterFrames(page: Page) {
  await page.addInitScript(() => {
    const request = window.requestAnimationFrame.bind(window);
    let [last, lead] = [0, 0];
    window.pace = 1;
    window.requestAnimationFrame = (callback) =>
      request(() =>
        request((now) => {
          lead += (now - last) * (window.pace - 1);
          last = now;
          callback(now + lead);
        }),
      );
  });
}

export function setPace(page: Page, pace: number) {
  return page.evaluate((value) => {
    window.pace = value;
  }, pace);
}

/** Gives the game the same random numbers in each frame that `letPass` runs. */
export async function fixChance(page: Page) {
  await page.addInitScript(() => {
    window.chance = 0;
    Math.random = () => {
      window.chance = (window.chance + 0.618) % 1;
      return window.chance;
    };
  });
}

/**
 * Takes over the game's time: from now on it only passes in here, and stands still while anything loads. So the same
 * steps always lead to the same picture, on a slow machine too.
 */
export function letPass(page: Page, seconds: number) {
  return page.evaluate(async (frames) => {
    const { director, Http, isLoading } = window.game;
    director.step = () => {};
    for (let frame = 0; frame <= frames; frame++) {
      window.chance = 0;
      if (frame > 0) Object.getPrototypeOf(director).step.call(director, 1 / 20);
      do await new Promise((next) => setTimeout(next));
      while (isLoading() || !Http._ins.isIdle);
    }
  }, seconds * 20);
}
