/** A hero's projectile on its way to the boss. The heroes stand in lanes, so it also rises or sinks to meet him. */
import { Component, Node, type Point, Skeleton } from '#engine';
import { getBulletSpine } from '#game/common/utils/assetPaths';
import type { BulletRow } from '#game/data/tables';
import type { BatFightHero } from './BatFightHero';

export class BatFightBullet extends Component {
  owner!: BatFightHero;
  info!: BulletRow;
  /** The change of height for each point flown. */
  slope = 0;

  #distance = 0;

  static launch(owner: BatFightHero, info: BulletRow, from: Point) {
    const { boss, bulletLayer } = owner.battleController;
    const to = boss.bone('hit');
    const slope = (to.y - from.y) / Math.max(1, Math.abs(to.x - from.x));
    const node = Object.assign(new Node('Bullet'), { position: from, scaleX: owner.heroDirection });
    node.angle = (Math.atan(slope) * owner.heroDirection * 180) / Math.PI;
    const path = getBulletSpine(info.bulletRes);
    node.addComponent(Skeleton, { path, animation: 'animation', ifMissing: 'nothing' });
    node.addComponent(BatFightBullet, { owner, info, slope });
    bulletLayer.addChild(node);
  }

  override update(dt: number) {
    const { node, owner, info } = this;
    const { boss } = owner.battleController;
    const way = info.bulletSpeed * dt;
    this.#distance += way;
    node.setPosition(node.x + way * owner.heroDirection, node.y + way * this.slope);
    const hasHit = boss.canBeHit && boss.isReachedAt(node.x);
    if (hasHit) boss.takeHit(owner, node.position);
    if (hasHit || this.#distance > info.bulletRange) node.destroy();
  }
}
