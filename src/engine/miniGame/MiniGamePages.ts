/**
 * Pages of pictures inside an app, which decodes each picture as it loads it. So a picture is held only until it is on
 * the graphics card, and loaded again when its page is next drawn. Until it comes, the page is transparent.
 */
import {
  ExtensionType,
  extensions,
  type GlTexture,
  glUploadImageResource,
  type TextureSource,
  type WebGLRenderer,
} from 'pixi.js';
import { ASK_AGAIN_SECONDS, isAddress } from '../assets/loading';
import { PageMemory } from '../assets/PageMemory';
import { warnOnce } from '../core/errors';
import { device } from './device';

/** The renderer's ways to fill a texture: from a picture that is held, and for a page whose picture is not. */
const [HELD, NOT_HELD] = ['image', 'page'];

/** How long after the last frame the next one waits for its pictures. Then it is drawn without them. */
const LONGEST_WAIT_MS = 500;

export class MiniGamePages extends PageMemory {
  /** More than in a browser, where the files and decoded pictures also take room, and a freed page is not missed. */
  protected override readonly cardBytes = { usual: 200e6, saving: 150e6 };
  /** Paths or web addresses. */
  private readonly files = new Map<TextureSource, string>();
  private readonly loads = new Map<TextureSource, Promise<void>>();
  private readonly kept = new WeakSet<TextureSource>();
  /** Pages for which the next frame waits. */
  private readonly expected = new Set<TextureSource>();
  private lastFrameAt = 0;

  constructor(renderer: WebGLRenderer) {
    super(renderer);
    const type = ExtensionType.TextureUploaderWebGL;
    const uploadNothing = (page: TextureSource, { target }: GlTexture, gl: WebGL2RenderingContext) => {
      gl.texImage2D(target, 0, gl.RGBA, 1, 1, 0, gl.RGBA, gl.UNSIGNED_BYTE, null);
      void this.bringBack(page);
    };
    extensions.add({ extension: { type, name: NOT_HELD }, upload: uploadNothing });
    // An app may take pictures and canvases only by the calls of WebGL 1.
    const uploadAsInWebGL1: typeof glUploadImageResource.upload = (source, texture, gl) =>
      glUploadImageResource.upload(source, texture, gl, 1);
    extensions.add({ extension: { type, name: HELD }, upload: uploadAsInWebGL1 });
  }

  async add(file: string, options: { mipmaps: boolean }) {
    const image = await imageOf(file);
    const page = this.addPage({ width: image.width, height: image.height }, options);
    this.files.set(page, file);
    this.fill(page, image);
    return page;
  }

  /** See `Host.expectImage`. No frame waits for pictures of other sites. */
  expect(page: TextureSource) {
    const file = this.files.get(page);
    if (!file || isAddress(file)) return;
    // Or it might be freed before the next frame is drawn.
    this.requests.set(page, performance.now());
    if (this.isOnCard(page) || this.expected.has(page)) return;
    this.expected.add(page);
    void this.bringBack(page);
  }

  override skipsFrame() {
    const now = performance.now();
    const isComplete = [...this.expected].every((page) => this.isReady(page));
    if (!isComplete && now - this.lastFrameAt < LONGEST_WAIT_MS) return true;
    this.expected.clear();
    this.lastFrameAt = now;
    return false;
  }

  /** See `Host.keepImage`. */
  async keep(page: TextureSource) {
    if (!this.files.has(page) || page.resource) return;
    this.kept.add(page);
    await this.bringBack(page);
  }

  protected override decode(page: TextureSource) {
    const load =
      this.loads.get(page) ??
      imageOf(this.files.get(page) as string)
        .then((image) => this.fill(page, image))
        .finally(() => this.loads.delete(page));
    this.loads.set(page, load);
    return load;
  }

  /** A page that was drawn without its picture has a texture without a size. */
  protected override isReady(page: TextureSource) {
    const texture = page._gpuData[this.renderer.uid] as GlTexture | undefined;
    return texture !== undefined && texture.width > 0;
  }

  /** Never fails. A picture that does not come is asked for again when its page is next drawn, after a pause. */
  private async bringBack(page: TextureSource) {
    try {
      await this.decode(page);
    } catch (error) {
      warnOnce(`A picture did not come back: ${error}`);
      await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_SECONDS * 1000));
      if (!this.isReady(page)) page.unload();
    }
  }

  private fill(page: TextureSource, image: HTMLImageElement) {
    Object.assign(page, { resource: image, uploadMethodId: HELD });
    if (this.isOnCard(page)) page.update();
    else this.upload(page);
    if (!this.kept.has(page)) Object.assign(page, { resource: undefined, uploadMethodId: NOT_HELD });
  }
}

function imageOf(path: string) {
  return new Promise<HTMLImageElement>((resolve, reject) => {
    const image = device.createImage();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error(`${path} is not a picture`));
    image.src = path;
  });
}
