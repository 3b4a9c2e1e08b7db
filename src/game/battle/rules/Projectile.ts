/** Anything shot: it flies straight and hits the enemy bodies that it enters, with splash and pierce. */
import type { BulletRow } from '#game/data/tables';
import type { Source } from './buff/source';
import { type Direction, STEP_SECONDS } from './constants';
import type { FightActor } from './FightActor';
import type { Actions } from './unit/Actions';
import type { BaseHero } from './unit/BaseHero';
import { FIGURE_REACH } from './unit/figureTimings';
import { isWithin } from './unit/targeting';

export abstract class Projectile<Owner extends Source> implements FightActor {
  previousX: number;

  /** The units whose bodies the projectile is in. It hits a unit only on entering. */
  private readonly entered = new Set<BaseHero>();
  private attackNum = 0;
  private moveDis = 0;
  private isDelete = false;

  constructor(
    readonly info: BulletRow,
    readonly owner: Owner,
    public x: number,
    readonly direction: Direction,
  ) {
    this.previousX = x;
  }

  step(): void {
    const way = this.info.bulletSpeed * STEP_SECONDS;
    this.moveDis += way;
    if (this.moveDis > this.info.bulletRange) {
      this.delete();
      return;
    }
    this.previousX = this.x;
    this.x += way * this.direction;
    for (const unit of this.owner.battleController.allPersonList) {
      if (!this.isDelete && this.canTouch(unit) && this.enters(unit)) this.onCollisionEnter(unit);
    }
  }

  stop(): void {
    this.isDelete = true;
  }

  protected abstract hit(unit: BaseHero): void;

  protected canTouch(unit: BaseHero): boolean {
    return unit.camp !== this.owner.camp;
  }

  private delete(): void {
    this.owner.battleController.removeActor(this);
  }

  private enters(unit: BaseHero): boolean {
    const touches = isWithin(unit, this.x, (unit.HERO_WIDTH + FIGURE_REACH.bulletLength) / 2);
    if (!touches) this.entered.delete(unit);
    if (!touches || this.entered.has(unit)) return false;
    this.entered.add(unit);
    return true;
  }

  private onCollisionEnter(touched: BaseHero): void {
    const { bulletHurtRange, penetrate } = this.info;
    for (const unit of bulletHurtRange > 0 ? this.splashed() : [touched]) {
      if (unit.bulletHitedTag === this) continue;
      unit.bulletHitedTag = this;
      this.attackNum++;
      this.hit(unit);
    }
    if (this.attackNum >= penetrate) this.delete();
  }

  private splashed(): BaseHero[] {
    return this.owner.battleController.allPersonList.filter(
      (unit) => unit.camp !== this.owner.camp && isWithin(unit, this.x, this.info.bulletHurtRange),
    );
  }
}

/** Calls `launch` for each projectile of a volley when its time comes on `actions`. An id without a row sends none. */
export function sendVolley(
  { battleController }: Source,
  actions: Actions,
  bulletId: number,
  launch: (info: BulletRow, isLast: boolean) => void,
): void {
  const info = bulletId ? battleController.tables.bulletCfg.find((row) => row.bulletType === bulletId) : undefined;
  if (!info) return;
  for (let index = 0; index < info.bulletNum; index++) {
    actions.after(index * info.bulletTimeInterval, () => launch(info, index === info.bulletNum - 1));
  }
}
