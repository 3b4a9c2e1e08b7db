/** The statue with its level, its bonuses for all heroes, and the points that the next level needs. */

import { Component, type Label, type Node, tween } from '#engine';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { canRaiseStatue } from '../dots';

const COUNT_UP = { steps: 5, seconds: 0.1 };

const bonuses = () => [Data.StatueData.life, Data.StatueData.physics, Data.StatueData.magic];

export class StatuePage extends Component {
  /** The bonuses for life, physical attack and magic attack. */
  bonusLabels: Label[] = [];
  lvLabS!: Label;
  normalNodeS!: Node;
  bar!: MaskProgress;
  proLabS!: Label;
  lvUpNodeS!: Node;

  private readonly raising = new RequestLock();

  redraw() {
    const { level, full, progress } = Data.StatueData;
    this.showBonuses(bonuses());
    i18nUtil.t(this.lvLabS, 'COMMON_LV', { 1: level });
    i18nUtil.t(this.proLabS, full === 1 ? 'COMMON_LV_MAX' : 'COMMON_NULL', { 1: progress.join('/') });
    this.lvUpNodeS.active = canRaiseStatue();
    this.normalNodeS.active = !canRaiseStatue();
    this.bar.Progress = full === 1 || canRaiseStatue() ? 1 : progress[0] / progress[1];
  }

  onClickLvUp() {
    playClickSound();
    this.raising.postReq(
      ServerMsg.statue_upgrade,
      '',
      expecting({ rewards }, (answer) => {
        const before = bonuses();
        updateData(answer);
        const [[preHp, preAttP, preAttM], [hp, attP, attM]] = [before, bonuses()];
        const gains = { preHp, hp, preAttP, attP, preAttM, attM, rewards: answer.rewards };
        UIView._ins.showView(ViewType.StatueLvUpView, LayerType.uiLayer, gains);
        if (this.isValid) this.countUp(before, bonuses());
      }),
    );
  }

  private countUp(before: number[], after: number[]) {
    const { steps, seconds } = COUNT_UP;
    const counting = tween(this.node);
    for (let step = 1; step < steps; step++) {
      const shown = before.map((old, index) => old + step * Math.floor((after[index] - old) / steps));
      counting.call(() => this.showBonuses(shown)).delay(seconds);
    }
    counting.call(() => this.showBonuses(bonuses())).start();
  }

  private showBonuses(values: number[]) {
    this.bonusLabels.forEach((label, index) => {
      label.string = `+${values[index]}`;
    });
  }
}
