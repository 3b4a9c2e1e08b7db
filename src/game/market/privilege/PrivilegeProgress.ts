/** Shows the privilege level and the points up to the next one. It redraws itself when the store changes. */
import { Component, type Label, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { color } from '#game/common/widgets';
import { followRecords } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { MaskProgress } from '#game/module/MaskProgress';

const highlighted = (value: string | number) => `<b><color=${color.gold}>${value}</color></b>`;

export class PrivilegeProgress extends Component {
  level!: Label;
  score!: Label;
  goal!: Label;
  bar!: MaskProgress;
  dot?: Node;

  #barY = 0;

  override onLoad() {
    this.#barY = this.bar.node.y;
  }

  override onEnable() {
    this.redraw();
    followRecords(['vip'], this.redraw, this);
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  private redraw() {
    const { valdorLevel = 0, valdorProgress: [have, need] = [0, 0], valdorFull, valdorDot } = Data.VipData;
    this.level.string = `Lv.${valdorLevel}`;
    this.bar.Progress = valdorFull ? 1 : need > 0 ? have / need : 0;
    i18nUtil.t(this.score, valdorFull ? 'COMMON_LV_MAX' : 'COMMON_NULL', { 1: `${have}/${need}` });
    this.goal.node.active = !valdorFull;
    // At the last level there is no line with a goal, so the bar takes the middle of both places.
    this.bar.node.y = valdorFull ? (this.#barY + this.goal.node.y) / 2 : this.#barY;
    i18nUtil.t(this.goal, 'HERO_BUFF_226', { 1: highlighted(need - have), 2: highlighted(`Lv.${valdorLevel + 1}`) });
    if (this.dot) this.dot.active = Boolean(valdorDot);
  }
}
