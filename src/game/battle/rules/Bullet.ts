/** A unit's projectile: it keeps to its owner's row and hits with the owner's values. */
import type { BulletRow } from '#game/data/tables';
import { getDamageHp } from './hits/damage';
import { suckHp } from './hits/health';
import { type HitValues, nextHitOf, rollCritical, rollDefences } from './hits/hitValues';
import { takeHit } from './hits/takeHit';
import { Projectile, sendVolley } from './Projectile';
import type { BaseHero } from './unit/BaseHero';
import { FIGURE_REACH } from './unit/figureTimings';

export class Bullet extends Projectile<BaseHero> {
  /** The owner's values at the launch. */
  private readonly hitProp: HitValues;
  private readonly hasDebuff: boolean;

  constructor(info: BulletRow, owner: BaseHero) {
    super(info, owner, owner.location.x + FIGURE_REACH.muzzle * owner.heroDirection, owner.heroDirection);
    this.hitProp = nextHitOf(owner);
    this.hasDebuff = owner.skillController?.isHasDebuff ?? false;
  }

  override stop(): void {
    super.stop();
    this.owner.battleController.emit({ type: 'bulletEnded', bullet: this });
  }

  protected override canTouch(unit: BaseHero): boolean {
    return super.canTouch(unit) && (this.owner.isGone || unit.location.y === this.owner.location.y);
  }

  /** The victim's defences are rolled twice: for the life that the owner steals, and in `takeHit` for the real loss. */
  protected hit(unit: BaseHero): void {
    const { owner } = this;
    const hitedProp = { ...this.hitProp, critical: rollCritical(owner, unit) };
    rollDefences(hitedProp, unit);
    suckHp(owner, getDamageHp(unit, hitedProp, owner), unit);
    takeHit(unit, { attacker: owner, hitedProp, bullet: this });
    if (this.hasDebuff) owner.skillController?.handOver(unit, 'projectile');
  }
}

/** Fires the projectile or volley that `bulletId` names. If the unit dies, the rest of the volley is not fired. */
export function createBullet(owner: BaseHero): void {
  const battle = owner.battleController;
  sendVolley(owner, owner.actions, owner.bulletId, (info, isLast) => {
    const bullet = new Bullet(info, owner);
    battle.addActor(bullet);
    battle.emit({ type: 'bulletLaunched', bullet });
    if (isLast) owner.skillController?.onVolleyOver();
  });
}
