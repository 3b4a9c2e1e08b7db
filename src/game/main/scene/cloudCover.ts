/** In mini-games, clouds cover the main scene at its start and soon open. */
import { BlockInput, Skeleton } from '#engine';
import { addCover } from '#game/module/registry/cover';
import { UIView } from '#game/module/UIView';

const CLOSED_SECONDS = 1;

export function addCloudCover() {
  const cover = addCover(UIView._ins.layerMap.highestLayer, 'cloudCover');
  cover.addComponent(BlockInput);
  const clouds = cover.addComponent(Skeleton, { path: 'spine/ui/next_map', animation: 'animation2' });
  const part = () => clouds.play('animation3', { onComplete: () => cover.destroy() });
  clouds.whenReady(() => clouds.scheduleOnce(part, CLOSED_SECONDS));
}
