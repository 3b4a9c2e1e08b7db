/**
 * Pages of pictures inside an app, which decodes each picture as it loads it. So a picture is held only until it is on
 * the graphics card, and loaded again when its page is needed after that. A page that is drawn before stays transparent
 * until then.
 */
import type { TextureSource } from 'pixi.js';
import { type Page, PageMemory } from '../assets/PageMemory';
import { warnOnce } from '../core/errors';
import { device } from './device';

interface AppPage extends Page {
  /** A path or a web address. */
  file: string;
}

export class AppPages extends PageMemory<AppPage> {
  /** What the graphics card has got for each page. It gets something new, and empty, after a page was freed. */
  private readonly filled = new WeakMap<TextureSource, unknown>();

  private readonly kept = new WeakSet<TextureSource>();

  async add(file: string, options: { mipmaps: boolean }) {
    const image = await imageOf(file);
    const source = this.sourceOf({ width: image.width, height: image.height }, options);
    const page = { source, file, preparedAt: performance.now() };
    this.pages.set(source, page);
    this.fill(page, image);
    return source;
  }

  /** See `Host.keepImage`. */
  async keep(source: TextureSource) {
    const page = this.pages.get(source);
    if (!page || source.resource) return;
    this.kept.add(source);
    this.fill(page, await imageOf(page.file));
  }

  override trim() {
    for (const page of this.pages.values()) {
      const isEmpty = this.isOnCard(page) && !this.isReady(page);
      if (isEmpty) this.prepare(page.source).catch((error) => warnOnce(`A picture did not come back: ${error}`));
    }
    super.trim();
  }

  protected override async decode(page: AppPage) {
    this.fill(page, await imageOf(page.file));
  }

  protected override isReady({ source }: AppPage) {
    const onCard = source._gpuData[this.renderer.uid];
    return Boolean(onCard) && this.filled.get(source) === onCard;
  }

  private fill(page: AppPage, image: HTMLImageElement) {
    const { source } = page;
    Object.assign(source, { resource: image, uploadMethodId: 'image' });
    if (this.isOnCard(page)) source.update();
    else this.upload(page);
    this.filled.set(source, source._gpuData[this.renderer.uid]);
    if (!this.kept.has(source)) Object.assign(source, { resource: undefined, uploadMethodId: 'unknown' });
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
