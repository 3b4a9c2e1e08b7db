/**
 * Keeps the pages of pictures within a phone's memory. A page may be taken off the graphics card at any time: each host
 * says how its picture gets there again, from its file. `prepare` does that ahead of the frame that draws it.
 */
import { ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';
import { screen } from '../core/screen';

/** How long a page counts as on screen after it was last drawn or requested. */
const IN_USE_MS = 1000;

/** With at least this many pixels per design unit, only pictures that are shown far below their size need mipmaps. */
const FINE_SCREEN = 1.5;

export abstract class PageMemory {
  /** The limits for all textures, including texts and the renderer's own. Pages on screen stay even beyond them. */
  protected readonly cardBytes = { usual: 150e6, saving: 110e6 };
  /** Every page, and when it was last requested. */
  protected readonly requests = new Map<TextureSource, number>();
  private savesSince = Number.POSITIVE_INFINITY;

  constructor(protected readonly renderer: WebGLRenderer) {
    renderer.runners.contextChange.add(this);
  }

  /** Asked ahead of each frame. One that is skipped is not drawn, and the last one stays on the screen. */
  skipsFrame() {
    return false;
  }

  protected abstract isReady(page: TextureSource): boolean;
  /** Makes a page ready that is not. */
  protected abstract decode(page: TextureSource): Promise<void>;

  /** Turns colour profiles off. Our pictures have none, and Safari would keep a decoded copy beside each texture. */
  contextChange(gl: WebGL2RenderingContext) {
    gl.pixelStorei(gl.UNPACK_COLORSPACE_CONVERSION_WEBGL, gl.NONE);
  }

  /** See `assets.saveMemory`. */
  save(isSaving: boolean) {
    this.savesSince = isSaving ? performance.now() : Number.POSITIVE_INFINITY;
  }

  /** Makes a page ready to be drawn. */
  async prepare(page: TextureSource) {
    if (!this.requests.has(page)) return;
    this.requests.set(page, performance.now());
    if (!this.isReady(page)) await this.decode(page);
  }

  /** Frees the pages that have not been used for the longest, until the rest fits. */
  trim() {
    const now = performance.now();
    const held = [...this.requests.keys()].filter((page) => this.isOnCard(page));
    // Saving begins only once the screen that asked for it is drawn: before, its own pictures would be the first to go.
    const isSaving = held.some((page) => page._gcLastUsed > this.savesSince);
    const most = isSaving ? this.cardBytes.saving : this.cardBytes.usual;
    let bytes = sum(this.renderer.texture.managedTextures.filter(Boolean).map(bytesOnCard));
    if (bytes <= most) return;
    const lastUse = (page: TextureSource) => Math.max(page._gcLastUsed, this.requests.get(page) ?? 0);
    for (const page of held.sort((a, b) => lastUse(a) - lastUse(b))) {
      if (bytes <= most || now - lastUse(page) < IN_USE_MS) return;
      bytes -= bytesOnCard(page);
      page.unload();
    }
  }

  /** After a change of scene: frees the pages that the former one drew and the new one does not. */
  freeDrawnBefore(time: number) {
    for (const page of this.requests.keys()) if (page._gcLastUsed > 0 && page._gcLastUsed < time) page.unload();
  }

  /** Adds a page of `picture`, which is either the picture or only its size. */
  protected addPage(picture: ConstructorParameters<typeof ImageSource>[0], options: { mipmaps: boolean }) {
    const page = new ImageSource({ ...picture, autoGenerateMipmaps: options.mipmaps });
    page.autoGarbageCollect = false;
    this.requests.set(page, performance.now());
    return page;
  }

  protected upload(page: TextureSource) {
    this.renderer.texture.initSource(page);
    // To the renderer an upload is a use, but this page has not been drawn yet.
    page._gcLastUsed = 0;
  }

  protected isOnCard(page: TextureSource) {
    return Boolean(page._gpuData[this.renderer.uid]);
  }
}

export const needsMipmaps = (isShownSmall: boolean) => isShownSmall || screen.resolution < FINE_SCREEN;
export const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);
export const bytesOf = ({ pixelWidth, pixelHeight }: TextureSource) => pixelWidth * pixelHeight * 4;
const bytesOnCard = (page: TextureSource) => bytesOf(page) * (page.autoGenerateMipmaps ? 4 / 3 : 1);
