/** What a range of ranks is worth, to each member and to the guild. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Box, Cells, Icon, iconPath, Row, rowPaint, Text } from '#game/common/widgets';
import { isHasCorps } from '#game/data/lookups/corps';
import type { HuntRankRewardRow } from '#game/data/tables';
import { formatNum } from '#game/i18n/numberFormat';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';

/** The middle of each column, from the row's left edge. */
export const REWARD_COLUMNS = { rank: 74, personal: 290, guild: 528 };
const SIZE = { w: 610, h: 114 };
const MEDALS = 3;

export class CorpsBossRewardRankItem extends BaseItem<HuntRankRewardRow & { _rank: number }> {
  ownPaper!: Node;
  medal!: Sprite;
  rankLab!: Label;
  goods!: BaseContent;
  medalsLab!: Label;

  override onData() {
    const { ranking, rewardType, rewardNum, medal, _rank } = this.data;
    const [first, last] = ranking;
    const hasMedal = first === last && first <= MEDALS;
    this.ownPaper.active = isHasCorps() && _rank >= first && _rank <= (last ?? first);
    this.medal.path = hasMedal ? iconPath(`place${first}`) : '';
    this.rankLab.string = hasMedal ? '' : ranking.join('-');
    this.goods.setData(rewardDataToList(rewardType, rewardNum));
    this.medalsLab.string = `+${formatNum(medal)}`;
  }
}

export function RankRewardRow() {
  const parts = partsOf(CorpsBossRewardRankItem);
  const { rank, personal, guild } = REWARD_COLUMNS;
  return (
    <Box {...SIZE}>
      <CorpsBossRewardRankItem parts={parts} />
      <Row {...SIZE} />
      <Row {...SIZE} name="own" ref={parts.ownPaper} paint={rowPaint.now} />
      <Icon sprite={parts.medal} x={rank} y={56} size={80} />
      <Text label={parts.rankLab} x={rank} y={55} size={30} anchor="middle" max={124} strong />
      <Cells cells={parts.goods} item={<GoodsCell size={90} />} x={personal} y={55} gap={6} max={300} />
      <Icon icon="medal" x={guild - 34} y={54} size={56} />
      <Text label={parts.medalsLab} x={guild - 2} y={55} size={28} max={76} strong />
    </Box>
  );
}
