/** The ribbon with a boss's name at his coming: between the clock, the pets and the fighters' heads. */
import { Component, director, easing, type Node, type Ref, tween } from '#engine';
import { CrownedTag } from '#game/battle/view/bossSigns';
import { At, Ribbon } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { HeroRow } from '#game/data/tables';
import { nameInFestival } from '#game/rules/golemSkin';

const PLACE = { x: 375, y: 288 };
const RIBBON = { w: 460, h: 72 };
/** Of real time, as the words have to be read. */
const SECONDS = { pop: 0.18, stay: 1.3, leave: 0.2 };
const POP_SCALE = 1.8;
const RISE = 40;

function leave(banner: Node) {
  banner.stopTweens();
  tween(banner)
    .to(SECONDS.leave * director.timeScale, { opacity: 0, y: RISE })
    .call(() => banner.destroy())
    .start();
}

export class BossBanner extends Component {
  play(boss: HeroRow) {
    this.stop();
    const banner = this.node.addChild(
      <At name="bossBanner" scale={POP_SCALE}>
        <Ribbon
          text={nameInFestival(boss, Data.DEggData.theme)}
          x={-RIBBON.w / 2}
          y={-RIBBON.h / 2}
          {...RIBBON}
          paint="red"
        />
        <CrownedTag y={-RIBBON.h / 2 - 6} />
      </At>,
    );
    const { timeScale } = director;
    tween(banner)
      .to(SECONDS.pop * timeScale, { scale: 1 }, easing.backOut)
      .delay(SECONDS.stay * timeScale)
      .call(() => leave(banner))
      .start();
  }

  /** A pet's name takes its place. */
  makeWay() {
    for (const banner of this.node.children) leave(banner);
  }

  stop() {
    this.node.destroyChildren();
  }
}

export const BossBannerPart = ({ banner }: { banner: Ref<BossBanner> }) => (
  <At {...PLACE}>
    <BossBanner ref={banner} />
  </At>
);
