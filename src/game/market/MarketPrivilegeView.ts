/** The privilege levels, a page each. Two pages take turns in sliding in. */
import { DESIGN_WIDTH, easing, type Node, tween } from '#engine';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { MarketPrivilegePageItem } from './privilege/MarketPrivilegePageItem';

const SLIDE_SECONDS = 0.5;
const RISE = 420;
const PREVIOUS = '1';

export class MarketPrivilegeView extends ClosableView {
  /** The two pages; the visible one comes first. */
  pages!: MarketPrivilegePageItem[];
  /** Holds the pages. It slides when the page changes, and then stands at 0, 0 again. */
  strip!: Node;
  light!: Node;
  emblem!: Node;
  leftArrow!: Node;
  rightArrow!: Node;

  private level = 1;

  onOpen() {
    this.pages[1].node.active = false;
    this.show(Math.max(1, Data.VipData.valdorLevel ?? 0));
    this.comeIn();
  }

  registerEvent() {
    this.follow(['vip'], () => this.show(this.level));
  }

  onClickBtnCheck(_event: unknown, side?: string) {
    playClickSound();
    const step = side === PREVIOUS ? -1 : 1;
    const [next, old] = this.pages.reverse().map(({ node }) => node);
    Object.assign(next, { active: true, x: step * DESIGN_WIDTH });
    this.show(this.level + step);
    this.blockInput();
    tween(this.strip)
      .to(SLIDE_SECONDS, { x: -next.x }, easing.expoInOut)
      .set({ x: 0 })
      .call(() => {
        next.x = 0;
        old.active = false;
        this.unblockInput();
      })
      .start();
  }

  private show(level: number) {
    this.level = level;
    this.pages[0].updateData(level);
    this.leftArrow.active = level > 1;
    this.rightArrow.active = level < (Data.valdorAddTypeConfig.at(-1)?.privilegeLevel ?? 0);
  }

  private comeIn() {
    const { strip, light, emblem } = this;
    const arrows = [this.leftArrow, this.rightArrow];
    this.blockInput();
    for (const arrow of arrows) arrow.scale = arrow.active ? 0 : 1;
    tween(Object.assign(strip, { y: -RISE }))
      .to(0.5, { y: 0 }, easing.backOut)
      .start();
    tween(Object.assign(light, { scale: 0.3 }))
      .delay(0.3)
      .to(0.3, { scale: 1 }, easing.backOut)
      .start();
    tween(Object.assign(emblem, { scale: 0 }))
      .delay(0.3)
      .to(0.3, { scale: 1 }, easing.sineOut)
      .call(() => {
        this.unblockInput();
        for (const arrow of arrows) tween(arrow).to(0.3, { scale: 1 }, easing.elasticOut).start();
      })
      .start();
  }
}
