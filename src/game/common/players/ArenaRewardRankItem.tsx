/** What a range of ranks is paid; the player's own range is lit. */
import { type Label, type Node, partsOf } from '#engine';
import { Global } from '#game/data/Global';
import type { RewardColumns } from '#game/data/tables';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { GoodsCell, Place, type RankPlace } from '../cells';
import { rewardDataToList } from '../utils/rewardLists';
import { Cells, Row, rowPaint, Title } from '../widgets';

export const PRIZE_ROW = { w: 630, h: 128, gap: 10 };

export interface RankPrize extends RewardColumns {
  /** Either this or `weekRanking` is set: to one rank, or to the first and the last. */
  dayRanking?: number[];
  weekRanking?: number[];
  /** Left out, the player's rank in the arena. */
  _selfRank?: number;
}

export class ArenaRewardRankItem extends BaseItem<RankPrize> {
  RewardList!: BaseContent;
  place!: RankPlace;
  RankLab!: Label;
  ownPaper!: Node;

  override onData() {
    const { dayRanking, weekRanking, rewardType, rewardNum, _selfRank: own = Global.arenaData.rank } = this.data;
    const [first = 0, last] = dayRanking ?? weekRanking ?? [];
    this.node.name = `from${first}`;
    this.place.node.active = last === undefined;
    this.place.show(first);
    this.RankLab.string = last === undefined ? '' : `${first}-${last}`;
    this.ownPaper.active = own >= first && own <= (last ?? first);
    this.RewardList.setData(rewardDataToList(rewardType, rewardNum));
  }
}

export function RankPrizeRow({ w = PRIZE_ROW.w }: { w?: number }) {
  const parts = partsOf(ArenaRewardRankItem);
  return (
    <Row w={w} h={PRIZE_ROW.h}>
      <ArenaRewardRankItem parts={parts} />
      <Row name="own" ref={parts.ownPaper} w={w} h={PRIZE_ROW.h} paint={rowPaint.now} />
      <Place place={parts.place} x={100} y={60} size={40} />
      <Title label={parts.RankLab} x={100} y={60} size={33} max={172} />
      <Cells
        name="goods"
        cells={parts.RewardList}
        item={<GoodsCell size={100} />}
        x={206}
        y={61}
        gap={12}
        anchor="start"
        max={w - 222}
      />
    </Row>
  );
}
