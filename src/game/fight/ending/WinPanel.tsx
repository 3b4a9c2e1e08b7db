/** The page of a win: the troop cheers, the rewards pop in, and the next fight waits or counts itself in. */
import { Label, Layout, Node, type Ref, ref, ScrollView } from '#engine';
import { BarrierRwdItem, RewardCell } from '#game/common/cells';
import { sortRwd } from '#game/common/utils/goodsOrder';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import {
  At,
  Burst,
  Confetti,
  Page,
  Paper,
  popOneByOne,
  Ribbon,
  Scroll,
  Tag,
  TapAnywhere,
  Title,
  Well,
} from '#game/common/widgets';
import type { Rewards } from '#game/data/records';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import type { Sequel } from '../FightMode';
import { EndButtons, type EndHandlers, EndPanel, type Spot } from './EndPanel';

const COUNT_DOWN_SECONDS = 3;
const GRID = { columns: 5, cell: 108, largeCell: 132, gapX: 12, gapY: 22, padding: 20, w: 616, h: 270 };

/** Places beside the middle, and how far down each stands. */
const CHEERING = [
  [0, 10],
  [1, -12],
  [-1, -12],
  [2, -34],
  [-2, -34],
];
/** The outermost two stand `width` apart at most: with their weapons out they must still be on the screen. */
const CROWD = { width: 450, step: 175, scale: 0.84 };

function cheeringSpots(count: number): Spot[] {
  const step = Math.min(CROWD.step, CROWD.width / Math.max(count - 1, 1));
  return CHEERING.map(([place, y]) => ({ x: 375 + place * step, y, animation: 'start' }));
}

export class WinPanel extends EndPanel {
  rewardList!: ScrollView;
  grid!: Layout;
  countDown!: Label;
  onCountedDown?: () => void;

  #secondsLeft = 0;

  show(heroIds: readonly number[], rewards: Rewards, sequel: Sequel) {
    this.appear(heroIds, cheeringSpots(heroIds.length), CROWD.scale);
    this.showRewards(rewards);
    SoundManager._ins.playEffect(SoundType.common_reward);
    this.goOnButton.active = sequel !== 'none';
    this.countDown.node.active = sequel === 'byItself';
    if (sequel !== 'byItself') return;
    this.showSecondsLeft(COUNT_DOWN_SECONDS);
    this.schedule(this.updateNextCD, 1);
  }

  override hide() {
    this.stopCountDown();
    super.hide();
  }

  stopCountDown() {
    this.unschedule(this.updateNextCD);
    this.countDown.node.active = false;
  }

  private showRewards(rewards: Rewards) {
    const { content } = this.rewardList;
    content.destroyChildren();
    const entries = sortRwd(rewardObjectToList(rewards));
    const isFew = entries.length < GRID.columns;
    const cells = entries.map((entry) => this.addReward(entry, isFew ? GRID.largeCell : GRID.cell));
    this.grid.centersRows = isFew;
    this.grid.paddingTop = isFew ? (GRID.h - GRID.largeCell) / 2 : GRID.padding;
    this.grid.updateLayout();
    this.rewardList.scrollToTop();
    popOneByOne(cells, { delay: 0.25, apart: 0.1 });
  }

  private addReward(entry: GoodsEntry, size: number) {
    const cell = this.rewardList.content.addChild(
      <RewardCell size={size} click={[BarrierRwdItem, 'onClickPreview']}>
        {entry.icon.startsWith('heroNew') && <Tag text="GOODS_NEW" x={size / 2} y={-2} size={24} />}
      </RewardCell>,
    );
    // The next fight must not begin behind the details of a reward.
    cell.on('click', this.stopCountDown, this);
    const item = cell.getComponent(BarrierRwdItem);
    if (item) item.data = entry;
    return cell;
  }

  private updateNextCD() {
    this.showSecondsLeft(this.#secondsLeft - 1);
    if (this.#secondsLeft > 0) return;
    this.stopCountDown();
    this.onCountedDown?.();
  }

  private showSecondsLeft(seconds: number) {
    this.#secondsLeft = seconds;
    this.countDown.string = `(${seconds}s)`;
  }
}

export function WinPanelPart({ panel, ...handlers }: EndHandlers & { panel: Ref<WinPanel> }) {
  const [crowd, goOnButton] = [ref(Node), ref(Node)];
  const [rewardList, grid, countDown] = [ref(ScrollView), ref(Layout), ref(Label)];
  return (
    <Page name="win" active={false}>
      <Burst paint="#3d8fe0" y={420} />
      <TapAnywhere click={handlers.close} />
      <Confetti y={-190} h={930} count={56} />
      <At y={566}>
        <At ref={crowd} />
      </At>
      <Ribbon x={35} y={560} w={680} h={140} paint="yellow" text="COMMON_WIN" size={92} />
      <Paper x={40} y={726} w={670} h={390} />
      <Title text="COMMON_RWD" x={375} y={778} size={38} />
      <Well x={64} y={808} w={622} h={276} />
      <Scroll name="rewards" scroll={rewardList} x={67} y={811} w={GRID.w} h={GRID.h} radius={22}>
        <Layout
          ref={grid}
          type="grid"
          gapX={GRID.gapX}
          gapY={GRID.gapY}
          paddingLeft={14}
          paddingRight={14}
          paddingBottom={12}
        />
      </Scroll>
      <EndButtons {...handlers} name="next" text="GQ_NEXT" goOnButton={goOnButton} />
      <Title name="nextTime" label={countDown} x={648} y={1196} size={44} />
      <WinPanel ref={panel} {...{ crowd, goOnButton, rewardList, grid, countDown }} />
    </Page>
  );
}
