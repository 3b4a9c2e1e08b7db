/** A ranged unit: winds up and shoots in a fixed cycle. While an enemy is near, it fights by hand, with less damage. */
import { createBullet } from '../Bullet';
import { EDGE, HERO_STATE } from '../constants';
import type { Action } from './Actions';
import { BaseHero } from './BaseHero';
import { nearestEnemyDistance } from './targeting';

/** Seconds added to the wind-up. */
const ATTACK_START_TIME = 0.4;
/** Seconds from the start of the shot to the end of the cycle. */
const ATTACK_END_TIME = 0.3;
/** The skirmish's heroes keep away from the edges: a monster that shot from there could never be reached. */
const ON_HOOK_SHOOTING_EDGE = EDGE - 50;

export class LongRangeHero extends BaseHero {
  /** The running shot cycle. */
  private attackAni?: Action;
  /** Whether an enemy that comes near or leaves changes the way in which the unit fights. */
  private watchesDistance = false;

  override repel(distance: number): void {
    this.attackAni?.stop();
    if (!this.isKnockedBack) this.figure.play('repel');
    super.repel(distance);
  }

  override shrugOff(): void {
    if (!this.attackAni?.isRunning) this.rest();
  }

  protected dealWithNearObj(target: BaseHero): void {
    this.face(target.location.x);
    if (this.fightsByHand) {
      this.approach();
      this.watchesDistance = true;
      return;
    }
    const isInRange = this.distanceTo(target) <= this.live.attackRange * this.live.attackRangeF;
    const isOutside = this.isOnHook && Math.abs(this.location.x) > ON_HOOK_SHOOTING_EDGE;
    if (isInRange && !isOutside) this.changeState(HERO_STATE.ATTACK);
    else this.approach();
  }

  protected canSwing(): boolean {
    return this.fightsByHand;
  }

  protected attack(): void {
    if (this.fightsByHand) this.swing('attack2');
    else this.windUp();
  }

  protected override updateHero(): void {
    super.updateHero();
    if (this.watchesDistance && this.isInPlay && !this.isOnHook && this.heroState !== HERO_STATE.REPEL)
      this.chooseMode();
  }

  protected override recover(): void {
    super.recover();
    this.watchesDistance = true;
  }

  protected override dizzy(): void {
    this.attackAni?.stop();
    super.dizzy();
  }

  private windUp(): void {
    this.watchesDistance = true;
    this.attackAni?.stop();
    this.figure.play('start', { complete: () => this.figure.play('prepare') });
    this.attackAni = this.actions.after(this.live.ready / this.live.attackSpeedF + ATTACK_START_TIME, () => {
      this.figure.play('attack', { fire: () => this.fire() });
      this.attackAni = this.actions.after(ATTACK_END_TIME, () => {
        this.rest();
        this.patrolIfAlone();
      });
    });
  }

  private fire(): void {
    this.tell('fired');
    this.bulletId = this.heroInfo.bulletType;
    this.skillController?.onShot();
    createBullet(this);
  }

  private chooseMode(): void {
    const distance = nearestEnemyDistance(this);
    if (distance === undefined) return;
    const { remoteAttack, attackDecline } = this.battleController.constants;
    const isNear = distance <= remoteAttack;
    if (isNear === this.fightsByHand || (!isNear && this.isSwinging)) return;
    this.attackAni?.stop();
    this.scaleDamage(isNear ? attackDecline : 1 / attackDecline);
    this.fightsByHand = isNear;
    this.watchesDistance = false;
    this.changeState(isNear ? HERO_STATE.IDLE : HERO_STATE.ATTACK);
  }
}
