/** One prize along the bar of points. */
import { type Button, type Label, partsOf } from '#engine';
import { Prize, type PrizeItem } from '#game/common/cells';
import { At, Tappable, Title } from '#game/common/widgets';
import type { SevenDayPrizeRow } from '#game/data/tables';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { claimOfSevenDays } from './claim';

export const BAR_LENGTH = 633;
/** The last prize is larger than the others. */
const SIZE = { last: 104, other: 83 };

export interface ListedPrize extends SevenDayPrizeRow {
  hasGot: boolean;
  canGot: boolean;
  isLast: boolean;
  /** The prize's place along the bar, from 0 to 1. */
  progress: number;
}

export class SevenDaysRewardItem extends BaseItem<ListedPrize> {
  prize!: PrizeItem;
  points!: Label;
  button!: Button;

  onData() {
    const { id, score, hasGot, canGot, isLast, progress, rewardType, rewardNum } = this.data;
    this.node.name = `prize${id}`;
    this.node.x = BAR_LENGTH * (isLast ? 1 : progress);
    const { last, other } = SIZE;
    Object.assign(this.prize.node, { scale: isLast ? last / other : 1, y: isLast ? 0 : (other - last) / 2 });
    this.prize.data = { icon: rewardType[0], num: rewardNum[0], state: hasGot ? 'taken' : canGot ? 'ready' : 'ahead' };
    this.prize.goods.isHideClick = canGot;
    this.points.string = String(score);
    this.button.interactable = canGot;
  }

  onClickBtnGot() {
    playClickSound();
    claimOfSevenDays(`type=2&id=${this.data.id}`, (redraw) => redraw());
  }
}

/** A prize, placed by its lower end on the bar's upper edge. */
export function PrizeOnBar() {
  const { last, other } = SIZE;
  const parts = partsOf(SevenDaysRewardItem);
  return (
    <At>
      <SevenDaysRewardItem parts={parts} />
      <Tappable
        name="take"
        x={-last / 2}
        y={-12 - last}
        w={last}
        h={last}
        button={parts.button}
        click={[SevenDaysRewardItem, 'onClickBtnGot']}
      >
        <Prize item={parts.prize} x={(last - other) / 2} size={other} />
      </Tappable>
      <Title label={parts.points} y={48} size={25} />
    </At>
  );
}
