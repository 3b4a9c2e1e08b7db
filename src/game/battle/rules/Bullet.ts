/** A projectile: flies straight along its owner's row and hits the bodies it enters, with splash and pierce. */
import type { BulletRow } from '#game/data/tables';
import { type Direction, STEP } from './constants';
import { getDamageHp } from './hits/damage';
import { suckHp } from './hits/health';
import { type HitValues, nextHitOf, rollCritical, rollDefences } from './hits/hitValues';
import { takeHit } from './hits/takeHit';
import type { FightActor } from './openings';
import type { BaseHero } from './unit/BaseHero';
import { FIGURE_REACH } from './unit/figureTimings';

export class Bullet implements FightActor {
  x: number;
  previousX: number;
  readonly direction: Direction;

  /** The owner's values at the launch; its death does not change them. */
  private readonly hitProp: HitValues;
  /** A body counts once, when the projectile enters it. */
  private readonly entered = new Set<BaseHero>();
  private attackNum = 0;
  private moveDis = 0;
  private isDelete = false;

  constructor(
    readonly info: BulletRow,
    readonly owner: BaseHero,
  ) {
    this.direction = owner.heroDirection;
    this.x = owner.location.x + FIGURE_REACH.muzzle * this.direction;
    this.previousX = this.x;
    this.hitProp = nextHitOf(owner);
  }

  step(): void {
    const way = this.info.bulletSpeed * STEP;
    this.moveDis += way;
    if (this.moveDis > this.info.bulletRange) {
      this.delete();
      return;
    }
    this.previousX = this.x;
    this.x += way * this.direction;
    for (const unit of this.owner.battleController.allPersonList) {
      if (!this.isDelete && this.enters(unit)) this.onCollisionEnter(unit);
    }
  }

  stop(): void {
    this.isDelete = true;
    this.owner.battleController.emit({ type: 'bulletEnded', bullet: this });
  }

  private delete(): void {
    this.owner.battleController.removeActor(this);
  }

  private enters(unit: BaseHero): boolean {
    const { owner } = this;
    if (unit.camp === owner.camp || (!owner.isGone && unit.location.y !== owner.location.y)) return false;
    const touches = Math.abs(unit.location.x - this.x) <= unit.HERO_WIDTH / 2 + FIGURE_REACH.bulletLength / 2;
    if (!touches) this.entered.delete(unit);
    if (!touches || this.entered.has(unit)) return false;
    this.entered.add(unit);
    return true;
  }

  private onCollisionEnter(touched: BaseHero): void {
    const { bulletHurtRange, penetrate } = this.info;
    for (const unit of bulletHurtRange > 0 ? this.splashed() : [touched]) {
      if (unit.bulletHitedTag !== this) this.hit(unit);
    }
    if (this.attackNum >= penetrate) this.delete();
  }

  private splashed(): BaseHero[] {
    return this.owner.battleController.allPersonList.filter(
      (unit) => unit.camp !== this.owner.camp && Math.abs(unit.location.x - this.x) <= this.info.bulletHurtRange,
    );
  }

  /** The owner steals life from a working of its own; what the unit really loses is rolled anew. */
  private hit(unit: BaseHero): void {
    const { owner } = this;
    unit.bulletHitedTag = this;
    this.attackNum++;
    const hitedProp = { ...this.hitProp, critical: rollCritical(owner, unit) };
    rollDefences(hitedProp, unit);
    suckHp(owner, getDamageHp(unit, hitedProp, owner), unit);
    takeHit(unit, { attacker: owner, hitedProp, bullet: this });
    for (const part of owner.parts) part.hitDealt?.(unit, this);
  }
}

/** Sends the unit's current projectile, or a volley of them; those still to come die with the unit. */
export function createBullet(owner: BaseHero): void {
  const battle = owner.battleController;
  const info = battle.tables.bulletCfg.find((row) => row.bulletType === owner.bulletId);
  if (!owner.bulletId || !info) return;
  for (let index = 0; index < info.bulletNum; index++) {
    owner.actions.after(index * info.bulletTimeInterval, () => {
      const bullet = new Bullet(info, owner);
      battle.addActor(bullet);
      battle.emit({ type: 'bulletLaunched', bullet });
      if (index === info.bulletNum - 1) for (const part of owner.parts) part.blowSpent?.('volley');
    });
  }
}
