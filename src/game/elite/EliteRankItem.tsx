/** A line of the leaderboard. A tap opens the player's card. */
import { Button, type Label, partsOf, type Ref } from '#engine';
import { type RankLine, RankRow, RankScore } from '#game/common/cells';
import { isOwnId, shortName, showPlayerCard } from '#game/common/players';
import type { Placed } from '#game/common/widgets';
import type { RankedPlayer } from '#game/data/records';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { playAppear } from '#game/module/list/appear';

const WIDTH = 630;
const LAST_SHOWN_RANK = 50;

export class EliteRankItem extends BaseItem<RankedPlayer> {
  line!: RankLine;
  stars!: Label;

  override onData() {
    const { rank, u, h, n, g, p, score } = this.data;
    this.node.name = `rank${rank}`;
    this.line.show({ rank, head: h, level: g, name: shortName(n), power: p, isOwn: isOwnId(u) });
    write(this.line.place.number, rank < 0 || rank > LAST_SHOWN_RANK ? '999+' : String(rank));
    this.stars.string = String(score);
    playAppear(this);
  }

  onClickItem() {
    playClickSound();
    showPlayerCard(this.data);
  }
}

/** A row of the leaderboard or, with `own`, the player's line below the list. */
export function StarRankRow({ own, ...at }: Placed & { own?: Ref<EliteRankItem> }) {
  const item = partsOf(EliteRankItem);
  return (
    <RankRow {...at} w={WIDTH} line={item.line}>
      <EliteRankItem ref={own} parts={item} />
      <Button click={[EliteRankItem, 'onClickItem']} />
      <RankScore w={WIDTH} mark="star" label={item.stars} />
    </RankRow>
  );
}
