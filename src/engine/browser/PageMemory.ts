/**
 * Keeps the pages of pictures on the graphics card within a budget, and no decoded copy beside them.
 *
 * A page that has left the card is still an image element over its file, from which the renderer uploads it again in
 * the frame that draws it. So nothing pops in, nobody counts users, and a lost context mends itself. `prepare` does the
 * same ahead and off the main thread.
 */
import { ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';

/** Pages that are on screen stay even beyond it. Texts and the renderer's own surfaces come on top. */
const BUDGET_BYTES = 160e6;
/** A page drawn or asked for this recently counts as on screen. */
const IN_USE_MS = 1500;
/** Each holds a decoded page of up to 17 MB. */
const DECODING_AT_ONCE = 2;

interface Page {
  file: Blob;
  preparing?: Promise<void>;
  preparedAt: number;
}

export class PageMemory {
  private readonly pages = new Map<TextureSource, Page>();
  private readonly lanes = Array.from({ length: DECODING_AT_ONCE }, () => Promise.resolve());
  private decodings = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  async add(file: Blob, options: { mipmaps: boolean }): Promise<TextureSource> {
    const source = new ImageSource({ resource: await imageOf(file), autoGenerateMipmaps: options.mipmaps });
    source.autoGarbageCollect = false;
    this.pages.set(source, { file, preparedAt: 0 });
    return source;
  }

  /** Brings a page onto the card, unless it is there. */
  async prepare(source: TextureSource) {
    const page = this.pages.get(source);
    if (!page) return;
    if (!this.isOnCard(source)) {
      page.preparing ??= this.inLane(() => this.upload(source, page.file)).finally(() => {
        page.preparing = undefined;
      });
      await page.preparing;
    }
    page.preparedAt = performance.now();
  }

  /** Frees the pages that have not been used for the longest, until the rest fits the budget. */
  trim() {
    const held = [...this.pages.keys()].filter((source) => this.isOnCard(source));
    let bytes = held.reduce((sum, source) => sum + bytesOf(source), 0);
    for (const source of held.sort((a, b) => this.lastUse(a) - this.lastUse(b))) {
      if (bytes <= BUDGET_BYTES || performance.now() - this.lastUse(source) < IN_USE_MS) return;
      bytes -= bytesOf(source);
      source.unload();
    }
  }

  /** After a change of scene: frees the pages that the former one drew and the new one does not. */
  freeDrawnBefore(time: number) {
    for (const source of this.pages.keys()) if (source._gcLastUsed > 0 && source._gcLastUsed < time) source.unload();
  }

  private async upload(source: TextureSource, file: Blob) {
    const bitmap = await createImageBitmap(file, { premultiplyAlpha: 'premultiply' });
    const image = source.resource;
    source.resource = bitmap;
    try {
      if (!this.isOnCard(source)) {
        this.renderer.texture.initSource(source);
        // To the renderer an upload is a use, but this page has not been drawn yet.
        source._gcLastUsed = 0;
      }
    } finally {
      source.resource = image;
      bitmap.close();
    }
  }

  private inLane(work: () => Promise<void>) {
    const lane = this.decodings++ % DECODING_AT_ONCE;
    const done = this.lanes[lane].then(work);
    this.lanes[lane] = done.catch(() => {});
    return done;
  }

  private isOnCard(source: TextureSource) {
    return Boolean(source._gpuData[this.renderer.uid]);
  }

  private lastUse(source: TextureSource) {
    return Math.max(source._gcLastUsed, this.pages.get(source)?.preparedAt ?? 0);
  }
}

const bytesOf = ({ pixelWidth, pixelHeight, autoGenerateMipmaps }: TextureSource) =>
  pixelWidth * pixelHeight * 4 * (autoGenerateMipmaps ? 4 / 3 : 1);

/** Not decoded: a browser does that only for one that is drawn, and forgets it when memory is short. */
function imageOf(file: Blob) {
  return new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The file is not a picture'));
    image.src = URL.createObjectURL(file);
  });
}
