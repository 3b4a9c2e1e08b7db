/** A page's time: its date, and the pace of its frames. */
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    pace: number;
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
