/** Starts the engine on a web page. */
import 'pixi.js/filters';
import { Container, WebGLRenderer } from 'pixi.js';
import { catalogue } from '../assets/catalogue';
import { Label } from '../components/Label';
import { setSnapshotRenderer } from '../components/Snapshot';
import { director } from '../core/director';
import { reportError } from '../core/errors';
import { useHost } from '../core/host';
import { screen } from '../core/screen';
import { touches } from '../touch/touches';
import { browserHost } from './browserHost';
import { listenToPointer } from './input';
import { fitToWindow, keepAboveKeyboard, openField } from './page';
import { scriptImporter } from './scripts';
import { initSound } from './sound';

const TRIM_EVERY_MS = 500;
/**
 * Frames that are shorter than this come from a display of 120 Hz (Safari measures them in whole milliseconds). All of
 * them are drawn only while the player touches the game, and until a list that he has flung has come to rest.
 */
const FAST_FRAME_MS = 9.5;
const ROLL_OUT_MS = 3000;
/**
 * How long the page waits in sight for the graphics card once it has lost it. Some phones never give it back to a page
 * that was away for long.
 */
const LONGEST_BLACKOUT_MS = 5000;
/** The most that one frame adds to this wait: the first one after a sleep is as long as the sleep. */
const LONGEST_FRAME_MS = 500;

export interface EngineOptions {
  assetFolder: string;
  /** `start.json` has only the first screen's assets. The whole manifest is then read when it is first needed. */
  list?: 'manifest.json' | 'start.json';
  background: string;
  /** A picture with an atlas page of its own, for the web page around the game: its style gets it as `--surround`. */
  surround?: string;
  /** A file failed to load. Components ask for an asset again by themselves; a script is fetched at its next use. */
  onDownloadFailed?: (kind: 'asset' | 'script', address: string) => void;
}

export async function startEngine(options: EngineOptions) {
  const { assetFolder, list = 'manifest.json', background, surround = '', onDownloadFailed } = options;
  const canvas = document.createElement('canvas');
  const renderer = new WebGLRenderer();
  const host = browserHost(assetFolder, renderer, (address) => onDownloadFailed?.('asset', address));
  useHost(host);
  window.importScript = scriptImporter((address) => onDownloadFailed?.('script', address));
  const [manifest] = await Promise.all([
    host.readText(list),
    renderer.init({ canvas, background, skipExtensionImports: true, antialias: false }),
  ]);
  Object.assign(catalogue, JSON.parse(manifest));
  const surroundFile = catalogue.pages[catalogue.pictures[surround]?.page];
  if (surroundFile) document.body.style.setProperty('--surround', `url(${assetFolder}${surroundFile})`);

  const stage = new Container({ children: [director.scene.view] });
  const followKeyboard = () => keepAboveKeyboard(canvas);
  const hasTouch = window.matchMedia('(any-pointer: coarse)').matches;
  let fittedWidth = 0;
  const adapt = () => {
    // A page around the game has folded it up, or an app has not laid it out yet.
    if (window.innerWidth === 0 || window.innerHeight === 0) return;
    const field = openField();
    // A phone's keyboard may make the window lower; the game keeps its size. Any other change of size ends the typing.
    if (field && hasTouch && window.innerWidth === fittedWidth) return followKeyboard();
    field?.blur();
    fittedWidth = window.innerWidth;
    // Some iPhones leave the page where their keyboard has pushed it.
    window.scrollTo(0, 0);
    const { height, resolution } = fitToWindow(canvas);
    screen.resolution = Math.round(resolution * screen.width) / screen.width;
    renderer.resize(screen.width, height, screen.resolution);
    stage.y = height;
    director.resize(height);
    Label.refreshAll();
  };
  adapt();
  // Other keyboards only cover the window's foot, and the browser may push the page up above them.
  window.visualViewport?.addEventListener('resize', adapt);
  window.visualViewport?.addEventListener('scroll', followKeyboard);
  window.addEventListener('focusin', followKeyboard);
  document.body.append(canvas);
  // By itself the renderer forgets only the textures of 16 units, and some graphics cards have more.
  canvas.addEventListener('webglcontextrestored', () => renderer.resetState());
  setSnapshotRenderer(renderer);
  listenToPointer(canvas);
  initSound();
  setInterval(() => host.pages.trim(), TRIM_EVERY_MS);

  let last = performance.now();
  let scene = director.scene.name;
  let blackoutMs = 0;
  const onFrame = (now: number) => {
    if (blackoutMs > LONGEST_BLACKOUT_MS) return location.reload();
    requestAnimationFrame(onFrame);
    if (now - last < FAST_FRAME_MS && touches.handsOffMs > ROLL_OUT_MS) return;
    blackoutMs = renderer.context.isLost ? blackoutMs + Math.min(now - last, LONGEST_FRAME_MS) : 0;
    director.step(Math.max(0, now - last) / 1000);
    last = now;
    try {
      Label.paintChanged();
      const began = performance.now();
      renderer.render(stage);
      if (scene !== director.scene.name) host.pages.freeDrawnBefore(began);
      scene = director.scene.name;
    } catch (error) {
      reportError(error, 'Drawing');
    }
    touches.seeFrame();
  };
  requestAnimationFrame(onFrame);
}
