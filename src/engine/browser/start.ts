/** Starts the engine on a web page. */
// Every fight calls functions that older browsers and web views lack.
import '../core/language';
import 'pixi.js/filters';
import { unsafeEvalSupported, WebGLRenderer } from 'pixi.js';
import { catalogue } from '../assets/catalogue';
import type { EngineOptions } from '../core/host';
import { prepareToDraw, runFrames } from '../frames';
import { browserHost } from './browserHost';
import { listenToPointer } from './input';
import { fitToWindow, keepAboveKeyboard, openField } from './page';
import { scriptImporter } from './scripts';
import { initSound } from './sound';

export async function startEngine(options: EngineOptions) {
  const { assetFolder, surround = '', onDownloadFailed } = options;
  window.importScript = scriptImporter((address) => onDownloadFailed?.('script', address));
  // Lets the renderer do without `eval`, where the page's Content-Security-Policy forbids it.
  // @ts-expect-error It has no types.
  if (!unsafeEvalSupported()) await import('pixi.js/unsafe-eval');
  const canvas = document.createElement('canvas');
  const renderer = new WebGLRenderer();
  const host = browserHost(assetFolder, renderer, (address) => onDownloadFailed?.('asset', address));
  await prepareToDraw(canvas, renderer, host, options);
  const surroundFile = catalogue.pages[catalogue.pictures[surround]?.page];
  if (surroundFile) document.body.style.setProperty('--surround', `url(${assetFolder}${surroundFile})`);

  const { resize } = runFrames(renderer, host.pages, () => location.reload());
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
    resize(fitToWindow(canvas));
  };
  adapt();
  // Other keyboards only cover the window's foot, and the browser may push the page up above them.
  window.visualViewport?.addEventListener('resize', adapt);
  window.visualViewport?.addEventListener('scroll', followKeyboard);
  window.addEventListener('focusin', followKeyboard);
  document.body.append(canvas);
  listenToPointer(canvas);
  initSound();
}
