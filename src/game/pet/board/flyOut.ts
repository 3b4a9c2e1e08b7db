/** Lets the rewards of a merge hop out of the pet, and fly to where they are kept. */
import { easing, Node, type Point, random, Sprite, tween } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { playCollect } from '#game/module/effects/flights';

const SIZE = 52;

export function flyOut(page: Node, goods: string, start: Point, target: Node) {
  const [from, to] = [page.toLocal(start), page.toLocal(target.toWorld())];
  for (let turn = random.int(2, 3) - 1; turn >= 0; turn--) {
    const icon = Object.assign(new Node('flyingGoods'), from, { width: SIZE, height: SIZE, opacity: 0 });
    icon.addComponent(Sprite, { path: getRwdPath(goods) });
    tween(page.addChild(icon))
      .delay(0.05 * turn)
      .to(0.2, { opacity: 255 })
      .by(0.5, { x: random.int(-30, 30), y: -50 }, easing.sineOut)
      .delay(0.3)
      .to(0.6, to, easing.sineOut)
      .call(() => {
        if (turn % 2 === 0) playCollect();
        icon.destroy();
      })
      .start();
  }
}
