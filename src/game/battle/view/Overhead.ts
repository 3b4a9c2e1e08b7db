/** What hangs over a figure's head: its health bar, a boss's tag, and a coin for each buff. */
import { assets, easing, Node, type Rect, Sprite, tween } from '#engine';
import { getSkillIconSpr } from '#game/common/utils/assetPaths';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BloodBar } from './BloodBar';
import bloodBar from './BloodBar.prefab';
import { bossTag } from './bossSigns';
import { isGiant } from './Lanes';

/** Above the head. */
const HEIGHT = { bar: 15, marks: 42, marksOverEffect: 82, skill: 50 };
/** A plain bar is no wider than a place in the file. */
const BAR = { seconds: 1, scale: 0.7, bossScale: 1.7, width: 96, height: 20 };
/** Only the newest are shown: more would hang over the neighbours. */
const MARKS = { size: 30, spacing: 26, most: 3 };
const SKILL_SIZE = 46;
const BOSS_TAG = { x: -72, y: HEIGHT.marks + 4, width: 120, height: 36 };

export class Overhead {
  readonly node = new Node('overhead');

  private readonly bar: BloodBar;
  private readonly marks = new Map<string, Node>();
  private readonly markRow = this.node.addChild(new Node('marks'));
  private readonly isBoss: boolean;

  constructor(private readonly unit: BaseHero) {
    this.isBoss = isGiant(unit);
    this.bar = this.node.addChild(bloodBar.build()).getComponent(BloodBar) as BloodBar;
    this.bar.showSide(unit.camp);
    this.bar.node.y = HEIGHT.bar;
    this.bar.node.scale = this.isBoss ? BAR.bossScale : BAR.scale;
    if (!this.isBoss) return;
    this.node.addChild(bossTag.build()).setPosition(BOSS_TAG.x, BOSS_TAG.y);
    this.markRow.x = 62;
    this.showHealth();
  }

  /** Of all that it shows just now, on the field. */
  get boxes(): Rect[] {
    const { node, markRow } = this;
    const bar = this.bar.node;
    const centred: Rect[] = node.children.filter(({ name }) => name === 'skill');
    if (bar.active) centred.push({ x: 0, y: bar.y, width: BAR.width * bar.scale, height: BAR.height * bar.scale });
    if (this.isBoss) centred.push(BOSS_TAG);
    for (const { x, width, height } of this.marks.values())
      centred.push({ x: markRow.x + x, y: markRow.y, width, height });
    return centred.map(({ x, y, width, height }) => ({
      x: node.x + x - width / 2,
      y: node.y + y - height / 2,
      width,
      height,
    }));
  }

  advance(dt: number) {
    if (this.isBoss) this.showBar();
    this.bar.advance(dt);
  }

  showHealth() {
    const { unit } = this;
    if (this.bar.updateBlood(unit.heroHp, unit.heroTotalHp, unit.additionalHp)) this.showBar();
  }

  showNewShield() {
    this.bar.addExtraBlood(this.unit.additionalHp);
    if (this.unit.additionalHp > 0) this.showBar();
  }

  showBar() {
    if (!this.unit.isOnHook) this.bar.showFor(BAR.seconds);
  }

  /** By their pictures, the oldest first. */
  showMarks(paths: readonly string[], { overEffect }: { overEffect: boolean }) {
    this.markRow.y = overEffect ? HEIGHT.marksOverEffect : HEIGHT.marks;
    const shown = [...new Set(paths)].slice(-MARKS.most);
    for (const [path, mark] of this.marks) {
      if (shown.includes(path)) continue;
      mark.destroy();
      this.marks.delete(path);
    }
    shown.forEach((path, i) => {
      (this.marks.get(path) ?? this.addMark(path)).x = (i - (shown.length - 1) / 2) * MARKS.spacing;
    });
  }

  /** The sign of its skill pops up and floats away. */
  showSkill() {
    const path = getSkillIconSpr(this.unit.heroInfo.talentType);
    if (!assets.has(path)) return;
    const sign = Object.assign(this.node.addChild(new Node('skill')), { y: HEIGHT.skill, scale: 0 });
    sign.setSize(SKILL_SIZE, SKILL_SIZE);
    sign.addComponent(Sprite, { path });
    tween(sign)
      .to(0.2, { scale: 1 }, easing.backOut)
      .delay(0.55)
      .to(0.2, { y: HEIGHT.skill + 24, opacity: 0 })
      .call(() => sign.destroy())
      .start();
  }

  private addMark(path: string) {
    const mark = this.markRow.addChild(new Node('mark'));
    mark.setSize(MARKS.size, MARKS.size);
    mark.addComponent(Sprite, { path });
    mark.scale = 1.8;
    tween(mark).to(0.25, { scale: 1 }, easing.backOut).start();
    this.marks.set(path, mark);
    return mark;
  }
}
