/** A way into the main scene for an edition that wants more prefabs at hand first. None does today. */
import { director } from '#engine';
import { Resource } from '#game/base/Resource';
import { UIView } from '#game/module/UIView';
import type { LoadingBar } from '../scene/LoadingBar';

const SHARE_OF_ONE = 0.12;

export async function preLoad(paths: string[], bar: Pick<LoadingBar, 'way'>) {
  const way = { step: 'scene' as const, progress: bar.way?.progress ?? 0 };
  bar.way = way;
  for (const path of paths) {
    await Resource.loadPrefab(path);
    way.progress = Math.min(1, way.progress + SHARE_OF_ONE);
  }
  way.progress = 1;
  UIView.deleteIns();
  await director.loadScene('MainScene');
}
