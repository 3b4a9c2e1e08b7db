/**
 * Lets the player choose the goods in the slots of a gift pack, one slot after another. The choice counts only once it
 * is confirmed.
 */
import type { Label, Node, ScrollView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { goodsInfo } from '#game/common/previews/goodsInfo';
import type { Candy } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { goodsOfPick } from './gift/choices';
import type { Candidate } from './gift/RewardSelItem';
import type { SlotFace } from './gift/Slot';

interface Picking {
  /** The slot that is chosen first, from 1. */
  index: number;
  /** For each slot: the goods to choose from, their counts, and the chosen one. A choice changes the last list. */
  chooseRwdArr: number[][];
  chooseNumArr: number[][];
  choosedIdArr: number[];
  totalNum: number;
  /** The id of the pack, which is returned together with the choice. */
  uuid: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    RewardSelView: Picking;
  }
}

export class RewardSelView extends ClosableView<Picking> {
  slots!: Node[];
  faces!: SlotFace[];
  currentMarks!: Node[];
  candidates!: BaseContent<Candidate>;
  scroll!: ScrollView;
  selected!: Node;
  selectedName!: Label;
  hint!: Node;
  forward!: Candy;
  forwardLabel!: Label;

  private current = -1;

  onOpen() {
    this.select(this.data.index - 1);
  }

  registerEvent() {
    this.listen(EventConst.CHOOSE_CHANGE_ITEM, (pick) => {
      this.data.choosedIdArr[this.current] = pick;
      this.redraw();
    });
  }

  onClickRwd(_event: unknown, slot?: string) {
    playClickSound();
    this.select(Number(slot) - 1);
  }

  onClickPreview() {
    playClickSound();
    showPreviewGoods(this.goodsIn(this.current));
  }

  onClickSure() {
    playClickSound();
    if (!this.goodsIn(this.current)) return Toast.show(i18n.t('HERO_BUFF_549'));
    if (this.firstEmpty >= 0) return this.select(this.firstEmpty);
    const { choosedIdArr: chooseArr, uuid } = this.data;
    this.close();
    EventCenter.dispatchEvent(EventConst.CHOOSE_CHANGE_ITEM_END, { chooseArr, uuid });
  }

  private get firstEmpty() {
    return this.data.chooseRwdArr.findIndex((_, slot) => !this.goodsIn(slot));
  }

  private goodsIn(slot: number, pick = this.data.choosedIdArr[slot]) {
    return goodsOfPick({ ids: this.data.chooseRwdArr[slot] ?? [], counts: this.data.chooseNumArr[slot] ?? [] }, pick);
  }

  private select(slot: number) {
    if (slot === this.current) return;
    this.current = slot;
    this.scroll.scrollToTop();
    this.redraw();
  }

  private redraw() {
    const { current, data } = this;
    this.slots.forEach((node, slot) => {
      node.active = slot < data.totalNum;
      this.faces[slot].show(this.goodsIn(slot));
      this.currentMarks[slot].active = slot === current;
    });
    const curChooseId = data.choosedIdArr[current] ?? 0;
    this.candidates.setData(
      data.chooseRwdArr[current].flatMap((chooseId) => {
        const goods = this.goodsIn(current, chooseId);
        return goods ? [{ ...goods, chooseId, curChooseId }] : [];
      }),
    );

    const picked = this.goodsIn(current);
    this.selected.active = Boolean(picked);
    this.hint.active = !picked;
    if (picked) write(this.selectedName, () => `${goodsInfo(picked.icon).name}*${picked.num}`);
    this.forward.paint = picked ? 'yellow' : 'grey';
    i18nUtil.t(this.forwardLabel, this.firstEmpty < 0 ? 'COMMON_CONFIRM' : 'HERO_BUFF_546');
  }
}
