/** Without a graphics card, drawing is nearly all that a page costs. So it runs its frames, but draws only for pictures. */
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    isDrawing: boolean;
  }
}

export async function drawOnlyForPictures(page: Page) {
  await page.addInitScript(() => {
    const gl = WebGL2RenderingContext.prototype;
    const { bindFramebuffer } = gl;
    // What is drawn into a texture may be drawn only once, so it goes through. But colour effects do that in every
    // frame, and cost more than all the rest.
    const KNOWN_AFTER = 3;
    const textures = new WeakMap<WebGLFramebuffer, { frame: number; inARow: number }>();
    let frame = 0;
    let isWanted = false;
    const count = () => {
      frame++;
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);

    gl.bindFramebuffer = function (target, buffer) {
      if (target !== this.READ_FRAMEBUFFER) isWanted = buffer !== null && isDrawnOnce(buffer);
      bindFramebuffer.call(this, target, buffer);
    };
    function isDrawnOnce(buffer: WebGLFramebuffer) {
      const seen = textures.get(buffer) ?? { frame, inARow: 0 };
      if (frame > seen.frame) seen.inARow = frame === seen.frame + 1 ? seen.inARow + 1 : 0;
      seen.frame = frame;
      textures.set(buffer, seen);
      return seen.inARow < KNOWN_AFTER;
    }
    for (const name of [
      'clear',
      'drawArrays',
      'drawElements',
      'drawArraysInstanced',
      'drawElementsInstanced',
    ] as const) {
      const draw = gl[name];
      gl[name] = function (...values: unknown[]) {
        if (window.isDrawing || isWanted) Reflect.apply(draw, this, values);
      };
    }
  });
}

/** Waits until the game has run one whole frame more. */
export function nextFrame(page: Page) {
  return page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
}

/** Draws one frame, which then stays on the page. */
export function drawFrame(page: Page) {
  return page.evaluate(async () => {
    await new Promise(requestAnimationFrame);
    window.isDrawing = true;
    await new Promise(requestAnimationFrame);
    window.isDrawing = false;
  });
}
