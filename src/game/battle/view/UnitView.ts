/** The drawing of one unit: figure, shadow, dust and health bar. */
import { assets, clamp, lerp, Node, type Point, Skeleton, Sprite, tween } from '#engine';
import { Toast } from '#game/common/Toast';
import { i18n } from '#game/i18n/i18n';
import { EDGE, STEP } from '../rules/constants';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BloodBar } from './BloodBar';
import bloodBar from './BloodBar.prefab';
import { EFFECT, type Effects } from './Effects';
import { dressFigure, FIGHT_SCALE } from './figure';
import { isWaiting, type Stance } from './Lanes';
import { Pose } from './Pose';

export interface UnitLayers {
  shadows: Node;
  dust: Effects;
  figures: Node;
  bars: Node;
}

/** Above the head. */
const BLOOD_HEIGHT = 15;
const FONT_UP_HEIGHT = 56;
const BAR_SECONDS = 1;
const FLASH = { seconds: 0.3, strength: 0.55 };
/** So that it never slides, a figure changes lanes by this share of a way it goes anyway, or walks there when at ease. */
const DRIFT = 0.55;
const SIDESTEP_SPEED = 130;
/** How far from the middle a step back may take a figure. */
const DRAWN_EDGE = EDGE - 45;
const DUST_EVERY = 70;
/** The height of a figure whose shadow has the picture's size. */
const USUAL_HEIGHT = 180;
const FADE_SECONDS = 0.15;

export class UnitView {
  readonly node = new Node('Hero');
  readonly pose: Pose;

  private readonly skeleton: Skeleton;
  private readonly shadow = new Node('shadow');
  private readonly bar: BloodBar;
  private readonly height: number;
  /** From the unit's place to where it is drawn; none before the first drawing and after a jump. */
  private offset?: Point;
  private whiteTime = 0;
  private sinceDust = 0;

  constructor(
    readonly unit: BaseHero,
    private readonly layers: UnitLayers,
    private readonly scale: number,
  ) {
    this.height = unit.heroInfo.heroHeight * scale;
    this.node.scale = scale;
    this.skeleton = this.node.addComponent(Skeleton, { timeScale: 0 });
    dressFigure(this.skeleton, unit.heroInfo);
    assets.loadSkeleton(this.skeleton.path).catch(() => Toast.show(i18n.t('HERO_BUFF_124')));
    this.pose = new Pose(unit, this.skeleton);
    if (!unit.isOnHook) this.pose.dropIn();
    layers.figures.addChild(this.node);

    layers.shadows.addChild(this.shadow).addComponent(Sprite, { path: 'images/battle/shadow' });
    this.shadow.scale = Math.max(scale / FIGHT_SCALE, this.height / USUAL_HEIGHT);
    this.bar = layers.bars.addChild(bloodBar.build()).getComponent(BloodBar) as BloodBar;
  }

  get numberPlace(): Point {
    return {
      x: this.node.x - 20 * this.unit.heroDirection,
      y: this.node.y + this.height + (FONT_UP_HEIGHT * this.scale) / FIGHT_SCALE,
    };
  }

  /** How far the drawing is from the place that the rules know. */
  get shift(): number {
    return this.node.x - this.unit.location.x;
  }

  /** On the field; the figure's middle while the skeleton is missing. */
  bone(name: 'body' | 'hit' | 'fire'): Point {
    const { x, y } = this.skeleton.bonePosition(name) ?? { x: 0, y: this.unit.heroInfo.heroHeight / 2 };
    return { x: this.node.x + x * this.node.scaleX, y: this.node.y + y * this.scale };
  }

  draw(dt: number, between: number, stance: Stance) {
    const { unit, node } = this;
    const hasJumped = !this.offset;
    const { x: lastX, y: lastY } = node;
    const ruleSpeed = Math.abs(unit.location.x - unit.previousX) / STEP;
    this.pose.isSidestepping = ruleSpeed === 0 && this.pose.isAtEase && stance.lane !== this.offset?.y;
    const drift = this.pose.isSidestepping ? SIDESTEP_SPEED : ruleSpeed * DRIFT;
    this.place(lerp(unit.previousX, unit.location.x, between), stance, drift * dt);
    const way = hasJumped || drift === 0 ? 0 : Math.hypot(node.x - lastX, node.y - lastY);
    this.pose.advance(dt, dt > 0 ? way / dt / this.scale : 0);
    if (ruleSpeed > 0) this.raiseDust(way);
    this.fadeFlash(dt);
    this.bar.advance(dt);
  }

  /** The next drawing takes its stance at once. */
  jump() {
    this.offset = undefined;
  }

  showHealth() {
    const { unit, bar } = this;
    const hasLost = bar.updateBlood(unit.heroHp, unit.heroTotalHp, unit.additionalHp);
    if (hasLost && !unit.isOnHook) bar.showFor(BAR_SECONDS);
  }

  flash() {
    this.whiteTime = FLASH.seconds;
    if (!this.unit.isOnHook) this.bar.showFor(BAR_SECONDS);
  }

  stagger() {
    if (this.unit.isAttack) this.pose.followThrough();
  }

  vanish() {
    this.bar.node.destroy();
    for (const node of [this.node, this.shadow]) {
      tween(node)
        .to(FADE_SECONDS, { opacity: 0 })
        .call(() => node.destroy())
        .start();
    }
  }

  private place(x: number, { lane, setback }: Stance, drift: number) {
    const { unit, node } = this;
    const behind = -setback * unit.heroDirection;
    if (!this.offset || isWaiting(unit)) this.offset = { x: behind, y: lane };
    this.offset.x = clamp(behind, this.offset.x - drift, this.offset.x + drift);
    this.offset.y = clamp(lane, this.offset.y - drift, this.offset.y + drift);
    const edge = Math.max(DRAWN_EDGE, Math.abs(x));
    node.setPosition(clamp(x + this.offset.x, -edge, edge), unit.location.y + this.offset.y);
    node.scaleX = this.scale * unit.heroDirection;
    node.zIndex = -Math.round(node.y);
    this.shadow.setPosition(node.x, node.y);
    this.bar.node.setPosition(node.x, node.y + this.height + BLOOD_HEIGHT);
  }

  private raiseDust(way: number) {
    this.sinceDust += way;
    if (this.sinceDust < DUST_EVERY) return;
    this.sinceDust = 0;
    const direction = Math.sign(this.unit.location.x - this.unit.previousX);
    const place = { x: this.node.x - 24 * direction, y: this.node.y + 6 };
    this.layers.dust.play(EFFECT.dust, place, { scale: this.scale * 0.45, direction });
  }

  private fadeFlash(dt: number) {
    if (this.whiteTime <= 0) return;
    this.whiteTime = Math.max(0, this.whiteTime - dt);
    this.skeleton.flash = FLASH.strength * (this.whiteTime / FLASH.seconds) ** 2;
  }
}
