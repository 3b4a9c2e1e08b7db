/** Lets some icons drop from the middle of the screen, and fly to a node. */
import { easing, Node, NodePool, random, Sprite, tween } from '#engine';
import { playCollect } from '#game/module/effects/flights';
import { UIView } from '#game/module/UIView';

const SIZE = 100;
const SPREAD = 100;

const pool = new NodePool();

export function flyIcons(path: string, target: Node, onFirstLanded?: () => void) {
  const layer = UIView._ins.layerMap.topLayer;
  const goal = layer.toLocal(target.toWorld());
  const shrink = () => random.int(6, 8) / 10;
  const count = random.int(4, 5);
  for (let turn = 0; turn < count; turn++) {
    const icon = pool.get() ?? Object.assign(new Node('flyingIcon'), { width: SIZE, height: SIZE });
    (icon.getComponent(Sprite) ?? icon.addComponent(Sprite)).path = path;
    const [x, y] = [random.int(-SPREAD, SPREAD), random.int(-SPREAD, SPREAD)];
    Object.assign(icon, { x, y, scale: shrink(), opacity: 0, parent: layer });
    tween(icon)
      .delay(0.05 * turn)
      .to(0.1, { opacity: 255 })
      .by(0.3, { y: -50 }, easing.sineOut)
      .delay(0.1)
      .to(0.3, { ...goal, scale: icon.scale * shrink() }, easing.sineOut)
      .call(() => {
        pool.put(icon);
        if (turn % 3 === 0) playCollect();
        if (turn === 0) onFirstLanded?.();
      })
      .start();
  }
}
