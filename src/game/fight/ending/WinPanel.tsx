/** The page of a win: the troop cheers, the rewards pop in, and the next fight waits or counts itself in. */
import { Label, Layout, Node, type Ref, ref, ScrollView } from '#engine';
import { BarrierRwdItem, RewardCell } from '#game/common/cells';
import { heroOfGoods } from '#game/common/cells/goodsLook';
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
import { replacePrefix } from '#game/data/goodsKey';
import type { Rewards } from '#game/data/records';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import type { Sequel } from '../FightMode';
import { Crowd } from './Crowd';
import { EndButtons, type EndHandlers, EndPanel } from './EndPanel';

const COUNT_DOWN_SECONDS = 3;
/** With nothing to hand out, the troop stands this much lower. */
const WITHOUT_PRIZES = 200;
const GRID = { columns: 5, cell: 108, largeCell: 132, gapX: 12, gapY: 22, padding: 20, w: 616, h: 270 };

export class WinPanel extends EndPanel {
  /** The troop and the ribbon. */
  cheers!: Node;
  prizes!: Node;
  rewardList!: ScrollView;
  grid!: Layout;
  countDown!: Label;
  onCountedDown?: () => void;

  #secondsLeft = 0;

  show(heroIds: readonly number[], rewards: Rewards, sequel: Sequel) {
    const newcomer = Object.keys(rewards).find((key) => key.startsWith('heroNew'));
    this.appear();
    this.crowd.cheer(heroIds, newcomer ? heroOfGoods(replacePrefix(newcomer.split('+')[0])) : undefined);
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
    this.prizes.active = entries.length > 0;
    this.cheers.y = entries.length > 0 ? 0 : -WITHOUT_PRIZES;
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
  const [crowd, goOnButton, cheers, prizes] = [ref(Crowd), ref(Node), ref(Node), ref(Node)];
  const [rewardList, grid, countDown] = [ref(ScrollView), ref(Layout), ref(Label)];
  return (
    <Page name="win" active={false}>
      <Burst paint="#3d8fe0" y={420} />
      <TapAnywhere click={handlers.close} />
      <Confetti y={-190} h={930} count={56} />
      <At>
        <At ref={cheers}>
          <At x={375} y={552}>
            <Crowd ref={crowd} />
          </At>
          <Ribbon x={35} y={560} w={680} h={140} paint="yellow" text="COMMON_WIN" size={92} />
        </At>
      </At>
      <At ref={prizes}>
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
      </At>
      <EndButtons {...handlers} name="next" text="GQ_NEXT" goOnButton={goOnButton} />
      <Title name="nextTime" label={countDown} x={648} y={1196} size={44} />
      <WinPanel ref={panel} {...{ crowd, goOnButton, cheers, prizes, rewardList, grid, countDown }} />
    </Page>
  );
}
