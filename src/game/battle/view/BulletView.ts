/** The drawing of a projectile: from the shooter's muzzle across the lanes to where its target is drawn. */
import { clamp, lerp, Node, type Point, Polygons, Skeleton } from '#engine';
import { getBulletSpine } from '#game/common/utils/assetPaths';
import type { Bullet } from '../rules/Bullet';
import type { PetBullet } from '../rules/pet/PetBullet';
import { FIGURE_REACH } from '../rules/unit/figureTimings';
import type { UnitView } from './UnitView';

/** The rules let it hit at the edge of a box; the eye wants it this much further in. */
const DEPTH = 50;
/** Shots from close by are aimed as if they had this far to go, so that none flies steeply. */
const SHORTEST_FLIGHT = 140;
/** Its thread is drawn once at this length and then stretched. It begins as a point, and ends so far to either side. */
const THREAD = { length: 100, end: 5 };

const ORIGIN: Point = { x: 0, y: 0 };

interface Setting {
  muzzle: Point;
  target: UnitView;
  layer: Node;
  scale: number;
  skin?: string;
  /** Of a thread back to where it comes from. */
  paint?: string;
}

export class BulletView {
  readonly node = new Node('Bullet');

  private readonly shot = new Node('shot');
  private readonly thread?: Node;
  private readonly skeleton: Skeleton;
  private readonly startX: number;
  private readonly flight: number;
  /** x is the distance of the drawing from the projectile, y its height on the field. */
  private readonly from: Point;
  private readonly to: Point;

  constructor(
    private readonly bullet: Bullet | PetBullet,
    { muzzle, target, layer, scale, skin = '', paint }: Setting,
  ) {
    const { direction, info } = bullet;
    const gap = (target.unit.HERO_WIDTH + FIGURE_REACH.bulletLength) / 2;
    this.startX = bullet.x;
    this.flight = Math.max(SHORTEST_FLIGHT, (target.unit.location.x - bullet.x) * direction - gap);
    this.from = { x: muzzle.x - bullet.x, y: muzzle.y };
    this.to = { x: target.shift + DEPTH * direction, y: target.bone('hit').y };

    if (paint) this.thread = this.node.addChild(threadFrom(muzzle, paint));
    this.node.addChild(this.shot);
    this.shot.scale = scale;
    this.shot.scaleX *= direction;
    const way = Math.max(SHORTEST_FLIGHT, this.flight + (this.to.x - this.from.x) * direction);
    this.shot.angle = (Math.atan((this.to.y - this.from.y) / way) * direction * 180) / Math.PI;
    const path = getBulletSpine(info.bulletRes);
    this.skeleton = this.shot.addComponent(Skeleton, { path, skin, animation: 'animation', timeScale: 0 });
    layer.addChild(this.node);
  }

  draw(dt: number, between: number) {
    const { bullet, from, to } = this;
    const x = lerp(bullet.previousX, bullet.x, between);
    const share = Math.abs(x - this.startX) / this.flight;
    // Past its target it levels out, to meet whoever stands behind.
    if (share > 1) this.shot.angle = lerp(this.shot.angle, 0, clamp(dt * 20, 0, 1));
    const reached = Math.min(1, share);
    this.shot.setPosition(x + lerp(from.x, to.x, reached), lerp(from.y, to.y, reached));
    this.skeleton.advance(dt);
    if (!this.thread) return;
    this.thread.active = share <= 1;
    stretch(this.thread, this.shot.position);
  }
}

function threadFrom(muzzle: Point, color: string): Node {
  const thread = new Node('thread');
  const { length, end } = THREAD;
  thread.addComponent(Polygons, { outlines: [[ORIGIN, { x: length, y: end }, { x: length, y: -end }]], color });
  thread.position = muzzle;
  return thread;
}

function stretch(thread: Node, { x, y }: Point) {
  const way = { x: x - thread.x, y: y - thread.y };
  thread.scaleX = Math.hypot(way.x, way.y) / THREAD.length;
  thread.angle = (Math.atan2(way.y, way.x) * 180) / Math.PI;
}
