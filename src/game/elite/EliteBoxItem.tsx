/** One star box in the list: what it holds, and how many of its stars the player has. */
import { easing, type Label, type Node, partsOf, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { GoodsCell } from '#game/common/cells';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { At, Bar, Box, CandyButton, Cells, Row, rowPaint, Stamp } from '#game/common/widgets';
import type { StarBoxRow } from '#game/data/tables';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { openBox } from './stages';
import { Star } from './stars';

const SIZE = { w: 596, h: 146 };

export type BoxEntry = StarBoxRow & { _baseStar: number; _totalStar: number; _got: boolean };

export class EliteBoxItem extends BaseItem<BoxEntry> {
  RwdList!: BaseContent<GoodsEntry>;
  GotNode!: Node;
  BtnGot!: Node;
  ahead!: Node;
  ProgressStar!: MaskProgress;
  ProgressLab!: Label;

  override onData() {
    const { id, rewardType, rewardNum, _baseStar, _totalStar, _got } = this.data;
    this.node.name = `box${id}`;
    this.GotNode.active = _got;
    this.BtnGot.active = !_got && _totalStar >= _baseStar;
    this.ahead.active = !_got && _totalStar < _baseStar;
    this.ProgressStar.Progress = _baseStar ? Math.min(1, _totalStar / _baseStar) : 1;
    this.ProgressLab.string = `${_totalStar}/${_baseStar}`;
    this.RwdList.setData(rewardDataToList(rewardType, rewardNum));
  }

  onClickBtnGot() {
    playClickSound();
    const { id } = this.data;
    openBox(id, () => {
      EventCenter.dispatchEvent(EventConst.UPDATE_ELITE_BOX_VIEW);
      EventCenter.dispatchEvent(EventConst.UPDATE_ELITE_BOX_PROGRESS, false);
      if (this.isValid && this.data.id === id) this.actGot();
    });
  }

  private actGot() {
    this.GotNode.stopTweens();
    Object.assign(this.GotNode, { scale: 2, opacity: 0 });
    tween(this.GotNode).to(0.5, { scale: 1, opacity: 255 }, easing.backOut).start();
  }
}

export function BoxRow() {
  const parts = partsOf(EliteBoxItem);
  const middle = SIZE.w - 122;
  return (
    <Box {...SIZE}>
      <EliteBoxItem parts={parts} />
      <Row {...SIZE} />
      <At ref={parts.BtnGot}>
        <Row {...SIZE} paint={rowPaint.now} />
        <CandyButton
          name="claim"
          x={middle - 98}
          y={32}
          size={[196, 80]}
          paint="green"
          text="COMMON_GET"
          click={[EliteBoxItem, 'onClickBtnGot']}
        />
      </At>
      <Cells cells={parts.RwdList} item={<GoodsCell size={106} />} x={18} y={71} gap={10} max={342} anchor="start" />
      <At ref={parts.ahead}>
        <Star x={middle} y={44} size={56} />
        <Bar
          name="progress"
          bar={parts.ProgressStar}
          label={parts.ProgressLab}
          x={middle - 100}
          y={78}
          w={200}
          h={32}
          paint="yellow"
        />
      </At>
      <Stamp name="claimed" ref={parts.GotNode} x={middle} y={70} size={30} />
    </Box>
  );
}
