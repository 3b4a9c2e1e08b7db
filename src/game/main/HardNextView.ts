/** Announces the hard or the nightmare track, which leads through all chapters again with stronger enemies. */
import { easing, type Node, tween } from '#engine';
import { ClosableView } from '#game/module/ClosableView';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { homeScreen } from './home/chapter/homeScreen';

interface DifficultyData {
  /** 1 is the hard track, 2 the nightmare track. */
  hard: 1 | 2;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    HardNextView: DifficultyData;
  }
}

export class HardNextView extends ClosableView<DifficultyData> {
  /** The banners and the bosses, one of each for every track. */
  banners: Node[] = [];
  bosses: Node[] = [];

  onOpen() {
    const index = this.data.hard - 1;
    SoundManager._ins.playEffect(SoundType.hero_lv_up);
    this.banners[index].active = true;
    tween(this.bosses[index]).set({ scale: 0.3 }).to(0.5, { scale: 1 }, easing.backOut).start();
  }

  onClickClose() {
    super.onClickClose();
    homeScreen()?.showNewMapRwd();
  }
}
