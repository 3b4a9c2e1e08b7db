/** What a chest holds, until the next tap anywhere. */
import { Component, type Node, type Point, partsOf, type Ref } from '#engine';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import { Page, TapAnywhere } from '../widgets';
import { ChestTip, type ChestTipBox } from './ChestTip';
import type { PrizeRecord } from './Prize';

/** How far the tip stands above the middle of a chest. */
const RISE = 50;

export class GoodsTipBox extends Component {
  tip!: ChestTipBox;
  closer!: Node;

  /** `chest` is in world coordinates. */
  show(chest: Point, goods: PrizeRecord[]) {
    this.closer.active = true;
    this.tip.showAt({ x: chest.x, y: chest.y + RISE }, goods);
    actTip(this.tip.node);
  }

  hide() {
    this.closer.active = false;
    this.tip.hide();
  }

  onClickHideTip() {
    playClickSound();
    this.closer.active = false;
    actTip(this.tip.node, false);
  }
}

/** Put it last into its page. */
export function GoodsTip({ goodsTip }: { goodsTip: Ref<GoodsTipBox> }) {
  const own = partsOf(GoodsTipBox);
  return (
    <Page>
      <GoodsTipBox ref={goodsTip} parts={own} />
      <TapAnywhere name="hideTip" ref={own.closer} click={[GoodsTipBox, 'onClickHideTip']} active={false} />
      <ChestTip tip={own.tip} />
    </Page>
  );
}
