/** The drawing of a projectile: from the shooter's muzzle across the lanes to where its target is drawn. */
import { clamp, lerp, Node, type Point, Skeleton } from '#engine';
import { getBulletSpine } from '#game/common/utils/assetPaths';
import type { Bullet } from '../rules/Bullet';
import type { PetBullet } from '../rules/pet/PetBullet';
import { FIGURE_REACH } from '../rules/unit/figureTimings';
import type { UnitView } from './UnitView';

/** How much further in a projectile is drawn when it hits: by the rules it only reaches the edge of its target. */
const DEPTH = 50;
/** The shortest distance for which a shot is aimed. From closer by it would fly steeply. */
const SHORTEST_FLIGHT = 140;

interface Setting {
  muzzle: Point;
  target: UnitView;
  layer: Node;
  scale: number;
  skin?: string;
}

export class BulletView {
  readonly node = new Node('Bullet');

  private readonly shot = new Node('shot');
  private readonly skeleton: Skeleton;
  private readonly startX: number;
  private readonly flight: number;
  /** Where the flight is drawn to begin and to end: x as the distance from the rules' projectile, y on the field. */
  private readonly from: Point;
  private readonly to: Point;

  constructor(
    private readonly bullet: Bullet | PetBullet,
    { muzzle, target, layer, scale, skin = '' }: Setting,
  ) {
    const { direction, info } = bullet;
    const gap = (target.unit.HERO_WIDTH + FIGURE_REACH.bulletLength) / 2;
    this.startX = bullet.x;
    this.flight = Math.max(SHORTEST_FLIGHT, (target.unit.location.x - bullet.x) * direction - gap);
    this.from = { x: muzzle.x - bullet.x, y: muzzle.y };
    this.to = { x: target.shift + DEPTH * direction, y: target.bone('hit').y };

    this.node.addChild(this.shot);
    this.shot.scale = scale;
    this.shot.scaleX *= direction;
    const way = Math.max(SHORTEST_FLIGHT, this.flight + (this.to.x - this.from.x) * direction);
    this.shot.angle = (Math.atan((this.to.y - this.from.y) / way) * direction * 180) / Math.PI;
    const path = getBulletSpine(info.bulletRes);
    const look = { path, skin, animation: 'animation', timeScale: 0, ifMissing: 'nothing' } as const;
    this.skeleton = this.shot.addComponent(Skeleton, look);
    layer.addChild(this.node);
  }

  draw(dt: number, between: number) {
    const { bullet, from, to } = this;
    const x = lerp(bullet.previousX, bullet.x, between);
    const share = Math.abs(x - this.startX) / this.flight;
    // Past its target the projectile flies level, towards whoever stands behind.
    if (share > 1) this.shot.angle = lerp(this.shot.angle, 0, clamp(dt * 20, 0, 1));
    const reached = Math.min(1, share);
    this.shot.setPosition(x + lerp(from.x, to.x, reached), lerp(from.y, to.y, reached));
    this.skeleton.advance(dt);
  }
}
