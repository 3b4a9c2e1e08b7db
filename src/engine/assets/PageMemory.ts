/**
 * Keeps the pages of pictures within a phone's memory, both on the graphics card and as decoded images. A page may be
 * freed at any time: the renderer uploads it again from its file in the frame that draws it. So no picture appears
 * late, or is missing after the browser has reset the graphics card. `prepare` decodes a page ahead of that frame.
 */
import { ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';

/** The limits for all textures, including texts and the renderer's own. Pages on screen stay even beyond them. */
const CARD_BYTES = { usual: 150e6, saving: 110e6 };
/** The limit for decoded pages that wait to be drawn. Further ones, of up to 17 MB each, wait on the graphics card. */
const DECODED_BYTES = 22e6;
/** How long a page counts as on screen after it was last drawn or requested. */
const IN_USE_MS = 1000;
const LONGEST_WAIT_MS = 60_000;

/** How the host reads a page's file. */
interface PageReader<File> {
  /** Not decoded yet, where the host can wait with that until the picture is drawn. */
  open(file: File): Promise<HTMLImageElement>;
  /** Decodes off the main thread, if the host can. */
  decode?(file: File): Promise<ImageBitmap>;
}

interface Page<File> {
  source: TextureSource;
  file: File;
  image: HTMLImageElement;
  bitmap?: ImageBitmap;
  preparedAt: number;
}

export class PageMemory<File> {
  private readonly pages = new Map<TextureSource, Page<File>>();
  private lastDecoding: Promise<unknown> = Promise.resolve();
  private savesSince = Number.POSITIVE_INFINITY;

  constructor(
    private readonly renderer: WebGLRenderer,
    private readonly reader: PageReader<File>,
  ) {
    renderer.runners.contextChange.add(this);
  }

  /** Turns colour profiles off. Our pictures have none, and Safari would keep a decoded copy beside each texture. */
  contextChange(gl: WebGL2RenderingContext) {
    gl.pixelStorei(gl.UNPACK_COLORSPACE_CONVERSION_WEBGL, gl.NONE);
  }

  /** See `assets.saveMemory`. */
  save(isSaving: boolean) {
    this.savesSince = isSaving ? performance.now() : Number.POSITIVE_INFINITY;
  }

  async add(file: File, options: { mipmaps: boolean }): Promise<TextureSource> {
    const image = await this.reader.open(file);
    const source = new ImageSource({ resource: image, autoGenerateMipmaps: options.mipmaps });
    source.autoGarbageCollect = false;
    this.pages.set(source, { source, file, image, preparedAt: 0 });
    return source;
  }

  /** Decodes a page off the main thread, unless it is ready to be drawn. */
  async prepare(source: TextureSource) {
    const page = this.pages.get(source);
    if (!page) return;
    page.preparedAt = performance.now();
    if (this.isReady(page)) return;
    const decoding = this.lastDecoding.then(() => this.decode(page));
    this.lastDecoding = Promise.allSettled([decoding]);
    await decoding;
  }

  /** Frees the pages that have not been used for the longest, until the rest fits. */
  trim() {
    const now = performance.now();
    for (const page of this.decodedPages()) {
      if (this.isOnCard(page) || now - page.preparedAt > LONGEST_WAIT_MS) closeBitmap(page);
    }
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

  private async decode(page: Page<File>) {
    if (this.isReady(page)) return;
    if (!this.reader.decode) return this.upload(page);
    page.bitmap = await this.reader.decode(page.file);
    page.source.resource = page.bitmap;
    page.preparedAt = performance.now();
    this.trim();
    if (sum(this.decodedPages().map(({ source }) => bytesOf(source))) > DECODED_BYTES) this.upload(page);
  }

  private upload(page: Page<File>) {
    if (!this.isOnCard(page)) {
      this.renderer.texture.initSource(page.source);
      // To the renderer an upload is a use, but this page has not been drawn yet.
      page.source._gcLastUsed = 0;
    }
    closeBitmap(page);
  }

  private decodedPages() {
    return [...this.pages.values()].filter(({ bitmap }) => bitmap);
  }

  private isReady(page: Page<File>) {
    return page.bitmap !== undefined || this.isOnCard(page);
  }

  private isOnCard({ source }: Page<File>) {
    return Boolean(source._gpuData[this.renderer.uid]);
  }
}

const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);
const bytesOf = ({ pixelWidth, pixelHeight }: TextureSource) => pixelWidth * pixelHeight * 4;
const bytesOnCard = (source: TextureSource) => bytesOf(source) * (source.autoGenerateMipmaps ? 4 / 3 : 1);
const lastUse = ({ source, preparedAt }: Page<unknown>) => Math.max(source._gcLastUsed, preparedAt);

function closeBitmap(page: Page<unknown>) {
  page.source.resource = page.image;
  page.bitmap?.close();
  page.bitmap = undefined;
}
