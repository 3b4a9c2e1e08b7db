/** Loads assets ahead of time. Without it, a component loads an asset when it is given the path. */
import { host } from '../core/host';
import { fonts } from '../text/fonts';
import { catalogue, completeCatalogue, lookUp, normalPath } from './catalogue';
import { LoadCache, trackLoad, whenQuiet } from './loading';
import { isPictureLoaded, loadPage, loadPicture, pictureEntry } from './pictures';
import { skeletons } from './skeletons';

const documents = new LoadCache<unknown>(async (path) => {
  const file = await lookUp(() => catalogue.data[normalPath(path)]);
  if (!file) throw new Error(`Missing asset: ${path}`);
  return JSON.parse(await host().readText(file));
});

/** The paths of skeletons to load ahead of time, in the order of the requests. */
const forLater = new Set<string>();

/** More at once would delay files that are needed meanwhile; fewer would waste a fast line that is slow to answer. */
const FOR_LATER_AT_ONCE = 4;

async function loadForLater() {
  while (forLater.size > 0) {
    if (host().draws) await whenQuiet({ forMs: 50, atMostMs: 10_000 });
    const next = [...forLater].slice(0, FOR_LATER_AT_ONCE);
    await Promise.allSettled(next.map(assets.loadSkeleton));
    for (const path of next) forLater.delete(path);
  }
}

export const assets = {
  /** Before this, `has` and `sizeOf` know only the first screen's assets. Loading an asset works without it. */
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

  /** Loads the atlas pages of a bundle. A name without a bundle is no error. */
  async loadBundle(name: string) {
    if (catalogue.rest) await lookUp(() => catalogue.bundles[name]);
    await Promise.all((catalogue.bundles[name] ?? []).map((page) => loadPage(catalogue.pages[page])));
  },

  /** Never fails, but says whether the picture came. */
  async loadPicture(path: string) {
    await loadPicture(path);
    return isPictureLoaded(path);
  },

  /** Loads the code that plays skeletons, which would otherwise load with the first skeleton. */
  loadSkeletonRuntime: () => trackLoad(import('./skeletonRuntime')),

  /** Fails for an unknown path. */
  async loadSkeleton(path: string) {
    await skeletons.load(path);
    await loadPage(catalogue.skeletons[normalPath(path)].page);
  },

  /** Loads a skeleton for later, after all that is needed now. If that fails, it is tried again when it is shown. */
  loadSkeletonAhead(path: string) {
    const isIdle = forLater.size === 0;
    forLater.add(path);
    if (isIdle) void loadForLater();
  },

  /**
   * While on, fewer hidden pictures stay on the graphics card. The home screen turns it on while it shows. Over other
   * screens it is off, so that there is room for the home screen's pictures too, and the way back has no hitch.
   */
  saveMemory: (isSaving: boolean) => host().saveMemory?.(isSaving),

  loadData: <T>(path: string) => documents.load(path) as Promise<T>,

  /** Makes the typefaces of a language the ones in use; all labels are set anew. */
  loadFonts: (language: string) => trackLoad(fonts.load(language)),

  /** Loads the rarer characters of the language in use, which would otherwise load when a text first has one. */
  loadAllSigns: () => fonts.loadLate(),
};
