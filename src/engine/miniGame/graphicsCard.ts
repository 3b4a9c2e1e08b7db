/** Sees by itself when the game has lost the graphics card and has it back: not every app tells. */
import type { WebGLRenderer } from 'pixi.js';

/** After a longer pause between two frames, the game was away, and may have missed both. */
const LONGEST_PAUSE_MS = 500;

/** To be called before the frames begin to run, so that it looks ahead of each. */
export function watchGraphicsCard(renderer: WebGLRenderer) {
  const { context, gl } = renderer;
  let wasLost = false;
  /** Something that the card has only until it is lost. */
  let mark = gl.createShader(gl.VERTEX_SHADER);
  renderer.runners.contextChange.add({
    contextChange() {
      wasLost = false;
      mark = gl.createShader(gl.VERTEX_SHADER);
    },
  });

  let last = 0;
  const look = (now = performance.now()) => {
    requestAnimationFrame(look);
    wasLost ||= context.isLost || (now - last > LONGEST_PAUSE_MS && !gl.isShader(mark as WebGLShader));
    last = now;
    // @ts-expect-error This is what the renderer does when it is told.
    if (wasLost && !context.isLost) context.handleContextRestored();
  };
  requestAnimationFrame(look);
}
