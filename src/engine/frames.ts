/** The loop that runs and draws the game's frames. Each host that has a screen starts it with a renderer of its own. */
import { Container, type WebGLRenderer } from 'pixi.js';
import { catalogue } from './assets/catalogue';
import type { PageMemory } from './assets/PageMemory';
import { Label } from './components/Label';
import { setSnapshotRenderer } from './components/Snapshot';
import { director } from './core/director';
import { reportError } from './core/errors';
import { type EngineOptions, type Host, useHost } from './core/host';
import { screen } from './core/screen';
import { touches } from './touch/touches';

const TRIM_EVERY_MS = 500;
/**
 * Frames that are shorter than this come from a display of 120 Hz (Safari measures them in whole milliseconds). All of
 * them are drawn only while the player touches the game, and until a list that he has flung has come to rest.
 */
const FAST_FRAME_MS = 9.5;
const ROLL_OUT_MS = 3000;
/**
 * How long the game waits for a lost graphics card, not counting the time out of sight. Some phones never give it back to
 * a game that was away for long.
 */
const LONGEST_BLACKOUT_MS = 5000;
/** The most that one frame adds to this wait: the first one after a sleep is as long as the sleep. */
const LONGEST_FRAME_MS = 500;

/** Makes the renderer ready, and reads the list of assets meanwhile. */
export async function prepareToDraw(
  canvas: HTMLCanvasElement,
  renderer: WebGLRenderer,
  host: Host,
  { list = 'manifest.json', background }: EngineOptions,
) {
  useHost(host);
  const [assets] = await Promise.all([
    host.readText(list),
    renderer.init({ canvas, background, skipExtensionImports: true, antialias: false }),
  ]);
  Object.assign(catalogue, JSON.parse(assets));
  // Once a lost graphics card is back, the renderer by itself forgets only the textures of 16 units. Some cards have more.
  renderer.runners.contextChange.add({ contextChange: () => renderer.resetState() });
}

/** `onCardLost` is called if the graphics card was lost and does not come back. No frame runs after that. */
export function runFrames(renderer: WebGLRenderer, pages: PageMemory, onCardLost: () => void) {
  const stage = new Container({ children: [director.scene.view] });
  setSnapshotRenderer(renderer);
  setInterval(() => pages.trim(), TRIM_EVERY_MS);

  let last = 0;
  let scene = director.scene.name;
  let blackoutMs = 0;
  const onFrame = (now = performance.now()) => {
    if (blackoutMs > LONGEST_BLACKOUT_MS) return onCardLost();
    requestAnimationFrame(onFrame);
    if (now - last < FAST_FRAME_MS && touches.handsOffMs > ROLL_OUT_MS) return;
    blackoutMs = renderer.context.isLost ? blackoutMs + Math.min(now - last, LONGEST_FRAME_MS) : 0;
    director.step(Math.max(0, now - last) / 1000);
    last = now;
    if (pages.skipsFrame()) return;
    try {
      Label.paintChanged();
      const began = performance.now();
      renderer.render(stage);
      if (scene !== director.scene.name) pages.freeDrawnBefore(began);
      scene = director.scene.name;
    } catch (error) {
      reportError(error, 'Drawing');
    }
    touches.seeFrame();
  };
  requestAnimationFrame(onFrame);

  return {
    stage,
    resize({ height, resolution }: { height: number; resolution: number }) {
      screen.resolution = Math.round(resolution * screen.width) / screen.width;
      renderer.resize(screen.width, height, screen.resolution);
      stage.y = height;
      director.resize(height);
      Label.refreshAll();
    },
  };
}
