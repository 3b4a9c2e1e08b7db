/** Goods that the repeating chest may hold, with the least and the most of them. */
import { type Label, partsOf } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { Box, Text } from '#game/common/widgets';
import type { MiningChestRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';

const SIZE = 112;

export class DEggMineBPAddItem extends BaseItem<MiningChestRow> {
  Rwd!: CommonRewardItem;
  CntLab!: Label;

  override onData() {
    const { rewardType, rewardNumRange } = this.data;
    const counts = rewardNumRange.flatMap((range) => range.split(':'));
    this.Rwd.data = { icon: rewardType, num: 0 };
    i18nUtil.t(this.CntLab, 'MINING_COUNT_RANGE', { 1: counts[0], 2: counts[counts.length - 1] });
  }
}

export function ChestGoods() {
  const parts = partsOf(DEggMineBPAddItem);
  return (
    <Box w={SIZE} h={SIZE + 36}>
      <DEggMineBPAddItem parts={parts} />
      <Goods item={parts.Rwd} size={SIZE} />
      <Text
        name="range"
        label={parts.CntLab}
        x={SIZE / 2}
        y={SIZE + 20}
        size={24}
        anchor="middle"
        max={SIZE + 14}
        strong
      />
    </Box>
  );
}
