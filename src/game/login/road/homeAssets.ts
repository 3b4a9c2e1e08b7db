/** What the home screen needs before its first frame. It loads behind the bar, side by side with the login. */
import { assets, director } from '#engine';
import { Resource } from '#game/base/Resource';
import { ViewType } from '#game/module/ViewType';

/** Art bundles; a name without a bundle is passed over. */
const BUNDLES = ['kit', 'icons-signs', 'icons-home', 'icons-goods', 'icons-cells', 'heads', 'map', 'fight'];
const CHAPTER_CLOUDS = 'spine/ui/next_map';

export const HOME_VIEWS = [ViewType.MenuNode, ViewType.BattleView];

/** Starts all loads. What has come before is not fetched again. */
export function homeLoads(): Promise<unknown>[] {
  return [
    director.preloadScene('MainScene'),
    ...HOME_VIEWS.map((view) => Resource.loadScreen(view)),
    ...BUNDLES.map((name) => assets.loadBundle(name)),
    assets.loadSkeleton(CHAPTER_CLOUDS),
  ];
}
