/** What the home screen needs before its first frame. It is loaded at the same time as the login runs. */
import { assets } from '#engine';
import { Resource } from '#game/base/Resource';
import { withTimeout } from '#game/base/withTimeout';
import { loadScenery, mapPageOf } from '#game/common/scenery/places';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { HOME_VIEWS } from '#game/module/ViewType';
import { isMiniGame } from '#game/platform/Platform';
import { campaignPosition } from '#game/rules/campaign';

/** The art bundles of the home screen. A name without a bundle is skipped. */
const BUNDLES = ['kit', 'icons-signs', 'icons-home', 'icons-goods', 'icons-cells', 'heads', 'map', 'kit-banners'];
const CHAPTER_CLOUDS = 'spine/ui/next_map';
const SCRIPT_TIMEOUT_MS = 45_000;

/** Starts all loads. What is already loaded is not fetched again. */
export function startHomeLoads(): Promise<unknown>[] {
  return [
    ...['main/MainScene', ...HOME_VIEWS].map((path) => withTimeout(Resource.preloadScreen(path), SCRIPT_TIMEOUT_MS)),
    assets.loadFonts(Global.language),
    ...BUNDLES.map((name) => assets.loadBundle(name)),
    assets.loadSkeletonRuntime(),
    // On the mini-games the main scene begins behind these clouds.
    ...(isMiniGame() ? [assets.loadSkeleton(CHAPTER_CLOUDS)] : []),
  ];
}

/** Loads the map of the player's chapter, which only the login's answer names. */
export const loadOwnMap = () => loadScenery(mapPageOf(campaignPosition(Data.barrierData).map));
