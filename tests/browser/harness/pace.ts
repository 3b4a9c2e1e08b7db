/** Lets a page's frames tell of more time than has passed. The game takes that for a device with a low frame rate. */
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    pace: number;
  }
}

export async function allowFasterFrames(page: Page) {
  await page.addInitScript(() => {
    const request = window.requestAnimationFrame.bind(window);
    let [last, lead] = [0, 0];
    window.pace = 1;
    window.requestAnimationFrame = (callback) =>
      request((now) => {
        lead += (now - last) * (window.pace - 1);
        last = now;
        callback(now + lead);
      });
  });
}

export function setPace(page: Page, pace: number) {
  return page.evaluate((value) => {
    window.pace = value;
  }, pace);
}
