/**
 * Pages of pictures in a browser. The renderer uploads a page again from its file in the frame that draws it, so no
 * picture appears late, or is missing after the browser has reset the graphics card.
 */
import { bytesOf, type Page, PageMemory, sum } from '../assets/PageMemory';

/** The limit for decoded pages that wait to be drawn. Further ones, of up to 17 MB each, wait on the graphics card. */
const DECODED_BYTES = 22e6;
const LONGEST_WAIT_MS = 60_000;

interface BrowserPage extends Page {
  file: Blob;
  image: HTMLImageElement;
  bitmap?: ImageBitmap;
}

export class BrowserPages extends PageMemory<BrowserPage> {
  async add(file: Blob, options: { mipmaps: boolean }) {
    const image = await imageOf(file);
    const source = this.sourceOf({ resource: image }, options);
    this.pages.set(source, { source, file, image, preparedAt: 0 });
    return source;
  }

  override trim() {
    for (const page of this.decodedPages()) {
      if (this.isOnCard(page) || performance.now() - page.preparedAt > LONGEST_WAIT_MS) closeBitmap(page);
    }
    super.trim();
  }

  /** Off the main thread. */
  protected override async decode(page: BrowserPage) {
    page.bitmap = await createImageBitmap(page.file, { premultiplyAlpha: 'premultiply' });
    page.source.resource = page.bitmap;
    page.preparedAt = performance.now();
    this.trim();
    if (sum(this.decodedPages().map(({ source }) => bytesOf(source))) <= DECODED_BYTES) return;
    if (!this.isOnCard(page)) this.upload(page);
    closeBitmap(page);
  }

  protected override isReady(page: BrowserPage) {
    return page.bitmap !== undefined || this.isOnCard(page);
  }

  private decodedPages() {
    return [...this.pages.values()].filter(({ bitmap }) => bitmap);
  }
}

function closeBitmap(page: BrowserPage) {
  page.source.resource = page.image;
  page.bitmap?.close();
  page.bitmap = undefined;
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
