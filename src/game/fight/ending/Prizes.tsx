/** The paper on the page of a win, on which the rewards pop in. It hides when there are none. */
import { Component, director, Layout, partsOf, type Ref, type ScrollView } from '#engine';
import { BarrierRwdItem, RewardCell } from '#game/common/cells';
import { sortRwd } from '#game/common/utils/goodsOrder';
import { type GoodsEntry, rewardEntries } from '#game/common/utils/rewardLists';
import { At, Paper, popOneByOne, Scroll, Title, Well } from '#game/common/widgets';
import type { Rewards } from '#game/data/records';

const GRID = { columns: 5, cell: 108, largeCell: 132, gapX: 12, gapY: 22, padding: 20, w: 616, h: 270 };

export class Prizes extends Component {
  rewardList!: ScrollView;
  grid!: Layout;

  show(rewards: Rewards) {
    this.rewardList.content.destroyChildren();
    const entries = sortRwd(rewardEntries(rewards));
    this.node.active = entries.length > 0;
    const isFew = entries.length < GRID.columns;
    const cells = entries.map((entry) => this.addReward(entry, isFew ? GRID.largeCell : GRID.cell));
    this.grid.centersRows = isFew;
    this.grid.paddingTop = isFew ? (GRID.h - GRID.largeCell) / 2 : GRID.padding;
    this.grid.updateLayout();
    this.rewardList.scrollToTop();
    // A list takes the taps that are to close the page, so it only acts as one when there is something to scroll.
    this.rewardList.enabled = this.rewardList.content.height > GRID.h;
    popOneByOne(cells, { apart: 0.1 * director.timeScale });
  }

  private addReward(entry: GoodsEntry, size: number) {
    const cell = this.rewardList.content.addChild(<RewardCell size={size} />);
    const item = cell.getComponent(BarrierRwdItem);
    if (item) item.data = entry;
    return cell;
  }
}

export function PrizesPart({ prizes }: { prizes: Ref<Prizes> }) {
  const own = partsOf(Prizes);
  return (
    <At active={false}>
      <Paper x={40} y={726} w={670} h={390} />
      <Title text="COMMON_RWD" x={375} y={778} size={38} />
      <Well x={64} y={808} w={622} h={276} />
      <Scroll name="rewards" scroll={own.rewardList} x={67} y={811} w={GRID.w} h={GRID.h} radius={22}>
        <Layout
          ref={own.grid}
          type="grid"
          gapX={GRID.gapX}
          gapY={GRID.gapY}
          paddingLeft={14}
          paddingRight={14}
          paddingBottom={12}
        />
      </Scroll>
      <Prizes ref={prizes} parts={own} />
    </At>
  );
}
