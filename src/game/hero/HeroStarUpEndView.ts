/** Celebrates a hero's new star. */
import { easing, type Skeleton, tween } from '#engine';
import { CelebrationView } from '#game/common/triumph/celebration';
import { type RollingNumber, type StarRow, showHero } from '#game/common/widgets';
import type { StarComparison, StarUpData } from './stars/StarComparison';

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroStarUpEndView: StarUpData;
  }
}

export class HeroStarUpEndView extends CelebrationView<StarUpData> {
  comparison!: StarComparison;
  figure!: Skeleton;
  stars!: StarRow;
  power!: RollingNumber;

  onOpen() {
    const { nowData } = this.data;
    this.comparison.show(this.data);
    this.stars.count = nowData.star;
    this.power.show(nowData.power);
    showHero(this.figure, nowData.uuid);
  }

  onEffectComplete() {
    super.onEffectComplete();
    const { star, power } = this.data.nextData;
    this.power.rollTo(power);
    this.stars.count = star;
    const newest = this.stars.stars.findLast(({ node }) => node.active)?.node;
    if (newest) tween(newest).set({ scale: 2.6 }).to(0.3, { scale: 1 }, easing.backOut).start();
  }
}
