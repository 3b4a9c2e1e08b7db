/** What hangs over a figure's head: its health bar, a boss's tag, and a coin for each buff. */
import { assets, clamp, easing, Node, type Point, type Rect, rectsOverlap, Sprite, tween } from '#engine';
import { getSkillIconSpr } from '#game/common/utils/assetPaths';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BloodBar } from './BloodBar';
import bloodBar from './BloodBar.prefab';
import { bossTag } from './bossSigns';
import { isGiant } from './Lanes';

/** Above the head. */
const HEIGHT = { bar: 15, tag: 46, skill: 24 };
const BAR = { scale: 0.8, bossScale: 1.7, width: 96, height: 20 };
/** One at either end of the bar, the newest: more would hang over the neighbours. */
const MARKS = { size: 24, beside: 9, most: 2 };
const SKILL_SIZE = 42;
const LIFT_SPEED = 160;
const BOSS_TAG = { x: -72, y: HEIGHT.tag, width: 120, height: 36 };

export class Overhead {
  readonly node = new Node('overhead');

  private readonly bar: BloodBar;
  private readonly marks = new Map<string, Node>();
  private readonly isBoss: boolean;
  /** How far it is above its place, and how far it wants to be. */
  private lift = { now: 0, wanted: 0 };

  constructor(private readonly unit: BaseHero) {
    this.isBoss = isGiant(unit);
    this.bar = this.node.addChild(bloodBar.build()).getComponent(BloodBar) as BloodBar;
    this.bar.showSide(unit.camp);
    this.bar.node.y = HEIGHT.bar;
    this.bar.node.scale = this.isBoss ? BAR.bossScale : BAR.scale;
    this.showHealth(unit.healthShare);
    if (this.isBoss) this.node.addChild(bossTag.build()).setPosition(BOSS_TAG.x, BOSS_TAG.y);
  }

  /** Of what no number should cover just now, on the field. A plain bar may be covered for a moment. */
  get boxes(): Rect[] {
    const { node } = this;
    const bar = this.bar.node;
    const barBox = { x: 0, y: bar.y, ...this.barSize };
    const signs = node.children.filter(({ name }) => name === 'skill' || name === 'mark');
    const centred: Rect[] = this.isBoss ? [...signs, BOSS_TAG, barBox] : signs;
    return centred.map(({ x, y, width, height }) => ({
      x: node.x + x - width / 2,
      y: node.y + y - height / 2,
      width,
      height,
    }));
  }

  /** Bars that would lie on each other make way upwards: whoever stands further off gives in. */
  static spread(all: readonly Overhead[]) {
    const placed: Rect[] = [];
    for (const one of all.toSorted((a, b) => a.node.y - a.lift.now - (b.node.y - b.lift.now))) {
      const { width, height } = one.barSize;
      const box = { x: one.node.x - width / 2, y: one.node.y - one.lift.now, width, height };
      const from = box.y;
      for (const other of placed) if (rectsOverlap(box, other)) box.y = other.y + other.height;
      one.lift.wanted = box.y - from;
      placed.push(box);
    }
  }

  /** The bar stays for as long as the unit fights. */
  advance(dt: number, head: Point) {
    const { lift } = this;
    lift.now += clamp(lift.wanted - lift.now, -LIFT_SPEED * dt, LIFT_SPEED * dt);
    this.node.setPosition(head.x, head.y + lift.now);

    const { isStartFight, isInPlay, isOnHook } = this.unit;
    if (this.isBoss || (isStartFight && isInPlay && !isOnHook)) this.bar.stay();
    this.bar.advance(dt);
  }

  private get barSize() {
    const { scale } = this.bar.node;
    return { width: BAR.width * scale, height: BAR.height * scale };
  }

  showHealth(share: number) {
    const { heroTotalHp, additionalHp } = this.unit;
    this.bar.updateBlood(share * heroTotalHp, heroTotalHp, additionalHp);
  }

  showNewShield() {
    this.bar.addExtraBlood(this.unit.additionalHp);
  }

  /** By their pictures, the oldest first. */
  showMarks(paths: readonly string[]) {
    const shown = [...new Set(paths)].slice(-MARKS.most);
    for (const [path, mark] of this.marks) {
      if (shown.includes(path)) continue;
      mark.destroy();
      this.marks.delete(path);
    }
    const aside = (BAR.width * this.bar.node.scale) / 2 + MARKS.beside;
    shown.forEach((path, i) => {
      (this.marks.get(path) ?? this.addMark(path)).x = i === 0 ? -aside : aside;
    });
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

  private addMark(path: string) {
    const mark = this.node.addChild(new Node('mark'));
    mark.setSize(MARKS.size, MARKS.size);
    mark.addComponent(Sprite, { path });
    mark.y = HEIGHT.bar;
    mark.scale = 1.8;
    tween(mark).to(0.25, { scale: 1 }, easing.backOut).start();
    this.marks.set(path, mark);
    return mark;
  }
}
