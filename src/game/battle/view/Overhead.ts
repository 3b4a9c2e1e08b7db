/** What hangs over a figure's head: its health bar, and the sign of its skill. */
import { assets, easing, Node, type Point, Sprite, tween } from '#engine';
import { getSkillIconSpr } from '#game/common/utils/assetPaths';
import { Const } from '#game/data/Const';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BloodBar } from './BloodBar';
import bloodBar from './BloodBar.prefab';
import { isGiant } from './Lanes';

/** Above the head. */
const HEIGHT = { bar: Const.BLOOD_HEIGHT, skill: 50 };
const BAR = { scale: 0.8, ofBosses: 1.7, seconds: 1 };
const SKILL_SIZE = 42;

export class Overhead {
  readonly node = new Node('overhead');

  private readonly bar: BloodBar;

  constructor(private readonly unit: BaseHero) {
    this.bar = this.node.addChild(bloodBar.build()).getComponent(BloodBar) as BloodBar;
    this.bar.showSide(unit.camp);
    this.bar.node.y = HEIGHT.bar;
    this.bar.node.scale = isGiant(unit) ? BAR.ofBosses : BAR.scale;
    this.showHealth();
  }

  advance(dt: number, head: Point) {
    this.node.position = head;
    this.bar.advance(dt);
  }

  /** For a second after each hit. */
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

  /** The sign of its skill pops up, and goes all at once. */
  showSkill() {
    const path = getSkillIconSpr(this.unit.heroInfo.talentType);
    if (!assets.has(path)) return;
    const sign = Object.assign(this.node.addChild(new Node('skill')), { y: HEIGHT.skill, scale: 0 });
    sign.setSize(SKILL_SIZE, SKILL_SIZE);
    sign.addComponent(Sprite, { path });
    tween(sign)
      .to(0.2, { scale: 1 }, easing.backOut)
      .delay(0.45)
      .to(0.08, { scale: 0 })
      .call(() => sign.destroy())
      .start();
  }
}
