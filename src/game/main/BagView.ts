/** The player's bag, with three tabs. */
import type { Node } from '#engine';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { BagRecord } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { BagTab, bagList } from './bag/bagList';

export class BagView extends ClosableView {
  /** The buttons, dots and lists of the three tabs. */
  BtnToggles: Choice[] = [];
  dots: Node[] = [];
  shelves: BaseList<BagRecord | null>[] = [];
  emptyNode!: Node;

  private _curSel = BagTab.Goods;

  onOpen() {
    this.showTab(BagTab.Goods);
  }

  registerEvent() {
    this.follow(['backpack'], this.refresh);
  }

  onClickBtnToggle(_event: unknown, number: string) {
    const tab = Number(number) - 1;
    if (tab === this._curSel) return;
    playClickSound();
    this.showTab(tab);
  }

  private showTab(tab: BagTab) {
    this._curSel = tab;
    choose(this.BtnToggles, tab);
    this.shelves.forEach((shelf, i) => {
      shelf.node.active = i === tab;
    });
    this.refresh();
    this.shelves[tab].scrollToIndex(0);
  }

  private refresh() {
    const { boxDot, artifactDot, toolDot } = Data.BackpackData;
    [boxDot, artifactDot, toolDot].forEach((dot, tab) => {
      this.dots[tab].active = Boolean(dot);
    });
    const shelf = this.shelves[this._curSel];
    const records = bagList(this._curSel);
    const length = records.length > 0 ? shelf.getOnceScrollPageItemCnt(records, true) : 0;
    shelf.refreshItems(Array.from({ length }, (_, i) => records[i] ?? null));
    this.emptyNode.active = length === 0;
  }
}
