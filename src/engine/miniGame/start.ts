/** Starts the engine inside a chat or video app, which gives a game no web page. */
import 'pixi.js/filters';
import 'pixi.js/unsafe-eval';
import { CanvasSource, DOMAdapter, Graphics, WebGLRenderer } from 'pixi.js';
import { catalogue } from '../assets/catalogue';
import { FREE_LINE, isAddress, whenQuiet } from '../assets/loading';
import { needsMipmaps } from '../assets/PageMemory';
import { deviceStorage } from '../core/deviceStorage';
import { warnOnce } from '../core/errors';
import type { EngineOptions, Host } from '../core/host';
import { fromWindow, placeIn, placement } from '../core/placement';
import { screen } from '../core/screen';
import { prepareToDraw, runFrames } from '../frames';
import { clock } from '../time/clock';
import { followFingers } from '../touch/fingers';
import { touches } from '../touch/touches';
import { device, readText } from './device';
import { fileFinder, removeOthers } from './files';
import { watchGraphicsCard } from './graphicsCard';
import { endTyping, initKeyboard, isTapWaiting, openInput } from './keyboard';
import { MiniGamePages } from './MiniGamePages';
import { initSound, playSound } from './sound';

interface MiniGameOptions extends EngineOptions {
  /** The address of all assets. The package has only the first screen's fonts and data, in `assetFolder`. */
  site: string;
  /** The app has taken the graphics card from the game for good. */
  onCardLost(): void;
}

export async function startEngine(options: MiniGameOptions) {
  const { assetFolder, site, onDownloadFailed, onCardLost } = options;
  const canvas = screenCanvas();
  const renderer = new WebGLRenderer();
  const pages = new MiniGamePages(renderer);
  const pathOf = fileFinder(assetFolder, site, (address) => onDownloadFailed?.('asset', address));
  const host: Host = {
    draws: true,
    renderer,
    async readText(file) {
      const text = await readText(await pathOf(file));
      if (file === catalogue.rest) removeOthers(file, text);
      return text;
    },
    async readImage(file, { isShownSmall }) {
      const path = isAddress(file) ? file : await pathOf(file);
      return pages.add(path, { mipmaps: needsMipmaps(isShownSmall) });
    },
    prepareImage: (image) => pages.prepare(image),
    expectImage: (image) => pages.expect(image),
    keepImage: (image) => pages.keep(image),
    saveMemory: (isSaving) => pages.save(isSaving),
    async addFont(family, file) {
      const known = device.loadFont(await pathOf(file));
      if (!known) warnOnce(`This device cannot read ${file}, and shows texts in its own font`);
      return known ?? family;
    },
    playSound: (file, options) => playSound(() => pathOf(file), options),
    prepareSound: (file) =>
      void whenQuiet(FREE_LINE)
        .then(() => pathOf(file))
        .catch(() => {}),
    openInput,
    storage: deviceStorage(),
  };
  await prepareToDraw(canvas, renderer, host, options);

  watchGraphicsCard(renderer);
  const { stage, resize } = runFrames(renderer, pages, onCardLost);
  const bounds = stage.addChild(new Graphics());
  /** The canvas always fills the screen. Where that is wider than the game, as on a tablet, its sides stay empty. */
  const adapt = () => {
    const { windowWidth, windowHeight, pixelRatio } = device.getSystemInfoSync();
    resize(placeIn(windowWidth, windowHeight, pixelRatio));
    const { left, top, scale } = placement;
    renderer.resize(windowWidth / scale, windowHeight / scale, screen.resolution);
    stage.position.set(left / scale, top / scale + screen.height);
    const isWider = left + top > 1;
    bounds.clear();
    if (isWider) bounds.rect(0, -screen.height, screen.width, screen.height).fill();
    stage.mask = isWider ? bounds : null;
  };
  adapt();
  device.onWindowResize?.(adapt);
  device.onMemoryWarning?.(() => pages.freeDrawnBefore(performance.now() - 1000));
  listenToFingers();
  initKeyboard();
  initSound();
}

/** Lets PixiJS use the app's canvases and pictures. The first canvas that an app makes is its screen. */
function screenCanvas() {
  DOMAdapter.set({
    ...DOMAdapter.get(),
    createCanvas: (width = 1, height = 1) => Object.assign(device.createCanvas(), { width, height }),
    createImage: () => device.createImage(),
    getWebGLRenderingContext: () => WebGL1 as unknown as typeof WebGLRenderingContext,
  });
  CanvasSource.test = (resource): resource is HTMLCanvasElement => typeof resource?.getContext === 'function';
  const canvas = device.createCanvas();
  // PixiJS listens for a lost graphics card, which not every app reports.
  canvas.addEventListener ??= () => {};
  return canvas;
}

/** `instanceof` tells PixiJS which version of WebGL it has. */
const WebGL1 = { [Symbol.hasInstance]: (context: object) => !('texStorage2D' in context) };

function listenToFingers() {
  const fingers = followFingers();
  const down = new Set<number>();
  device.onTouchStart(({ changedTouches }) => {
    for (const touch of changedTouches) {
      // This touch would cancel a tap that waits for the keyboard.
      if (!isTapWaiting()) fingers.press(touch.identifier, down.size === 0, fromWindow(touch), clock.now());
      down.add(touch.identifier);
    }
  });
  device.onTouchMove(({ changedTouches }) => {
    // So would a finger that moves on after that tap.
    if (isTapWaiting()) return;
    for (const touch of changedTouches) fingers.move(touch.identifier, true, fromWindow(touch), clock.now());
  });
  device.onTouchEnd(({ changedTouches }) => {
    for (const touch of changedTouches) {
      down.delete(touch.identifier);
      if (!fingers.lift(touch.identifier)) continue;
      const [point, time] = [fromWindow(touch), clock.now()];
      endTyping((isAsSeen) => (isAsSeen ? touches.end(point, time) : touches.cancel()));
    }
  });
  device.onTouchCancel(({ changedTouches }) => {
    for (const touch of changedTouches) {
      down.delete(touch.identifier);
      if (fingers.lift(touch.identifier)) touches.cancel();
    }
  });
}
