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

/** Skeletons that are not shown yet. The first to be asked for is the first to come. */
const forLater = new Set<string>();

/** More at once would hold up for long what comes to be shown meanwhile; fewer make little of a line with long ways. */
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

  /** For one that is not shown yet: it lets pass what is. If it fails, the skeleton that shows the path will ask again. */
  loadSkeletonAhead(path: string) {
    const isIdle = forLater.size === 0;
    forLater.add(path);
    if (isIdle) void loadForLater();
  },

  /**
   * Fewer hidden pictures stay on the graphics card. For the screen that the game always comes back to, while it shows:
   * while it is hidden there has to be room for its own pictures too, so that it is back without a hitch.
   */
  saveMemory: (isSaving: boolean) => host().saveMemory?.(isSaving),

  loadData: <T>(path: string) => documents.load(path) as Promise<T>,

  /** Makes the typefaces of a language the ones in use; all labels are set anew. */
  loadFonts: (language: string) => tracked(fonts.load(language)),

  /** The rarer signs of the language in use, which would otherwise load when a text first has one. */
  loadAllSigns: () => fonts.loadLate(),
};
