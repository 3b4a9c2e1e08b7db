/** The melee unit: walks up to the nearest enemy and swings as fast as its animation allows. */
import { SPECIEL_BOSS } from '#game/data/Const';
import { createBullet } from '../Bullet';
import { BaseHero } from './BaseHero';

/** Seconds between two swings in the skirmish. */
const ON_HOOK_REST = 1;

export class ShortRangeHero extends BaseHero {
  override repel(distance: number): void {
    if (this.isOnHook) {
      this.shrugOff();
      return;
    }
    if (!this.isKnockedBack && !this.isUnflinching) this.figure.play('repel');
    super.repel(distance);
  }

  protected dealWithNearObj(): void {
    this.approach();
  }

  protected canSwing(): boolean {
    return !this.isUnflinching;
  }

  protected attack(): void {
    if (this.isOnHook) this.swingAtLeisure();
    else if (this.swing('attack')) {
      this.bulletId = 0;
      this.skillController?.onSwing(this.hitObj);
      createBullet(this);
    }
  }

  /** The first guild boss only marches: it neither swings nor flinches. */
  private get isUnflinching(): boolean {
    return this.heroId === SPECIEL_BOSS.BOSS1;
  }

  private swingAtLeisure(): void {
    if (this.hitObj) this.face(this.hitObj.location.x);
    this.swing('attack_slow', () => {
      this.figure.play('idle');
      this.actions.after(ON_HOOK_REST, () => {
        this.finishSwing();
        this.patrolIfAlone();
      });
    });
  }
}
