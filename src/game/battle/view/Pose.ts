/** Makes a skeleton follow the animation that the rules name, and smooths over what would look odd. */
import { clamp, random, type Skeleton } from '#engine';
import { HERO_STATE } from '../rules/constants';
import type { BaseHero } from '../rules/unit/BaseHero';
import { type AnimationName, FIGURE_TIMINGS } from '../rules/unit/figureTimings';
import { WALK_SPEED } from './figure';

/** How much longer a swing is shown, so that the player sees it land: by the rules a blow throws both fighters back. */
const FOLLOW_THROUGH = 0.2;
/** A walking unit that has not moved for this time is drawn standing. */
const STANDSTILL = 0.1;
const AT_EASE: AnimationName[] = ['idle', 'start', 'prepare', 'walk'];
const SCUFFLING: AnimationName[] = ['attack', 'attack2', 'attack_slow', 'repel'];
const CHEERS = 3;
const FASTEST_WALK = 2.5;

export class Pose {
  /** The drawing walks to another spot while the unit stands. */
  isSidestepping = false;

  private shown = '';
  private shownSerial = -1;
  private holdFor = 0;
  private stillFor = 0;
  /** An animation that the rules don't know is playing: the drop onto the field, or the cheer. */
  private isActing = false;

  constructor(
    private readonly unit: BaseHero,
    private readonly skeleton: Skeleton,
  ) {}

  /** Whether the figure waits or winds up, so that it may take a few steps aside. */
  get isAtEase() {
    const { isInPlay, isStartFight, isOnHook, figure } = this.unit;
    return isInPlay && (isStartFight || isOnHook) && AT_EASE.includes(figure.animation);
  }

  /** Whether the figure strikes or is struck. Then it moves so much that it may also be pushed aside. */
  get isScuffling() {
    return this.unit.isInPlay && SCUFFLING.includes(this.unit.figure.animation);
  }

  /** `speed` is how fast the figure moves on the screen, in units of the skeleton. */
  advance(dt: number, speed: number) {
    this.holdFor -= dt;
    this.stillFor = speed === 0 ? this.stillFor + dt : 0;
    if (this.unit.heroState !== HERO_STATE.INIT) this.isActing = false;
    if (!this.isActing && this.holdFor <= 0) this.follow();
    const isWalking = this.skeleton.current === 'walk' && speed > 0;
    this.skeleton.advance(dt * (isWalking ? clamp(speed / WALK_SPEED, 0, FASTEST_WALK) : 1));
  }

  followThrough() {
    this.holdFor = FOLLOW_THROUGH;
  }

  dropIn() {
    this.act('appear', 1);
  }

  cheer() {
    if (!this.unit.isDead) this.act('start', CHEERS);
  }

  private act(animation: AnimationName, times: number) {
    this.isActing = times > 0;
    this.shown = '';
    if (this.isActing) this.skeleton.play(animation, { onComplete: () => this.act(animation, times - 1) });
  }

  private follow() {
    const animation = this.wanted();
    const { serial } = this.unit.figure;
    const loop = !(animation in FIGURE_TIMINGS);
    if (animation === this.shown && (loop || serial === this.shownSerial)) return;
    this.shown = animation;
    this.shownSerial = serial;
    // Idle figures start at random moments, since a troop that moves in step looks like a machine.
    this.skeleton.play(animation, { loop, from: animation === 'idle' ? random.next() : 0 });
  }

  private wanted(): AnimationName {
    const { animation } = this.unit.figure;
    if (this.isSidestepping) return 'walk';
    if (animation === 'init' || (animation === 'walk' && this.stillFor > STANDSTILL)) return 'idle';
    // The figures' "start" is a cheer, which would look silly before every shot.
    return animation === 'start' ? 'prepare' : animation;
  }
}
