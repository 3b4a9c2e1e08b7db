/** Loads prefabs, pictures and skeletons by path. Every load completes in a later turn. */
import { assets, inOrder, type Node, type Prefab, Sprite, warnOnce } from '#engine';
import { waitAtMost } from './withTimeout';

/** A `*.prefab.tsx` file. */
export interface PrefabModule {
  default: Prefab;
  /** Art bundles that must be there before it is shown. */
  bundles?: string[];
}

/** How long a prefab waits for its art. All later loads wait with it, and the player looks at a loading mask. */
const ART_PATIENCE_MS = 3000;

/** The fonts that load first have (nearly) all characters of these folders' texts. Other screens load the rest, too. */
const HOME_FOLDERS = /^(login|common|main)\/|^setting\/UserIdView$/;

const files = import.meta.glob<PrefabModule>('/src/game/**/*.prefab.tsx');
const standIns = new Map<string, () => Promise<PrefabModule>>();

const loaderOf = (path: string) => standIns.get(path) ?? files[`/src/game/${path}.prefab.tsx`];
const folderBundle = (path: string) => path.slice(0, path.lastIndexOf('/')).replaceAll('/', '-');

export class Resource {
  /** Loads what a prefab cannot do without besides its script, such as the texts. */
  static prepare?: (path: string) => Promise<unknown>;

  /** "common/Toast" is src/game/common/Toast.prefab.tsx. A failure is logged here. */
  static loadPrefab(path: string, onLoaded?: (prefab: Prefab) => void): Promise<Prefab> {
    return load(path, []).then((prefab) => {
      onLoaded?.(prefab);
      return prefab;
    });
  }

  /** For callers that have nothing to do about a failure. */
  static loadPrefabAsync(path: string, onLoaded?: (prefab: Prefab) => void) {
    load(path, []).then(onLoaded, () => {});
  }

  /** Loads a screen together with the art bundle named after its folder, so that no picture appears late. */
  static loadScreen(path: string) {
    return load(path, [folderBundle(path)]);
  }

  /** Fetches a screen ahead of its use: waits for all of its art, and fails if any of it does not come. */
  static async preloadScreen(path: string) {
    const own = loadBundle(folderBundle(path));
    const named = readModule(path).then(({ bundles = [] }) => Promise.all(bundles.map(loadBundle)));
    await Promise.all([own, named]);
  }

  /** Fetches a picture ahead of its use. */
  static async loadResource(path: string) {
    if (!isKnownPicture(path) || !(await assets.loadPicture(path))) throw new Error(`Missing asset: ${path}`);
  }

  /** The last request for a node wins. A picture that does not exist leaves the one before it. */
  static setSpriteFrame(node: Node | null | undefined, path: string, onFailed?: () => void) {
    if (!node) {
      console.warn('要设置的node为空');
      return;
    }
    if (!node.isValid) return;
    const sprite = node.getComponent(Sprite);
    const fail = () => {
      warnOnce(`设置sprite报错 ${node.name} ,path: ${path}`);
      onFailed?.();
    };
    if (!sprite || !isKnownPicture(path)) return fail();
    sprite.path = path;
    if (onFailed) assets.loadPicture(path).then((came) => !came && sprite.isValid && sprite.path === path && fail());
  }

  /** Once it has loaded, a `Skeleton` given this path shows without delay. */
  static loadSkelonData(path: string, onLoaded?: (path: string) => void, onFailed?: (error: unknown) => void) {
    assets.loadSkeleton(path).then(
      () => onLoaded?.(path),
      (error) => (onFailed ? onFailed(error) : warnOnce(String(error))),
    );
  }

  static preloadSkelonData(path: string) {
    assets.loadSkeletonAhead(path);
  }

  /** For tests: answers a path with something else than its file, until `removeStandIns`. */
  static standIn(path: string, loader: () => Promise<PrefabModule>) {
    standIns.set(path, loader);
  }

  static removeStandIns() {
    standIns.clear();
  }
}

async function load(path: string, bundles: string[]) {
  try {
    return await inOrder(readWithArt(path, bundles));
  } catch (error) {
    console.warn('加载prefab失败', path, error);
    throw error;
  }
}

async function readModule(path: string) {
  const loader = loaderOf(path);
  if (!loader) throw new Error(`There is no prefab "${path}"`);
  if (!Resource.prepare) return loader();
  const [module] = await Promise.all([loader(), Resource.prepare(path)]);
  return module;
}

/** A place has a bundle of pictures, such as "scenery-post", and a data file that says where they lie. */
async function loadBundle(name: string) {
  const plan = `data/${name.replace('-', '/')}`;
  await Promise.all([assets.loadBundle(name), assets.has(plan) && assets.loadData(plan)]);
}

/** A screen without its pictures is still better than no screen; each sprite asks for its own until it comes. */
async function readWithArt(path: string, bundles: string[]) {
  const warn = (error: unknown) => warnOnce(`${path}: ${error}`);
  const loadBundles = (names: string[]) => names.map((name) => loadBundle(name).catch(warn));
  // These load along with the script; the other bundles are named in it.
  const art = loadBundles(bundles);
  if (!HOME_FOLDERS.test(path)) art.push(assets.loadAllSigns().catch(warn));
  const module = await readModule(path);
  art.push(...loadBundles(module.bundles ?? []));
  await waitAtMost(Promise.all(art), ART_PATIENCE_MS);
  return module.default;
}

function isKnownPicture(path: string) {
  return Boolean(path) && (path.includes('http') || assets.has(path));
}
