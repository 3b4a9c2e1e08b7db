/** Clouds cover the screen while the home screen puts the next chapter in place. */
import type { Skeleton } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { preloadFigure } from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { BaseView } from '#game/module/BaseView';
import { homeScreen } from './home/chapter/homeScreen';
import { WELCOME_PLACES, welcomers } from './home/chapter/welcomers';

const CLOUDS = { close: 'animation1', hold: 'animation2', open: 'animation3' };
/** The longest time that the clouds stay closed: a map that fails to load must not lock the player in. */
const LONGEST_WAIT_SECONDS = 8;

type TransitionData = { isHard: boolean } | undefined;

declare module '#game/module/ViewType' {
  interface ViewData {
    BarrierNextView: TransitionData;
  }
}

export class BarrierNextView extends BaseView<TransitionData> {
  spine!: Skeleton;

  onOpen() {
    this.blockInput();
    for (const [place, heroId] of welcomers().entries()) {
      const who = getHeroInfoById(heroId ?? 0)?.animation;
      if (who) preloadFigure({ who, scale: WELCOME_PLACES[place].scale });
    }
    this.spine.play(CLOUDS.close, { onComplete: () => this.hold() });
  }

  registerEvent() {
    this.listen(EventConst.PLAY_CLOUND_END, this.part);
  }

  private hold() {
    this.spine.play(CLOUDS.hold, { loop: true });
    this.scheduleOnce(this.part, LONGEST_WAIT_SECONDS);
    EventCenter.dispatchEvent(EventConst.LOAD_NEW_MAP);
  }

  private part() {
    if (this.spine.current === CLOUDS.hold) this.spine.play(CLOUDS.open, { onComplete: () => this.handOver() });
  }

  private handOver() {
    const home = homeScreen();
    if (this.data?.isHard) home?.showDiffAni();
    else home?.showNewMapRwd();
    home?.checkUnlock();
    this.close();
  }
}
