/** Opens the main scene after loading more prefabs, for an edition that wants that. No edition uses it today. */
import { director } from '#engine';
import { Resource } from '#game/base/Resource';
import { UIView } from '#game/module/UIView';
import type { LoadingBar } from '../scene/LoadingBar';

const SHARE_OF_ONE = 0.12;

export async function preLoad(paths: string[], bar: Pick<LoadingBar, 'progress'>) {
  for (const path of paths) {
    await Resource.loadPrefab(path);
    bar.progress += SHARE_OF_ONE;
  }
  bar.progress = 1;
  UIView.deleteIns();
  await director.loadScene('MainScene');
}
