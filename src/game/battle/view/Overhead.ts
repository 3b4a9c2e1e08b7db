/** What hangs over a figure's head: its health bar. */
import { Node, type Point } from '#engine';
import { Const } from '#game/data/Const';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BloodBar } from './BloodBar';
import bloodBar from './BloodBar.prefab';
import { isGiant } from './Lanes';

const BAR = { scale: 0.8, ofBosses: 1.7, seconds: 1 };

export class Overhead {
  readonly node = new Node('overhead');

  private readonly bar: BloodBar;

  constructor(private readonly unit: BaseHero) {
    this.bar = this.node.addChild(bloodBar.build()).getComponent(BloodBar) as BloodBar;
    this.bar.showSide(unit.camp);
    this.bar.node.y = Const.BLOOD_HEIGHT;
    this.bar.node.scale = isGiant(unit) ? BAR.ofBosses : BAR.scale;
    this.showHealth();
  }

  advance(dt: number, head: Point) {
    this.bar.advance(dt);
    if (this.bar.node.active) this.node.position = head;
  }

  /** Shows the health bar for a second after a hit. */
  showBar() {
    if (!this.unit.isOnHook) this.bar.show(BAR.seconds);
  }

  showHealth() {
    const { heroHp, heroTotalHp, additionalHp } = this.unit;
    this.bar.updateBlood(heroHp, heroTotalHp, additionalHp);
  }

  showNewShield() {
    this.bar.addExtraBlood(this.unit.additionalHp);
  }
}
