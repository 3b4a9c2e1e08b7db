/** Drawing is nearly all that a page costs without a graphics card. So frames run, but only screenshots are drawn. */
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    isDrawing: boolean;
  }
}

export async function drawOnlyForPictures(page: Page) {
  await page.addInitScript(() => {
    skipDraws(WebGL2RenderingContext.prototype);
    skipDraws(WebGLRenderingContext.prototype as WebGL2RenderingContext);
    function skipDraws(gl: WebGL2RenderingContext) {
      const { bindFramebuffer } = gl;
      // Drawing into a texture is not skipped, as the game may do it only once and keep the picture. But after a frame's
      // first draw onto the page itself, textures only serve effects on the page, and are skipped like the page.
      let isForPage = false;
      let buffer: WebGLFramebuffer | null = null;
      gl.bindFramebuffer = function (target, next) {
        if (target !== this.READ_FRAMEBUFFER) buffer = next;
        bindFramebuffer.call(this, target, next);
      };
      function beginPage() {
        isForPage = true;
        queueMicrotask(() => {
          isForPage = false;
        });
      }
      for (const name of [
        'clear',
        'drawArrays',
        'drawElements',
        'drawArraysInstanced',
        'drawElementsInstanced',
      ] as const) {
        const draw = gl[name];
        if (!draw) continue;
        gl[name] = function (...values: unknown[]) {
          if (!buffer && !isForPage) beginPage();
          if (window.isDrawing || !isForPage) Reflect.apply(draw, this, values);
        };
      }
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
