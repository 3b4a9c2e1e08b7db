/** The collection room: what stands on its shelves, and how it grows. */

import type { Node } from '#engine';
import { type Choice, choose } from '#game/common/widgets';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import type { DialogAction } from '#game/module/DialogAction';
import { canGrowStoreroom } from './state';

export class BlacksmithShelfView extends BaseView {
  panel!: DialogAction;
  tabs!: Choice[];
  pages!: Node[];
  upgradeDot!: Node;

  onOpen() {
    this.select(0);
    this.panel.effectIn();
    this.showDot();
  }

  registerEvent() {
    this.follow(['smithyShelfInfo', 'silver'], this.showDot);
  }

  onClickTab(_event: unknown, number?: string) {
    const index = Number(number) - 1;
    if (this.tabs[index].chosen) return;
    playClickSound();
    this.select(index);
  }

  onClickClose() {
    playClickSound();
    this.panel.effectOut(() => this.close());
  }

  private select(index: number) {
    choose(this.tabs, index);
    for (const [i, page] of this.pages.entries()) page.active = i === index;
  }

  private showDot() {
    this.upgradeDot.active = canGrowStoreroom();
  }
}
