/** Shows two heroes who have just swapped their stars. */
import type { Node, Skeleton } from '#engine';
import type { HeroItem } from '#game/common/cells';
import type { SwapPair } from '#game/common/starSwap/swapData';
import { cheer } from '#game/common/triumph/celebration';
import { showHero } from '#game/common/widgets';
import { ClosableView } from '#game/module/ClosableView';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { showStarHead } from './HeroChangeSelItem';

export class HeroChangeEndView extends ClosableView<SwapPair> {
  figures: Skeleton[] = [];
  heads: HeroItem[] = [];
  closeHint!: Node;

  onOpen() {
    SoundManager._ins.playEffect(SoundType.done);
    this.closeHint.active = true;
    for (const [i, heroId] of [this.data.heroId1, this.data.heroId2].entries()) {
      showStarHead(this.heads[i], heroId);
      showHero(this.figures[i], heroId);
      cheer(this.figures[i]);
    }
  }
}
