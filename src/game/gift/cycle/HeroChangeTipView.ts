/** Asks before a star swap, and shows both heroes before and after it. */
import type { HeroItem } from '#game/common/cells';
import { type SwapPair, starsOf } from '#game/common/starSwap/swapData';
import { ClosableView } from '#game/module/ClosableView';
import { showStarHead } from './HeroChangeSelItem';

export class HeroChangeTipView extends ClosableView<SwapPair & { changeFunc: () => void }> {
  /** The two heroes' heads before and after the swap, the left hero first. */
  before: HeroItem[] = [];
  after: HeroItem[] = [];

  onOpen() {
    const pair = [this.data.heroId1, this.data.heroId2];
    for (const [i, heroId] of pair.entries()) {
      showStarHead(this.before[i], heroId);
      showStarHead(this.after[i], heroId, starsOf(pair[1 - i]));
    }
  }

  onClickChange() {
    this.data.changeFunc();
    this.onClickClose();
  }
}
