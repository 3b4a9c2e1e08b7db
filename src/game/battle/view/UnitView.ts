/** The drawing of one unit: figure, shadow, dust and what hangs over its head. */
import { assets, clamp, Node, type Point, Skeleton, Sprite, tween } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { HERO_STATE, STEP_SECONDS } from '../rules/constants';
import type { BaseHero } from '../rules/unit/BaseHero';
import { EFFECT, type Effects } from './Effects';
import { Flare } from './Flare';
import { dressFigure, type FigureSize, measureFigure, PICTURE_SCALE } from './figure';
import { isWaiting } from './Lanes';
import { Lunge } from './Lunge';
import { Overhead } from './Overhead';
import { Pose } from './Pose';
import { SIDE_PAINT, TeamDisc } from './TeamDisc';

export interface UnitLayers {
  ground: Node;
  shadows: Node;
  /** Behind all figures. */
  lights: Node;
  dust: Effects;
  figures: Node;
  bars: Node;
}

/** How far an outline reaches from the feet. */
export type Reach = Readonly<Record<'left' | 'right', number>>;

/** The height of the tip of a hat, which does not count as the head. */
const TIP = 10;
/** A blow whitens the figure for the share `flash` of its seconds, squashes it, tilts it and throws it back. */
const IMPACT = { seconds: 0.3, flash: 0.2, white: 0.25, squash: 0.13, tilt: 7, recoil: 8, critical: 1.4 };
/** The health bar follows the body in a leap. A body that moves less than this only breathes. */
const STILL = 7;
/**
 * A standing figure must not slide to its spot. So it nears the spot only while it moves anyway, by this share of the
 * way that it goes.
 */
const DRIFT = { x: 1.2, y: 0.7 };
const SCUFFLE_SPEED = 220;
const SIDESTEP_SPEED = 150;
/** A figure at ease does not walk to a spot that is nearer than this. */
const NEAR_ENOUGH = 14;
/** A waiting figure makes room for a newcomer at this speed. */
const SHUFFLE_SPEED = 400;
const DUST_EVERY = 70;
/** The height of a figure whose shadow has the picture's size. */
const USUAL_HEIGHT = 200;
/** The height of the figure for which the rays of a cast are drawn. */
const CAST_HEIGHT = 310;
/** The shortest time between two casts that are shown. A skill may fire more often. */
const CAST_SECONDS = 1.2;
const FADE_SECONDS = 0.15;
/** How high the head of a fallen figure lies, as a share of the figure's height. */
const LYING = 0.5;

export class UnitView {
  readonly node = new Node('Hero');
  readonly pose: Pose;
  readonly lunge: Lunge;
  readonly overhead: Overhead;
  readonly flare?: Flare;
  /** Where it should stand, on the field. */
  spot: Point = { x: 0, y: 0 };
  /** Where it stands, but for a lunge or a recoil. */
  place: Point = { x: 0, y: 0 };
  /** Its place in its side, from the front. */
  rank = 0;
  /** How far a lunge would take it. */
  aim: Point = { x: 0, y: 0 };
  /** A buff shows another figure in its place. */
  isTransformed = false;
  /** The figure's size at the scale of the field. */
  size: FigureSize;

  private readonly skeleton: Skeleton;
  private readonly shadow = new Node('shadow');
  private readonly disc?: TeamDisc;
  /** The unit's x at the last drawing; none before the first one and after a jump. */
  private lastX?: number;
  private impact = { left: 0, force: 1 };
  /** Where its body is when it stands, in the skeleton's measure. */
  private standing?: Point;
  /** How far its animation has carried it from its feet. */
  private leap: Point = { x: 0, y: 0 };
  private sinceDust = 0;
  private sinceCast = CAST_SECONDS;

  constructor(
    readonly unit: BaseHero,
    private readonly layers: UnitLayers,
    readonly scale: number,
  ) {
    this.skeleton = this.node.addComponent(Skeleton, { timeScale: 0 });
    dressFigure(this.skeleton, unit.heroInfo);
    assets.loadSkeleton(this.skeleton.path).catch(() => Toast.show(i18n.t('HERO_BUFF_124')));
    this.pose = new Pose(unit, this.skeleton);
    layers.figures.addChild(this.node);
    this.size = measureFigure(this.skeleton, unit.heroInfo, scale);
    this.skeleton.whenReady(() => {
      this.size = measureFigure(this.skeleton, unit.heroInfo, scale);
      this.standing = this.skeleton.bonePosition('body');
      if (isWaiting(unit)) this.pose.dropIn();
    });

    if (!unit.isOnHook) {
      this.disc = new TeamDisc(unit.camp, layers.ground);
      this.flare = new Flare(layers.lights);
    }
    layers.shadows.addChild(this.shadow).addComponent(Sprite, { path: 'images/battle/shadow' });
    this.shadow.scale = scale * Math.max(1 / PICTURE_SCALE, unit.heroInfo.heroHeight / USUAL_HEIGHT);
    this.lunge = new Lunge(unit);
    this.overhead = new Overhead(unit);
    layers.bars.addChild(this.overhead.node);
  }

  /** The furthest that it was seen to reach from its feet, with all that it holds. */
  get stance(): Reach {
    const { back, front } = this.size.whole;
    return this.unit.heroDirection > 0 ? { left: back, right: front } : { left: front, right: back };
  }

  /** The top of the figure, or of its body when it lies on the ground. */
  get head(): Point {
    if (this.unit.isDead) return { x: this.bone('body').x, y: this.node.y + this.size.height * LYING };
    const { node, leap, size } = this;
    return { x: node.x + leap.x, y: node.y + size.height - TIP + leap.y };
  }

  /** How far the drawing is from the place that the rules know. */
  get shift(): number {
    return this.node.x - this.unit.location.x;
  }

  /** Where a bone is on the field; the figure's middle while the skeleton is missing. */
  bone(name: string): Point {
    const { x, y } = this.skeleton.bonePosition(name) ?? { x: 0, y: this.unit.heroInfo.heroHeight / 2 };
    return { x: this.node.x + x * this.node.scaleX, y: this.node.y + y * this.scale };
  }

  /** `x` is the unit's place by the rules at this moment. */
  draw(dt: number, x: number) {
    const { unit, node } = this;
    const from = this.place;
    const ruleSpeed = Math.abs(unit.location.x - unit.previousX) / STEP_SECONDS;
    const hasJumped = this.lastX === undefined;
    const isArriving = unit.heroState === HERO_STATE.ENTER || unit.figure.animation === 'appear';
    if (hasJumped || isArriving) this.place = { ...this.spot };
    else if (!unit.isDead) this.nearSpot(dt, x - (this.lastX ?? x), ruleSpeed);
    this.lastX = x;

    const way = hasJumped ? 0 : Math.hypot(this.place.x - from.x, this.place.y - from.y);
    this.pose.advance(dt, dt > 0 && way > 0.01 ? way / dt / this.scale : 0);
    if (ruleSpeed > 0) this.raiseDust(way, Math.sign(this.place.x - from.x));
    this.lunge.advance(dt, this.aim);
    const { way: lunged } = this.lunge;
    node.setPosition(this.place.x + lunged.x, this.place.y + lunged.y);
    this.showImpact(dt);
    this.sinceCast += dt;
    node.opacity = this.isTransformed ? 0 : 255;
    node.zIndex = (this.flare?.lead ?? 0) - Math.round(node.y);
    this.flare?.advance(dt, this);
    this.shadow.setPosition(node.x, node.y);
    this.disc?.lieUnder(node.position, this.size, unit.isDead);
    this.leap = this.measureLeap();
    this.learnReach();
    this.overhead.advance(dt, this.head);
  }

  /**
   * Whether the figure has an outline in its side's colour. It tells a hero from the same one of the other side, and a
   * boss from the land.
   */
  set hasEdge(hasEdge: boolean) {
    this.skeleton.edge = hasEdge ? SIDE_PAINT[this.unit.camp] : '';
  }

  /** The next drawing puts the figure on its spot at once. */
  jump() {
    this.lastX = undefined;
  }

  takeBlow(isCritical: boolean) {
    this.impact = { left: IMPACT.seconds, force: isCritical ? IMPACT.critical : 1 };
  }

  cast() {
    if (this.sinceCast < CAST_SECONDS) return;
    this.sinceCast = 0;
    this.layers.dust.play(EFFECT.cast, this.node.position, { scale: this.size.height / CAST_HEIGHT });
  }

  fall() {
    this.isTransformed = false;
    tween(this.overhead.node).to(FADE_SECONDS, { opacity: 0 }).start();
  }

  stagger() {
    if (this.unit.isSwinging) this.pose.followThrough();
  }

  vanish() {
    this.overhead.node.destroy();
    this.disc?.node.destroy();
    this.flare?.node.destroy();
    for (const node of [this.node, this.shadow]) {
      tween(node)
        .to(FADE_SECONDS, { opacity: 0 })
        .call(() => node.destroy())
        .start();
    }
  }

  /** Notes how far the figure has been seen to reach: in a swing further than at rest. */
  private learnReach() {
    if (this.unit.isDead) return;
    const { whole } = this.size;
    const { left = 0, right = 0 } = this.skeleton.sideways ?? {};
    whole.back = Math.max(whole.back, left * this.scale);
    whole.front = Math.max(whole.front, right * this.scale);
  }

  private measureLeap(): Point {
    const [body, standing] = [this.skeleton.bonePosition('body'), this.standing];
    if (!body || !standing) return { x: 0, y: 0 };
    const beyond = (way: number) => Math.sign(way) * Math.max(0, Math.abs(way) - STILL);
    return { x: beyond((body.x - standing.x) * this.node.scaleX), y: beyond((body.y - standing.y) * this.node.scaleY) };
  }

  /** `carried` is how far the rules have moved the unit since the last drawing. */
  private nearSpot(dt: number, carried: number, ruleSpeed: number) {
    const { unit, place, spot, pose } = this;
    const distance = Math.hypot(spot.x - place.x, spot.y - place.y);
    pose.isSidestepping = ruleSpeed === 0 && pose.isAtEase && distance > (pose.isSidestepping ? 1 : NEAR_ENOUGH);
    const own = pose.isSidestepping ? SIDESTEP_SPEED : pose.isScuffling ? SCUFFLE_SPEED : 0;
    const reach = Math.max(Math.abs(carried) * DRIFT.x, (isWaiting(unit) ? SHUFFLE_SPEED : own) * dt);
    const rise = Math.max(Math.abs(carried) * DRIFT.y, own * DRIFT.y * dt);
    if (isWaiting(unit) && (carried !== 0 || spot.y !== place.y)) this.place = { ...spot };
    else {
      const x = place.x + carried;
      this.place = { x: clamp(spot.x, x - reach, x + reach), y: clamp(spot.y, place.y - rise, place.y + rise) };
    }
  }

  private raiseDust(way: number, direction: number) {
    this.sinceDust += way;
    if (this.sinceDust < DUST_EVERY || direction === 0) return;
    this.sinceDust = 0;
    const place = { x: this.node.x - 24 * direction, y: this.node.y + 6 };
    this.layers.dust.play(EFFECT.dust, place, { scale: this.scale * 0.45, direction });
  }

  private showImpact(dt: number) {
    const { node, impact, unit } = this;
    impact.left = Math.max(0, impact.left - dt);
    const share = impact.left / IMPACT.seconds;
    const strength = share ** 2 * impact.force;
    node.scaleX = this.scale * (1 + IMPACT.squash * strength) * unit.heroDirection;
    node.scaleY = this.scale * (1 - IMPACT.squash * strength);
    node.angle = IMPACT.tilt * strength * unit.heroDirection;
    if (!unit.isOnHook) node.x -= IMPACT.recoil * Math.sin(Math.PI * share ** 2) * impact.force * unit.heroDirection;
    const flash = share > 1 - IMPACT.flash ? IMPACT.white : 0;
    if (flash !== this.skeleton.flash) this.skeleton.flash = flash;
  }
}
