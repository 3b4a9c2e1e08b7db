/** The star swap of the New Year, as a screen of its own. */
import type { Node } from '#engine';
import type { HeroChangeNode } from '#game/common/starSwap/HeroChangeNode';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';

export class HeroChangeView extends ClosableView {
  panel!: HeroChangeNode;
  costInfoNode!: Node;

  onClickHelp() {
    this.panel.onClickHelp();
  }

  onClickCostNode() {
    playClickSound();
    actTip(this.costInfoNode);
  }

  onClickCostNodeClose() {
    playClickSound();
    actTip(this.costInfoNode, false);
  }
}
