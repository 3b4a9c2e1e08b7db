/**
 * Keeps the pages of pictures within a phone's memory. A page may be taken off the graphics card at any time: each host
 * says how its picture gets there again, from its file. `prepare` does that ahead of the frame that draws it.
 */
import { ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';
import { screen } from '../core/screen';

/** The limits for all textures, including texts and the renderer's own. Pages on screen stay even beyond them. */
const CARD_BYTES = { usual: 150e6, saving: 110e6 };
/** How long a page counts as on screen after it was last drawn or requested. */
const IN_USE_MS = 1000;

/** With at least this many pixels per design unit, only pictures that are shown far below their size need mipmaps. */
const FINE_SCREEN = 1.5;

export interface Page {
  source: TextureSource;
  preparedAt: number;
}

export abstract class PageMemory<HostPage extends Page = Page> {
  protected readonly pages = new Map<TextureSource, HostPage>();
  private lastDecoding: Promise<unknown> = Promise.resolve();
  private savesSince = Number.POSITIVE_INFINITY;

  constructor(protected readonly renderer: WebGLRenderer) {
    renderer.runners.contextChange.add(this);
  }

  protected abstract isReady(page: HostPage): boolean;
  /** Makes a page ready that is not. */
  protected abstract decode(page: HostPage): Promise<void>;

  /** Turns colour profiles off. Our pictures have none, and Safari would keep a decoded copy beside each texture. */
  contextChange(gl: WebGL2RenderingContext) {
    gl.pixelStorei(gl.UNPACK_COLORSPACE_CONVERSION_WEBGL, gl.NONE);
  }

  /** See `assets.saveMemory`. */
  save(isSaving: boolean) {
    this.savesSince = isSaving ? performance.now() : Number.POSITIVE_INFINITY;
  }

  /** Makes a page ready to be drawn, one after the other. */
  async prepare(source: TextureSource) {
    const page = this.pages.get(source);
    if (!page) return;
    page.preparedAt = performance.now();
    if (this.isReady(page)) return;
    const decoding = this.lastDecoding.then(() => (this.isReady(page) ? undefined : this.decode(page)));
    this.lastDecoding = Promise.allSettled([decoding]);
    await decoding;
  }

  /** Frees the pages that have not been used for the longest, until the rest fits. */
  trim() {
    const now = performance.now();
    const held = [...this.pages.values()].filter((page) => this.isOnCard(page));
    // Saving begins only once the screen that asked for it is drawn: before, its own pictures would be the first to go.
    const isSaving = held.some(({ source }) => source._gcLastUsed > this.savesSince);
    const most = isSaving ? CARD_BYTES.saving : CARD_BYTES.usual;
    let bytes = sum(this.renderer.texture.managedTextures.filter(Boolean).map(bytesOnCard));
    if (bytes <= most) return;
    for (const page of held.sort((a, b) => lastUse(a) - lastUse(b))) {
      if (bytes <= most || now - lastUse(page) < IN_USE_MS) return;
      bytes -= bytesOnCard(page.source);
      page.source.unload();
    }
  }

  /** After a change of scene: frees the pages that the former one drew and the new one does not. */
  freeDrawnBefore(time: number) {
    for (const source of this.pages.keys()) if (source._gcLastUsed > 0 && source._gcLastUsed < time) source.unload();
  }

  /** Keeps `picture`, which is either the picture or only its size. */
  protected sourceOf(picture: ConstructorParameters<typeof ImageSource>[0], options: { mipmaps: boolean }) {
    const source = new ImageSource({ ...picture, autoGenerateMipmaps: options.mipmaps });
    source.autoGarbageCollect = false;
    return source;
  }

  protected upload({ source }: HostPage) {
    this.renderer.texture.initSource(source);
    // To the renderer an upload is a use, but this page has not been drawn yet.
    source._gcLastUsed = 0;
  }

  protected isOnCard({ source }: HostPage) {
    return Boolean(source._gpuData[this.renderer.uid]);
  }
}

export const needsMipmaps = (isShownSmall: boolean) => isShownSmall || screen.resolution < FINE_SCREEN;
export const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);
export const bytesOf = ({ pixelWidth, pixelHeight }: TextureSource) => pixelWidth * pixelHeight * 4;
const bytesOnCard = (source: TextureSource) => bytesOf(source) * (source.autoGenerateMipmaps ? 4 / 3 : 1);
const lastUse = ({ source, preparedAt }: Page) => Math.max(source._gcLastUsed, preparedAt);
