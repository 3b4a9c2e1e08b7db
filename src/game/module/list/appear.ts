/** How an item appears when its list is built one by one. */
import { tween } from '#engine';
import type { BaseItem } from '../BaseItem';

const STEP_SECONDS = 0.05;

/** Call it in `onData`. An item that is merely recycled or refreshed shows at once. */
export function playAppear({ node, isAppearing }: BaseItem) {
  node.stopTweens();
  node.opacity = isAppearing ? 0 : 255;
  node.scale = isAppearing ? 0.6 : 1;
  if (!isAppearing) return;
  tween(node)
    .to(STEP_SECONDS, { opacity: 255 })
    .to(STEP_SECONDS, { scale: 1.1 })
    .to(STEP_SECONDS, { scale: 1 })
    .start();
}
