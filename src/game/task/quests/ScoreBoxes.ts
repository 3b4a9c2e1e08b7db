/** The bar of the period's score, with the boxes along it. A box that cannot be opened yet shows its contents. */

import { Component, type Label, type Node, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { ChestTipBox } from '#game/common/cells';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { iconPath } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import type { ScoreBox } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import type { Period } from './periods';

const CHESTS = ['chestWood', 'chestWood', 'chestSilver', 'chestSilver', 'chestGold'];

const isReady = ({ nowScore, needScore, got }: ScoreBox) => nowScore >= needScore && got === 0;

export class ScoreBoxes extends Component {
  panel!: Node;
  bar!: MaskProgress;
  totalLab!: Label;
  slots: Node[] = [];
  chests: Sprite[] = [];
  needs: Label[] = [];
  dots: Node[] = [];
  /** Covers the page while the tip is open: a tap anywhere closes it. */
  fullBtn!: Node;
  tip!: ChestTipBox;

  private shown?: { boxes: ScoreBox[]; period: Period };

  show(all: ScoreBox[], period: Period) {
    const boxes = all.slice(0, this.slots.length);
    this.shown = { boxes, period };
    const score = boxes[0]?.nowScore ?? 0;
    this.totalLab.string = String(score);
    this.bar.Progress = Math.min(1, score / (boxes.at(-1)?.needScore || 1));
    this.slots.forEach((slot, index) => {
      slot.active = index < boxes.length;
      if (slot.active) this.showBox(index, boxes[index]);
    });
  }

  onClickBox(_event: unknown, number: string) {
    if (!this.shown) return;
    playClickSound();
    const index = Number(number) - 1;
    const { boxes, period } = this.shown;
    if (!isReady(boxes[index])) return this.showTip(index, boxes[index], period);
    Http._ins.postReq(
      period.openBoxes,
      '',
      expecting({ rewards }, (answer) => {
        showRewardCommon(answer.rewards, true);
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
        EventCenter.dispatchEvent(EventConst.TASK_GET_RWD, { type: 'box' });
      }),
      undefined,
      { once: true },
    );
  }

  onClickFullBtn() {
    playClickSound();
    this.fullBtn.active = false;
  }

  private showBox(index: number, box: ScoreBox) {
    const chest = this.chests[index];
    chest.path = iconPath(CHESTS[index] + (box.got ? 'Open' : ''));
    this.needs[index].string = String(box.needScore);
    this.dots[index].active = isReady(box);
    chest.node.stopTweens();
    chest.node.angle = isReady(box) ? -5 : 0;
    if (isReady(box)) tween(chest.node).to(0.2, { angle: 5 }).to(0.2, { angle: -5 }).repeatForever().start();
  }

  private showTip(index: number, box: ScoreBox, period: Period) {
    const row = period.boxRow(box.id);
    const goods = rewardDataToList(row?.rewardType, row?.rewardNum);
    this.fullBtn.active = true;
    this.tip.showAbove(
      this.chests[index].node,
      goods.map((entry) => ({ ...entry, state: box.got ? 'taken' : 'ahead' })),
    );
  }
}
