/** Loads ahead what components would otherwise load when they are given a path. */
import { host } from '../core/host';
import { fonts } from '../text/fonts';
import { catalogue, completeCatalogue, lookUp, normalPath } from './catalogue';
import { LoadCache, tracked, whenQuiet } from './loading';
import { hasCome, loadPage, loadPicture, pictureEntry } from './pictures';
import { skeletons } from './skeletons';

const documents = new LoadCache<unknown>(async (path) => {
  const file = await lookUp(() => catalogue.data[normalPath(path)]);
  if (!file) throw new Error(`Missing asset: ${path}`);
  return JSON.parse(await host().readText(file));
});

let lull: Promise<void> | undefined;

/** One for all who wait, or the first to go on would keep the others waiting. */
function nextLull() {
  lull ??= whenQuiet({ forMs: 50, atMostMs: 3000 }).then(() => {
    lull = undefined;
  });
  return lull;
}

export const assets = {
  /** Until then `has` and `sizeOf` know only the first screen's assets. Loads fetch the manifest by themselves. */
  loadManifest: completeCatalogue,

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
    if (catalogue.rest) await lookUp(() => catalogue.bundles[name]);
    await Promise.all((catalogue.bundles[name] ?? []).map((page) => loadPage(catalogue.pages[page])));
  },

  /** Never fails, but says whether the picture came. */
  async loadPicture(path: string) {
    await loadPicture(path);
    return hasCome(path);
  },

  /** The first skeleton would bring it. */
  loadSkeletonRuntime: () => tracked(import('./skeletonRuntime')),

  /** Fails for an unknown path. */
  async loadSkeleton(path: string) {
    await skeletons.load(path);
    await loadPage(catalogue.skeletons[normalPath(path)].page);
  },

  /** For one that is not shown yet: it lets pass what is. Never fails; the skeleton that shows the path will ask again. */
  async loadSkeletonAhead(path: string) {
    if (host().draws) await nextLull();
    await Promise.allSettled([assets.loadSkeleton(path)]);
  },

  loadData: <T>(path: string) => documents.load(path) as Promise<T>,

  /** Makes the typefaces of a language the ones in use; all labels are set anew. */
  loadFonts: (language: string) => tracked(fonts.load(language)),

  /** The rarer signs of the language in use, which would otherwise load when a text first has one. */
  loadAllSigns: () => fonts.loadLate(),
};
