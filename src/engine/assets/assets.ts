/** Loads ahead what components would otherwise load when they are given a path. */
import { host } from '../core/host';
import { fonts } from '../text/fonts';
import { catalogue, normalPath } from './catalogue';
import { LoadCache, tracked } from './loading';
import { hasCome, loadPicture, pages, pictureEntry } from './pictures';
import { skeletons } from './skeletons';

const documents = new LoadCache<unknown>(async (path) => {
  const file = catalogue.data[normalPath(path)];
  if (!file) throw new Error(`Missing asset: ${path}`);
  return JSON.parse(await host().readText(file));
});

export const assets = {
  has(path: string) {
    const { pictures, skeletons, sounds, data } = catalogue;
    return [pictures, skeletons, sounds, data].some((kind) => normalPath(path) in kind);
  },

  /** The natural size of a picture; known before it is loaded. */
  sizeOf(path: string) {
    const size = pictureEntry(path)?.size;
    return size && { width: size[0], height: size[1] };
  },

  /** The atlas pages of a bundle; nothing for a name without one. */
  async loadBundle(name: string) {
    await Promise.all((catalogue.bundles[name] ?? []).map((page) => pages.load(catalogue.pages[page])));
  },

  /** Never fails, but says whether the picture came. */
  async loadPicture(path: string) {
    await loadPicture(path);
    return hasCome(path);
  },

  /** Fails for an unknown path. */
  async loadSkeleton(path: string) {
    await skeletons.load(path);
  },

  loadData: <T>(path: string) => documents.load(path) as Promise<T>,

  /** The document, if it has been loaded. */
  peekData: <T>(path: string) => documents.peek(path) as T | undefined,

  /** Makes the typefaces of a language the ones in use; all labels are set anew. */
  loadFonts: (language: string) => tracked(fonts.load(language)),
};
