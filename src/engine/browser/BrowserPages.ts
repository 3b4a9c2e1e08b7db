/**
 * Pages of pictures in a browser. The renderer uploads a page again from its file in the frame that draws it, so no
 * picture appears late, or is missing after the browser has reset the graphics card.
 */
import type { TextureSource } from 'pixi.js';
import { bytesOf, PageMemory, sum } from '../assets/PageMemory';

/** The limit for decoded pages that wait to be drawn. Further ones, of up to 17 MB each, wait on the graphics card. */
const DECODED_BYTES = 22e6;
const LONGEST_WAIT_MS = 60_000;

export class BrowserPages extends PageMemory {
  private readonly files = new Map<TextureSource, { file: Blob; image: HTMLImageElement }>();
  /** The decoded pages. */
  private readonly bitmaps = new Map<TextureSource, ImageBitmap>();
  private lastDecoding: Promise<unknown> = Promise.resolve();

  async add(file: Blob, options: { mipmaps: boolean }) {
    const image = await imageOf(file);
    const page = this.addPage({ resource: image }, options);
    this.files.set(page, { file, image });
    return page;
  }

  override trim() {
    for (const page of this.bitmaps.keys()) {
      const waitsMs = performance.now() - (this.requests.get(page) ?? 0);
      if (this.isOnCard(page) || waitsMs > LONGEST_WAIT_MS) this.closeBitmap(page);
    }
    super.trim();
  }

  /** One after the other, off the main thread. */
  protected override decode(page: TextureSource) {
    const decoding = this.lastDecoding.then(() => (this.isReady(page) ? undefined : this.openBitmap(page)));
    this.lastDecoding = Promise.allSettled([decoding]);
    return decoding;
  }

  protected override isReady(page: TextureSource) {
    return this.bitmaps.has(page) || this.isOnCard(page);
  }

  private async openBitmap(page: TextureSource) {
    const bitmap = await createImageBitmap(this.files.get(page)?.file as Blob, { premultiplyAlpha: 'premultiply' });
    this.bitmaps.set(page, bitmap);
    page.resource = bitmap;
    this.requests.set(page, performance.now());
    this.trim();
    if (sum([...this.bitmaps.keys()].map(bytesOf)) <= DECODED_BYTES) return;
    if (!this.isOnCard(page)) this.upload(page);
    this.closeBitmap(page);
  }

  private closeBitmap(page: TextureSource) {
    page.resource = this.files.get(page)?.image;
    this.bitmaps.get(page)?.close();
    this.bitmaps.delete(page);
  }
}

/** Not decoded yet: a browser decodes an image element when it is drawn, and drops the result when memory is short. */
function imageOf(file: Blob) {
  return new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The file is not a picture'));
    image.src = URL.createObjectURL(file);
  });
}
