/** Starts the engine on a web page. */
import 'pixi.js/filters';
import { Container, WebGLRenderer } from 'pixi.js';
import { catalogue } from '../assets/catalogue';
import { Label } from '../components/Label';
import { takeStillsWith } from '../components/Still';
import { director } from '../core/director';
import { reportError } from '../core/errors';
import { host, useHost } from '../core/host';
import { screen } from '../core/screen';
import { browserHost } from './browserHost';
import { listenToPointer } from './input';
import { fitToWindow } from './page';
import { silenceWhileHidden } from './sound';

export interface EngineOptions {
  assetFolder: string;
  background: string;
  /** A picture with a page of its own. The page's style gets it as `--surround`, and only then is it fetched. */
  surround?: string;
  /** A file of the game did not come in several attempts. What shows it keeps asking. */
  onDownloadFailed?: () => void;
}

export async function startEngine({ assetFolder, background, surround = '', onDownloadFailed }: EngineOptions) {
  useHost(browserHost(assetFolder, onDownloadFailed));
  const canvas = document.createElement('canvas');
  const renderer = new WebGLRenderer();
  const [manifest] = await Promise.all([
    host().readText('manifest.json'),
    renderer.init({ canvas, background, skipExtensionImports: true, antialias: false }),
  ]);
  Object.assign(catalogue, JSON.parse(manifest));
  const surroundFile = catalogue.pages[catalogue.pictures[surround]?.page];
  if (surroundFile) document.body.style.setProperty('--surround', `url(${assetFolder}${surroundFile})`);

  const stage = new Container({ children: [director.scene.view] });
  let fittedWidth = 0;
  const adapt = () => {
    const field = document.activeElement;
    if (field instanceof HTMLInputElement) {
      // A phone's keyboard makes the window lower, and the game stays as it is under it. A turn ends the typing.
      if (window.innerWidth === fittedWidth) return;
      field.blur();
    }
    fittedWidth = window.innerWidth;
    const { height, resolution } = fitToWindow(canvas);
    screen.resolution = Math.round(resolution * screen.width) / screen.width;
    renderer.resize(screen.width, height, screen.resolution);
    stage.y = height;
    director.resize(height);
    Label.refreshAll();
  };
  adapt();
  window.addEventListener('resize', adapt);
  document.body.append(canvas);
  takeStillsWith(renderer);
  listenToPointer(canvas);
  silenceWhileHidden();

  const frame = { container: stage };
  let last = performance.now();
  const onFrame = (now: number) => {
    requestAnimationFrame(onFrame);
    director.step(Math.max(0, now - last) / 1000);
    last = now;
    try {
      Label.paintChanged();
      renderer.render(frame);
    } catch (error) {
      reportError(error, 'Drawing');
    }
  };
  requestAnimationFrame(onFrame);
}
