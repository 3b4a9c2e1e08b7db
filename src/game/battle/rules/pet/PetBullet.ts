/** A pet's projectile: it comes in from off the screen and takes a share of the health of whom it hits. */
import type { BulletRow } from '#game/data/tables';
import { CAMP, EDGE } from '../constants';
import { Projectile } from '../Projectile';
import type { BaseHero } from '../unit/BaseHero';
import type { PetSkill } from './PetSkill';

const START = EDGE + 50;

export class PetBullet extends Projectile<PetSkill> {
  constructor(
    info: BulletRow,
    owner: PetSkill,
    private readonly hasDebuff: boolean,
  ) {
    const direction = owner.camp === CAMP.MINE ? 1 : -1;
    super(info, owner, -START * direction, direction);
  }

  override stop(): void {
    super.stop();
    this.owner.battleController.emit({ type: 'petBulletEnded', bullet: this });
  }

  protected hit(unit: BaseHero): void {
    this.owner.strike(unit, this.info.bulletRepel);
    if (this.hasDebuff) this.owner.handOver(unit, 'projectile');
  }
}
