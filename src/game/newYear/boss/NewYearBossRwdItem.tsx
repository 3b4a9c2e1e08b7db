/** A level of the boss, and what its chest holds. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { MarkedReward } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Box, Cells, Icon, iconPath, Row, rowPaint, Tag, Title } from '#game/common/widgets';
import type { BeastLevelRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';

export interface ChestRow extends BeastLevelRow {
  /** The level of the boss that is being fought. */
  _level: number;
  _isFinish: boolean;
}

export class NewYearBossRwdItem extends BaseItem<ChestRow> {
  LvLab!: Label;
  chest!: Sprite;
  NowTip!: Node;
  GotTip!: Node;
  RwdList!: BaseContent;

  override onData() {
    const { id, _level, _isFinish, rewardType, rewardNum } = this.data;
    const isClaimed = _isFinish || id < _level;
    this.node.name = `level${id}`;
    i18nUtil.t(this.LvLab, 'COMMON_LV', { 1: id });
    this.NowTip.active = id === _level && !_isFinish;
    this.GotTip.active = isClaimed;
    this.chest.path = iconPath(isClaimed ? 'chestGoldOpen' : 'chestGold');
    this.RwdList.setData(rewardDataToList(rewardType, rewardNum).map((goods) => ({ ...goods, geted: isClaimed })));
  }
}

/** The part of a row's outline that lies below the row. */
const OUTLINE = 3;

export function LevelChest() {
  const parts = partsOf(NewYearBossRwdItem);
  const size = { w: 600, h: 138 };
  return (
    <Box x={8} w={size.w} h={size.h + OUTLINE}>
      <NewYearBossRwdItem parts={parts} />
      <Row {...size} />
      <Row name="got" ref={parts.GotTip} {...size} paint={rowPaint.over} />
      <Row name="now" ref={parts.NowTip} {...size} paint={rowPaint.now}>
        <Tag text="CJ_HD23" x={78} y={12} size={21} max={124} />
      </Row>
      <Icon sprite={parts.chest} x={78} y={59} size={70} />
      <Title label={parts.LvLab} x={78} y={104} size={28} edge={0.24} />
      <Cells cells={parts.RwdList} item={<MarkedReward size={94} />} x={160} y={66} gap={12} max={424} anchor="start" />
    </Box>
  );
}
