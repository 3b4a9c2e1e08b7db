/** The tutorial's pointing hand, and the banner of a finished New Year task. */
import { type Component, easing, instantiate, Node, Skeleton, screen, tween } from '#engine';
import { Resource } from '#game/base/Resource';
import { UIView } from '../UIView';

const BANNER = 'NewYearTaskComplete';

/** Makes a pointing hand, which the caller attaches, places and destroys. */
export function createFingerAct(name: string) {
  const node = new Node(name);
  node.scaleX = -1;
  node.addComponent(Skeleton, { path: 'spine/ui/guide_hand', animation: 'animation' });
  return node;
}

/** One banner at a time. `taskType` is 0 for a daily task, 1 for a cumulative one. */
export function NYTaskComplete({ taskType, taskId }: { taskType: number; taskId: number }) {
  Resource.loadPrefabAsync(`newYear/${BANNER}`, (prefab) => {
    const layer = UIView._ins.layerMap.topLayer;
    if (layer.getChildByName(BANNER)) return;
    const node = instantiate(prefab);
    Object.assign(node, { name: BANNER, x: 0, y: screen.height / 2, parent: layer });
    node.getComponent<Component & { setData(type: number, id: number): void }>(BANNER)?.setData(taskType, taskId);
    tween(node)
      .by(0.5, { y: -150 }, easing.backOut)
      .delay(1.5)
      .to(0.5, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  });
}
