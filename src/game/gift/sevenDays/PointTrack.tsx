/** The points gathered so far, their bar, and the prizes along it. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { At, Bar, Icon, Slab, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { SevenDayRecord } from '#game/data/records';
import { BaseContent } from '#game/module/BaseContent';
import { labelNumberAction } from '#game/module/effects/motions';
import type { MaskProgress } from '#game/module/MaskProgress';
import { BAR_LENGTH, type ListedPrize, PrizeOnBar } from './SevenDaysRewardItem';

const MOVE_SECONDS = 0.3;

export class PointTrack extends Component {
  total!: Label;
  bar!: MaskProgress;
  prizes!: BaseContent<ListedPrize>;

  show(record: SevenDayRecord) {
    this.total.string = String(record.taskScore);
    this.bar.Progress = shareOf(record.taskScore);
    this.showPrizes(record);
  }

  /** Moves the bar to the record's points, and then redraws the prizes. */
  moveTo(record: SevenDayRecord) {
    labelNumberAction(this.total, Number(this.total.string), record.taskScore, MOVE_SECONDS);
    this.bar.updateProgress(shareOf(record.taskScore), MOVE_SECONDS, () => this.isValid && this.showPrizes(record));
  }

  private showPrizes({ taskScore, scoreRewardGot }: SevenDayRecord) {
    const listed = Data.sevenDayTaskScoreRewardsConfig.map((row, i, { length }) => {
      const hasGot = Boolean(scoreRewardGot[row.id]);
      const canGot = !hasGot && row.score <= taskScore;
      return { ...row, hasGot, canGot, isLast: i === length - 1, progress: shareOf(row.score) };
    });
    this.prizes.setData(listed);
  }
}

function shareOf(score: number) {
  const full = Data.sevenDayTaskScoreRewardsConfig.at(-1)?.score;
  return full ? Math.min(1, score / full) : 0;
}

/** The bar with its prizes. `y` is the upper edge of the paper. */
export function Points({ track, star, y }: { track: Ref<PointTrack>; star: Ref<Node>; y: number }) {
  const own = partsOf(PointTrack);
  const prize = <PrizeOnBar />;
  return (
    <At name="points" y={y}>
      <PointTrack ref={track} parts={own} />
      <Slab x={255} y={-34} w={240} h={66} radius={30} paint="#2f7d54" cutY={7} rim={4}>
        <Icon ref={star} icon="star" x={48} y={26} size={84} />
        <Title name="total" label={own.total} x={144} y={29} size={42} />
      </Slab>
      <Bar x={34} y={160} w={BAR_LENGTH} h={30} paint="yellow" bar={own.bar} />
      <At active={false}>{prize}</At>
      <At x={34} y={160}>
        <BaseContent ref={own.prizes} item={prize} />
      </At>
    </At>
  );
}
